import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { Stepper } from './Stepper';

type Props = {
  title: string;
  subtitle: string;
  value: number;
  minimumValue: number;
  maximumValue: number;
  /** Receives 1 or -1. */
  onValueChange: (step: number) => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
};

/** Counts the travellers of an age group. */
export function TravellerSelector({ title, subtitle, onValueChange, style, ...stepper }: Props) {
  return (
    <View style={[styles.row, style]}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.subtitle}>
          {subtitle}
        </Text>
      </View>
      <Stepper {...stepper} label={title} stepValue={1} onPress={onValueChange} />
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: LayoutDimensions.spacing2x,
  },
  texts: { flex: 1 },
  title: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.gray800),
  subtitle: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, left, Color.gray400),
});
