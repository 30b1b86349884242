import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Color } from '../../../../ui/tokens/color';

const SIZE = 96;
const windows = [38, 46, 54].flatMap((y) => [36, 45, 54].map((x) => ({ x, y })));

/** A hotel by night, with sparkles around it. */
export function HotelPicture() {
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 96 96">
      <Circle cx={48} cy={48} r={46} fill={Color.primary50} />
      <Circle cx={48} cy={48} r={37} fill={Color.primary24} />
      <Circle cx={48} cy={48} r={29} fill={Color.primary400} />
      <Path d="M58 27a6 6 0 1 0 6 8a7 7 0 0 1-6-8z" fill={Color.deals_secondary} />
      <Path d="M22 64h52a29 29 0 0 1-52 0z" fill={Color.primary600} />
      <Rect x={32} y={34} width={29} height={34} rx={2} fill={Color.gray0} />
      <Rect x={40} y={29} width={13} height={5} rx={1} fill={Color.rating_icon} />
      {windows.map(({ x, y }) => (
        <Rect
          key={`${x}-${y}`}
          x={x}
          y={y}
          width={4}
          height={5}
          rx={0.5}
          fill={(x + y) % 2 ? Color.rating_icon : Color.primary100}
        />
      ))}
      <Rect x={43} y={61} width={7} height={7} rx={1} fill={Color.primary600} />
      <Sparkle x={12} y={18} size={7} />
      <Sparkle x={82} y={24} size={5} />
      <Sparkle x={84} y={76} size={6} />
    </Svg>
  );
}

type SparkleProps = { x: number; y: number; size: number };

function Sparkle({ x, y, size: s }: SparkleProps) {
  return (
    <Path
      d={`M${x} ${y - s}Q${x} ${y} ${x + s} ${y}Q${x} ${y} ${x} ${y + s}Q${x} ${y} ${x - s} ${y}Q${x} ${y} ${x} ${y - s}z`}
      fill={Color.rating_icon}
    />
  );
}
