import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Paint } from './paints';
import { Shaded } from './shading';

/** What can lie behind the picture of a sheet. */
const backgrounds = {
  sky: { colours: ['#8cc4f0', '#d3e9fa'], confetti: false },
  celebration: { colours: [Paint.deep, Paint.blue, '#3d95e6'], confetti: true },
};
export type HeaderBackgroundName = keyof typeof backgrounds;

const HEIGHT = 220;
const CONFETTI = [
  { d: 'M30 40l10 6M352 58l-9 7M74 92l4 10M318 110l10-4', paint: Paint.yellow },
  { d: 'M62 24l-4 9M330 26l8 6M34 112l9 5M360 124l-8 6', paint: Paint.white },
  { d: 'M96 46l9-4M290 44l4 9M50 74h0M344 88h0', paint: Paint.pale },
];

/** Stretched over the width of its box, with a curved lower edge. */
export function HeaderBackground({
  name,
  style,
}: {
  name: HeaderBackgroundName;
  style?: StyleProp<ViewStyle>;
}) {
  const { colours, confetti } = backgrounds[name];
  return (
    <View style={style}>
      <Svg width="100%" height={HEIGHT} viewBox={`0 0 390 ${HEIGHT}`} preserveAspectRatio="none">
        <Shaded d="M0 0h390v170q-195 80-390 0z" colours={colours} />
        {confetti &&
          CONFETTI.map(({ d, paint }) => (
            <Path key={d} d={d} stroke={paint} strokeWidth={5} strokeLinecap="round" />
          ))}
      </Svg>
    </View>
  );
}
