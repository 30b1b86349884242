import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { Switch } from '../../../ui/components/Switch';
import { Text } from '../../../ui/components/Text';
import { FieldMessage } from '../../../ui/forms/FieldMessage';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type TravelBuddyAddSwitchFieldProps = {
  value: boolean;
  /** The form also asks for documents, which aren't saved. */
  hasTravelDocuments: boolean;
  onValueChange: (value: boolean) => void;
};

/** Offers to save a typed traveller as a companion. */
export function TravelBuddyAddSwitchField({
  value,
  hasTravelDocuments,
  onValueChange,
}: TravelBuddyAddSwitchFieldProps) {
  const title = getLocalizedValueFor('app.checkout.buddy.save_traveller.cta');
  return (
    <View>
      <View style={styles.row}>
        <Icon name="addTraveller" size={24} color={Color.gray800} />
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Switch value={value} aria-label={title} onValueChange={onValueChange} />
      </View>
      <FieldMessage
        text={getLocalizedValueFor(
          hasTravelDocuments
            ? 'app.checkout.buddy.save_traveller_with_documents.description'
            : 'app.checkout.buddy.save_traveller.description',
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing3x,
    minHeight: LayoutDimensions.spacing14x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: 8,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
    flex: 1,
  },
});
