import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { TitleAndDescriptionModal } from '../../../ui/components/sheets/TitleAndDescriptionModal';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type DeleteLinkedEmailAddressModalProps = {
  email: string;
  isVisible: boolean;
  onDeleteCtaPress: () => void;
  onDismiss: () => void;
};

export function DeleteLinkedEmailAddressModal({
  email,
  isVisible,
  onDeleteCtaPress,
  onDismiss,
}: DeleteLinkedEmailAddressModalProps) {
  return (
    <TitleAndDescriptionModal
      isVisible={isVisible}
      body={{
        title: getLocalizedValueFor('mobile_app.profile.email_address.delete.title'),
        description: (
          <Text style={styles.description}>
            <Text style={styles.email}>{`${email} `}</Text>
            {getLocalizedValueFor('mobile_app.profile.email_address.delete.description')}
          </Text>
        ),
      }}
      callToActions={{
        primary: { label: getLocalizedValueFor('app.general.delete'), onPress: onDeleteCtaPress },
        secondary: { label: getLocalizedValueFor('flights_app.alert.cancel'), onPress: onDismiss },
      }}
      onDismiss={onDismiss}
      testID="DeleteLinkedEmail"
    />
  );
}

const textOf = (family: FontFamily) =>
  generateFontStyleWith(family, FontType.body1, FontAlignment.center, Color.gray400);

const styles = StyleSheet.create({
  description: { ...textOf(FontFamily.ubuntuRegular), marginBottom: LayoutDimensions.spacing6x },
  email: textOf(FontFamily.ubuntuBold),
});
