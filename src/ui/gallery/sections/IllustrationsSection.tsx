import { StyleSheet, View } from 'react-native';
import { AnimatedIllustration } from '../../components/illustrations/AnimatedIllustration';
import { type AnimationName, animations } from '../../components/illustrations/animations';
import { Illustration } from '../../components/illustrations/Illustration';
import { type IllustrationName, illustrations } from '../../components/illustrations/illustrations';
import { Landscape } from '../../components/illustrations/Landscape';
import { landscapeNames } from '../../components/illustrations/landscapeNames';
import { Text } from '../../components/Text';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { GallerySection } from '../GallerySection';

const animationNames = Object.keys(animations) as AnimationName[];
const names = Object.keys(illustrations) as IllustrationName[];

export function IllustrationsSection() {
  return (
    <GallerySection title="Illustrations">
      <View style={styles.grid}>
        {animationNames.map((name) => (
          <AnimatedIllustration key={name} name={name} style={styles.animation} />
        ))}
        {landscapeNames.map((name) => (
          <Landscape key={name} name={name} style={styles.landscape} />
        ))}
        {names.map((name) => (
          <View key={name}>
            <Illustration name={name} height={130} />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </View>
    </GallerySection>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: LayoutDimensions.spacing2x },
  landscape: { width: 162, height: 120, borderRadius: 8 },
  animation: { width: 162, height: 150 },
  name: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.caption,
    FontAlignment.center,
    Color.gray400,
  ),
});
