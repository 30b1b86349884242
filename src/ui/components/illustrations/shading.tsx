import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, RadialGradient, Stop } from 'react-native-svg';

// Every gradient has a name of its own: a browser takes the first of a name, and draws nothing if that one belongs to
// a hidden screen.

type ShadedProps = {
  d: string;
  /** From the top of the shape to its foot, evenly spread. */
  colours: readonly string[];
  /** Dissolves towards its foot, as clouds and mist do. */
  fades?: boolean;
  opacity?: number;
};

export function Shaded({ d, colours, fades = false, opacity }: ShadedProps) {
  const id = useId();
  const stops = colours.map((colour) => ({ colour, opacity: 1 }));
  if (fades) {
    stops.push({ colour: colours[colours.length - 1], opacity: 0 });
  }
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          {stops.map((stop, index) => {
            const offset = index / (stops.length - 1);
            return <Stop key={offset} offset={offset} stopColor={stop.colour} stopOpacity={stop.opacity} />;
          })}
        </LinearGradient>
      </Defs>
      <Path d={d} fill={`url(#${id})`} opacity={opacity} />
    </>
  );
}

const FADING = [
  { offset: 0, opacity: 1 },
  { offset: 0.2, opacity: 0.7 },
  { offset: 0.5, opacity: 0.25 },
  { offset: 1, opacity: 0 },
];

/** Light around something that shines. */
export function Glow({ x, y, radius, colour, opacity }: GlowProps) {
  const id = useId();
  return (
    <>
      <Defs>
        <RadialGradient id={id}>
          {FADING.map((stop) => (
            <Stop key={stop.offset} offset={stop.offset} stopColor={colour} stopOpacity={stop.opacity} />
          ))}
        </RadialGradient>
      </Defs>
      <Circle cx={x} cy={y} r={radius} fill={`url(#${id})`} opacity={opacity} />
    </>
  );
}

type GlowProps = { x: number; y: number; radius: number; colour: string; opacity?: number };
