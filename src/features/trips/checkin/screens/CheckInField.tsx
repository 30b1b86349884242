import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

type Props = { label: string; value: string; onCopy: (value: string) => void };

/** Something that the airline asks for. A tap copies it. */
export function CheckInField({ label, value, onCopy }: Props) {
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <Touchable aria-label={`${label}, ${value}`} style={styles.box} onPress={() => onCopy(value)}>
        <Text style={styles.value}>{value}</Text>
        <Icon name="copy" size={20} color={Color.gray800} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray400),
    marginBottom: LayoutDimensions.spacing,
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: LayoutDimensions.spacing12x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing2x,
    borderRadius: 8,
    backgroundColor: Color.gray50,
  },
  value: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray800),
    flex: 1,
    // As wide as the icon, so that the value stands in the middle of the box.
    paddingLeft: LayoutDimensions.spacing5x,
  },
});
