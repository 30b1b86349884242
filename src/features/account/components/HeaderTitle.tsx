import { StyleSheet, useWindowDimensions } from 'react-native';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';

/** For the longest words that stand there. */
const ROOM_BESIDE_TITLE = 96;
const LETTER_WIDTH = 8.5;

/** A title between two buttons. Where it would run into them it becomes smaller, and takes two lines. */
export function HeaderTitle({ text }: { text: string }) {
  const { width } = useWindowDimensions();
  const maxWidth = width - 2 * ROOM_BESIDE_TITLE;
  const isLong = text.length * LETTER_WIDTH > maxWidth;
  return (
    <Text
      role="heading"
      aria-level={1}
      numberOfLines={2}
      style={[isLong ? styles.small : styles.title, { maxWidth }]}
    >
      {text}
    </Text>
  );
}

const titleOf = (type: FontType) =>
  generateFontStyleWith(FontFamily.ubuntuBold, type, FontAlignment.center, Color.gray800);

const styles = StyleSheet.create({ title: titleOf(FontType.title3), small: titleOf(FontType.body2) });
