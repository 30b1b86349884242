import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Color } from '../../tokens/color';
import { getIconPaths } from './iconPaths';
import { type IconName, icons } from './icons';

export type IconProps = {
  name: IconName;
  size?: number;
  /** Tints the icon; without it the icon keeps its own colour, or the text colour when it has none. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function Icon({ name, size = 24, color, style, testID }: IconProps) {
  const drawing = icons[name];
  const tint = color ?? drawing.color ?? Color.gray800;
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
      style={[styles.icon, style]}
      testID={testID}
    >
      {getIconPaths(drawing, tint, size).map(({ place, ...path }) => (
        <Path
          key={path.d}
          {...path}
          transform={place && `translate(${place.x} ${place.y}) scale(${place.scale})`}
        />
      ))}
    </Svg>
  );
}

// Browsers would let a long text beside it squeeze the icon.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
