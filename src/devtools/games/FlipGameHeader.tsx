import { StyleSheet, useWindowDimensions } from 'react-native';
import { getLocalizedValueFor } from '../../localization/localize';
import { LinearGradient } from '../../platform/LinearGradient';
import { Text } from '../../ui/components/Text';
import { Color } from '../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../ui/tokens/fonts';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';

export function FlipGameHeader({ score, highestScore }: { score: number; highestScore: number }) {
  const { width } = useWindowDimensions();
  const moves = `${getLocalizedValueFor('games.trumkelo.score')}: ${score}`;
  const best = `${getLocalizedValueFor('games.trumkelo.highest_score')}: ${highestScore}`;
  // Both have to stand in one line, and German words are long.
  const fittingSize = (width - 3 * MARGIN) / ((moves + best).length * LETTER_WIDTH);
  const textStyle = [styles.text, { fontSize: Math.min(LARGEST_FONT_SIZE, fittingSize) }];
  return (
    <LinearGradient colors={SHADE} style={styles.row}>
      <Text style={textStyle}>{moves}</Text>
      <Text style={textStyle}>{best}</Text>
    </LinearGradient>
  );
}

const MARGIN = LayoutDimensions.spacing4x;
const LARGEST_FONT_SIZE = 28;
/** Of a bold letter, in font sizes. */
const LETTER_WIDTH = 0.52;

/** White texts have to be read on snow, too. */
const SHADE = [Color.dark_overlay, Color.dark0] as const;

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: MARGIN,
  },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray0),
    textShadowColor: Color.gray400,
    textShadowRadius: 2,
    textShadowOffset: { width: 0, height: 1 },
  },
});
