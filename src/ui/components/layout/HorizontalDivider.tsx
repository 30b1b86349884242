import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Text } from '../Text';

type HorizontalDividerProps = {
  /** Splits the line with the word "or". */
  withSeparator?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

export function HorizontalDivider({ withSeparator = false, textStyle, style }: HorizontalDividerProps) {
  if (!withSeparator) {
    return <View style={[styles.line, style]} />;
  }
  return (
    <View style={[styles.row, style]}>
      <View style={styles.line} />
      <Text style={[styles.text, textStyle]}>{getLocalizedValueFor('app.general.or')}</Text>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexGrow: 1,
    height: 1,
    backgroundColor: Color.gray100,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
  },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray400),
    marginHorizontal: LayoutDimensions.spacing10x,
  },
});
