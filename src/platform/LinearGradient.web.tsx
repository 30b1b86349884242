import { View, type ViewStyle } from 'react-native';
import type { LinearGradientProps } from './LinearGradient';

const TOP = { x: 0.5, y: 0 };
const BOTTOM = { x: 0.5, y: 1 };

/** The browser's own gradient: the library's measures itself and renders twice. */
export function LinearGradient({
  colors,
  locations,
  start = TOP,
  end = BOTTOM,
  style,
  children,
}: LinearGradientProps) {
  const angle = Math.atan2(end.x - start.x, start.y - end.y);
  const stops = colors.map((color, index) => (locations ? `${color} ${locations[index] * 100}%` : color));
  const backgroundImage = `linear-gradient(${angle}rad, ${stops.join(', ')})`;
  return <View style={[style, { backgroundImage } as ViewStyle]}>{children}</View>;
}
