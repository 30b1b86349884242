import { StyleSheet, useWindowDimensions } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { headerBackLabelKeys } from '../../../ui/components/header/headerBackLabelKeys';
import { HeaderBackType } from '../../../ui/components/header/headerBackType';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';

const LETTER_WIDTH = 8.5;
const MARGINS_OF_BUTTON = 20;
/** For the longest words that stand there. */
const MAX_ROOM_BESIDE_TITLE = 96;

function getRoomBesideTitle(button: string): number {
  const cancel = getLocalizedValueFor(headerBackLabelKeys[HeaderBackType.cancel]);
  const letters = Math.max(cancel.length, button.length);
  return Math.min(letters * LETTER_WIDTH + MARGINS_OF_BUTTON, MAX_ROOM_BESIDE_TITLE);
}

/** A title between the way back and a button. Where it would run into them it becomes smaller, and takes two lines. */
export function HeaderTitle({ text, button }: { text: string; button: string }) {
  const { width } = useWindowDimensions();
  const maxWidth = width - 2 * getRoomBesideTitle(button);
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
