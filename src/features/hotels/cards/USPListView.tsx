import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { HotelUsp } from './hotelCard';

/** The selling points of a hotel, one a line. */
export function USPListView({ uspList }: { uspList?: readonly HotelUsp[] }) {
  return uspList?.length ? (
    <View style={styles.column}>
      {uspList.map(({ type, icon, text }) => (
        <USPView key={type} icon={icon} text={text} />
      ))}
    </View>
  ) : null;
}

type USPViewProps = {
  icon: IconName;
  text: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function USPView({ icon, text, style, textStyle }: USPViewProps) {
  return (
    <View style={[styles.row, style]}>
      <Icon name={icon} size={16} color={Color.gray400} />
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </View>
  );
}

export function HotelCardLondonEye() {
  return (
    <View style={styles.londonEye}>
      <Icon name="londonEyeIcon" size={14} color={Color.primary400} />
      <Text style={styles.londonEyeText}>{getLocalizedValueFor('mobile_app.search.cards.london_eye')}</Text>
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  column: { gap: LayoutDimensions.spacing },
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray400),
    flexShrink: 1,
  },
  londonEye: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: LayoutDimensions.spacing,
    paddingVertical: LayoutDimensions.spacing,
    paddingHorizontal: LayoutDimensions.spacing2x,
    borderRadius: LayoutDimensions.spacing,
    backgroundColor: Color.primary50,
  },
  londonEyeText: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, left, Color.primary400),
});
