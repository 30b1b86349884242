import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Line, Path } from 'react-native-svg';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

const spokes = Array.from({ length: 8 }, (_, index) => (index * Math.PI) / 8);
const cabins = Array.from({ length: 12 }, (_, index) => (index * Math.PI) / 6);
const RADIUS = 13;

/** A wheel over the river, and the name of the attraction. */
export function LondonEyeLogo() {
  return (
    <View style={styles.logo}>
      <Svg width={40} height={40} viewBox="0 0 40 40">
        <G stroke={Color.primary400} fill="none">
          <Path d="M20 18l-8 18M20 18l8 18" strokeWidth={1.6} />
          <Circle cx={20} cy={18} r={RADIUS} strokeWidth={1.6} />
          {spokes.map((angle) => {
            const [x, y] = [Math.cos(angle) * RADIUS, Math.sin(angle) * RADIUS];
            return <Line key={angle} x1={20 - x} y1={18 - y} x2={20 + x} y2={18 + y} strokeWidth={0.5} />;
          })}
          <Path d="M4 37q4-2 8 0t8 0t8 0t8 0" strokeWidth={1.4} />
        </G>
        {cabins.map((angle) => (
          <Circle
            key={angle}
            cx={20 + Math.cos(angle) * (RADIUS + 1.5)}
            cy={18 + Math.sin(angle) * (RADIUS + 1.5)}
            r={1.7}
            fill={Color.danger400}
          />
        ))}
      </Svg>
      <Text style={styles.name}>{'London\nEye'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  logo: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing,
    flexShrink: 0,
    width: 96,
    height: 40,
  },
  name: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title4, FontAlignment.left, Color.primary400),
    lineHeight: 15,
  },
});
