import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { Text } from '../Text';

type TitleAndSubtitleProps = { title: string; subtitle?: string; style?: StyleProp<ViewStyle> };

/** Heads a card or a part of it. */
export function TitleAndSubtitle({ title, subtitle, style }: TitleAndSubtitleProps) {
  return (
    <View style={style}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.left, Color.gray800),
  subtitle: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    Color.gray400,
  ),
});
