import { Platform, processColor, StyleSheet } from 'react-native';
import { RNSVGPath, RNSVGSvgAndroid, RNSVGSvgIOS } from 'react-native-svg';
import { Color } from '../../tokens/color';
import type { IconProps } from './Icon';
import { getIconPaths, type IconPath } from './iconPaths';
import { icons } from './icons';

const Drawing = Platform.OS === 'android' ? RNSVGSvgAndroid : RNSVGSvgIOS;

/**
 * Every screen has dozens, so they do without the library's components, which add a view to each and work out again what
 * is known here.
 */
export function Icon({ name, size = 24, color, style, testID }: IconProps) {
  const drawing = icons[name];
  const tint = color ?? drawing.color ?? Color.gray800;
  return (
    <Drawing
      {...FIELD}
      bbWidth={size}
      bbHeight={size}
      style={[styles.icon, style, { width: size, height: size }]}
      testID={testID}
    >
      {getIconPaths(drawing, tint, size).map((path) => (
        <RNSVGPath key={path.d} {...describe(path)} />
      ))}
    </Drawing>
  );
}

const FIELD = { minX: 0, minY: 0, vbWidth: 24, vbHeight: 24, align: 'xMidYMid', meetOrSlice: 0 };
const ROUND = 1;

/** The library's types speak of colours as they are written; its native side takes them as numbers. */
const paint = (color: string) => ({ type: 0, payload: processColor(color) as unknown as string });

/** The path as the native side takes it. */
function describe({ d, fill, fillOpacity, stroke, strokeWidth, place }: IconPath) {
  return {
    d,
    fill: fill ? paint(fill) : undefined,
    fillOpacity,
    stroke: paint(stroke),
    strokeWidth,
    strokeLinecap: ROUND,
    strokeLinejoin: ROUND,
    matrix: place && [place.scale, 0, 0, place.scale, place.x, place.y],
  };
}

const styles = StyleSheet.create({ icon: { flex: 0, backgroundColor: 'transparent' } });
