import { LinearGradient, Stop } from 'react-native-svg';

// What large pictures are drawn with: many small forms make one path, which is cheaper than a shape for each. All of
// them run clockwise, since two that run against each other would leave a hole where they overlap.

const round = (value: number) => Math.round(value * 10) / 10;

/** The parts of a path, with their numbers short: d`M${x} ${y}h4`. */
export function d(parts: TemplateStringsArray, ...values: number[]): string {
  return String.raw({ raw: parts }, ...values.map(round));
}

/** Many forms as one path. */
export function many(count: number, draw: (index: number) => string): string {
  return Array.from({ length: count }, (_, index) => draw(index)).join('');
}

/** From 0 to 1 without a visible rule, yet the same at every start. Each axis gives other numbers. */
export function scatter(index: number, axis = 0): number {
  const value = Math.sin((index + 1) * 12.9898 + axis * 78.233) * 43758.5453;
  return value - Math.floor(value);
}

export function dot(x: number, y: number, radius: number): string {
  const across = 2 * radius;
  return d`M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${across} 0a${radius} ${radius} 0 1 1 ${-across} 0`;
}

/** Pointed at both ends. It grows from its foot in the direction of `angle`, 0 being to the right and 90 up. */
export function leaf(x: number, y: number, length: number, angle: number, width: number): string {
  const radians = (angle * Math.PI) / 180;
  const [toX, toY] = [Math.cos(radians) * length, -Math.sin(radians) * length];
  const [sideX, sideY] = [(toY / length) * width, (-toX / length) * width];
  const [bendX, bendY] = [toX * 0.45, toY * 0.45];
  return d`M${x} ${y}q${bendX + sideX} ${bendY + sideY} ${toX} ${toY}q${bendX - sideX - toX} ${bendY - sideY - toY} ${-toX} ${-toY}`;
}

/** A glint on water. */
export function glint(x: number, y: number, width: number, height: number): string {
  return d`M${x - width / 2} ${y}q${width / 2} ${-height} ${width} 0q${-width / 2} ${height} ${-width} 0`;
}

/** From top to bottom, the colours evenly spread. */
export function Downwards({ id, colours }: { id: string; colours: readonly string[] }) {
  return (
    <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
      {colours.map((colour, index) => (
        <Stop key={colour} offset={index / (colours.length - 1)} stopColor={colour} />
      ))}
    </LinearGradient>
  );
}
