import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { capitalize } from '../../../../core/capitalize';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { RoomAddOn } from '../../hotelDetailRecords';
import { RoomAddOnTypes } from '../roomVocabulary';

type RoomAddOnsViewProps = {
  addOns: readonly RoomAddOn[];
  showDescription?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What comes with the room: a transfer, the spa ... */
export function RoomAddOnsView({ addOns, showDescription = true, style }: RoomAddOnsViewProps) {
  if (addOns.length === 0) {
    return null;
  }
  const described = showDescription ? addOns.filter(({ description }) => description) : [];
  return (
    <View style={[styles.column, style]}>
      <View style={styles.chips} testID="RoomAddOnsView">
        {addOns.map((addOn) => (
          <RoomAddOnLabel key={addOn.type + addOn.label} text={describeAddOn(addOn)} />
        ))}
      </View>
      {described.length > 0 && (
        <View style={styles.column} testID="RoomAddOnsViewTextContainer">
          {described.map(({ type, label, description = '' }) => (
            <View key={type + label} style={styles.line}>
              <Icon name="check" size={16} color={Color.success600} />
              <Text style={styles.text}>{capitalize(description)}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

export function RoomAddOnLabel({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.chip, style]} testID={`AddOn${text}`}>
      <Text style={styles.chipText}>{text}</Text>
    </View>
  );
}

function describeAddOn({ type, label }: RoomAddOn): string {
  switch (type) {
    case RoomAddOnTypes.TransferIncluded:
      return getLocalizedValueFor('mobile_app.hdp.detail.transfer_included');
    case RoomAddOnTypes.SpaIncluded:
      return getLocalizedValueFor('mobile_app.hdp.detail.spa_included');
    default:
      return label;
  }
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  column: { gap: LayoutDimensions.spacing2x },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: LayoutDimensions.spacing },
  chip: {
    paddingHorizontal: LayoutDimensions.spacing2x,
    paddingVertical: LayoutDimensions.spacingHalf,
    borderRadius: LayoutDimensions.spacing,
    backgroundColor: Color.primary50,
  },
  chipText: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, left, Color.primary400),
  line: { flexDirection: 'row', gap: LayoutDimensions.spacing2x },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
    flex: 1,
  },
});
