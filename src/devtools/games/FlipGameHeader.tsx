import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../localization/localize';
import { Text } from '../../ui/components/Text';
import { Color } from '../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../ui/tokens/fonts';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';

export function FlipGameHeader({ score, highestScore }: { score: number; highestScore: number }) {
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{`${getLocalizedValueFor('games.trumkelo.score')}: ${score}`}</Text>
      <Text
        style={styles.text}
      >{`${getLocalizedValueFor('games.trumkelo.highest_score')}: ${highestScore}`}</Text>
    </View>
  );
}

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
