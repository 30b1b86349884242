import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../localization/localize';
import { LinearGradient } from '../../platform/LinearGradient';
import { Text } from '../../ui/components/Text';
import { Color } from '../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../ui/tokens/fonts';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';

export function FlipGameHeader({ score, highestScore }: { score: number; highestScore: number }) {
  return (
    <LinearGradient colors={SHADE} style={styles.row}>
      <Text style={styles.text}>{`${getLocalizedValueFor('games.trumkelo.score')}: ${score}`}</Text>
      <Text
        style={styles.text}
      >{`${getLocalizedValueFor('games.trumkelo.highest_score')}: ${highestScore}`}</Text>
    </LinearGradient>
  );
}

/** White texts have to be read on snow, too. */
const SHADE = [Color.dark_overlay, Color.dark0] as const;

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: LayoutDimensions.spacing4x,
  },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray0),
    fontSize: 28,
    textShadowColor: Color.gray400,
    textShadowRadius: 2,
    textShadowOffset: { width: 0, height: 1 },
  },
});
