import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import { Color } from '../../tokens/color';
import { type IconShape, iconShapes } from './iconShapes';
import { type IconDrawing, type IconName, icons } from './icons';

const TINT_OPACITY = 0.24;

type IconProps = {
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
      fill={drawing.look === 'solid' || drawing.look === 'tinted' ? tint : 'none'}
      fillOpacity={drawing.look === 'tinted' ? TINT_OPACITY : 1}
      stroke={tint}
      strokeWidth={getStrokeWidth(size)}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={[styles.icon, style]}
      testID={testID}
    >
      <Drawing {...drawing} tint={tint} />
    </Svg>
  );
}

/** Small icons need heavier lines to stay readable, large ones lighter lines to stay calm. */
function getStrokeWidth(size: number): number {
  if (size >= 32) {
    return 1.5;
  }
  return size >= 24 ? 1.75 : 2;
}

function Drawing({ shape, look, companion, tint }: IconDrawing & { tint: string }) {
  if (look === 'badge') {
    const [outer, ...inner] = iconShapes[shape];
    return (
      <>
        <Path d={outer} fill={tint} />
        <Path d={inner.join('')} stroke={Color.gray0} />
      </>
    );
  }
  if (look === 'duo' && companion) {
    return (
      <>
        <G transform="translate(9.5 -0.5) scale(0.6)" fill={tint}>
          <Path d={joinPaths(shape)} />
        </G>
        <G transform="translate(0 8.5) scale(0.66)" strokeWidth={2.6}>
          <Path d={joinPaths(companion)} />
        </G>
      </>
    );
  }
  return <Path d={joinPaths(shape)} />;
}

const joinPaths = (shape: IconShape) => iconShapes[shape].join('');

// Browsers would let a long text beside it squeeze the icon.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
