import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Shaded } from '../../../ui/components/illustrations/shading';
import { Color } from '../../../ui/tokens/color';

// White words stand on the left of both: there they are dark enough to be read.
const backgrounds = {
  flashSales: {
    sky: ['#a84a00', '#c85f0a'],
    light: Color.flash_sales_primary_dark,
    accent: Color.flash_sales_primary,
    rays: 'M390 0H288L248 92H296L202 240H390z',
    inner: 'M390 0H346L312 84H358L290 240H390z',
  },
  corvantaDeals: {
    sky: [Color.plus_dark, Color.primary400],
    light: '#1f7fd6',
    accent: '#4f9ee6',
    rays: 'M210 240a180 180 0 0 1 180-180v180z',
    inner: 'M290 240a100 100 0 0 1 100-100v100z',
  },
} as const;
export type DealsBackgroundName = keyof typeof backgrounds;

const WIDTH = 390;
const HEIGHT = 240;

type Props = { name: DealsBackgroundName; color?: string };

/** Covers its box. In a wide one its right edge shows; a narrow one needs the dark part for its words. */
export function DealsBackground({ name, color }: Props) {
  const { sky, light, accent, rays, inner } = backgrounds[name];
  return (
    <View style={[styles.box, { backgroundColor: color }]}>
      <Svg
        width="100%"
        height="100%"
        style={styles.picture}
        viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
        preserveAspectRatio="xMaxYMid slice"
      >
        <Shaded d={`M0 0h${WIDTH}v${HEIGHT}H0z`} colours={sky} />
        <Path d={rays} fill={light} opacity={0.45} />
        <Path d={inner} fill={accent} opacity={0.5} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  picture: { minWidth: WIDTH },
});
