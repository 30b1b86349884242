// Small forms, of which many make one path: that is cheaper than a shape for each. All of them run clockwise, since
// two that run against each other would leave a hole where they overlap.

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

/** A rectangle with round corners. */
export function box(x: number, y: number, width: number, height: number, radius: number): string {
  const [across, down] = [width - 2 * radius, height - 2 * radius];
  const corner = `a${radius} ${radius} 0 0 1 `;
  return (
    d`M${x + radius} ${y}h${across}` +
    corner +
    d`${radius} ${radius}v${down}` +
    corner +
    d`${-radius} ${radius}h${-across}` +
    corner +
    d`${-radius} ${-radius}v${-down}` +
    corner +
    d`${radius} ${-radius}z`
  );
}

/** A glint on water. */
export function glint(x: number, y: number, width: number, height: number): string {
  return d`M${x - width / 2} ${y}q${width / 2} ${-height} ${width} 0q${-width / 2} ${height} ${-width} 0`;
}

/** The crown of a palm: its fronds hang from `x`, `y`. With `lit` only what catches the light. */
export function fronds(x: number, y: number, size: number, lit = false): string {
  return [190, 168, 142, 116, 86, 58, 34, 10, -12].map((angle) => frond(x, y, size, angle, lit)).join('');
}

function frond(x: number, y: number, size: number, angle: number, lit: boolean): string {
  const radians = (angle * Math.PI) / 180;
  const [toX, toY] = [Math.cos(radians) * size, (0.42 - Math.sin(radians) * 0.78) * size];
  const [bendX, bendY] = [toX * 0.5, toY * 0.5 - size * 0.28];
  const steps = 12;
  const leaflets = many(steps, (step) => {
    const along = (step + 0.3) / steps;
    const onX = 2 * along * (1 - along) * bendX + along ** 2 * toX;
    const onY = 2 * along * (1 - along) * bendY + along ** 2 * toY;
    const heading =
      (Math.atan2(-(bendY + along * (toY - 2 * bendY)), bendX + along * (toX - 2 * bendX)) * 180) / Math.PI;
    const length = size * (0.36 - 0.2 * along);
    const side = toX < 0 ? 1 : -1;
    const rising = leaf(x + onX, y + onY, length * 0.8, heading - side * 32, size * 0.05);
    return lit ? rising : rising + leaf(x + onX, y + onY, length, heading + side * 50, size * 0.055);
  });
  return lit
    ? leaflets
    : leaflets +
        d`M${x} ${y}q${bendX} ${bendY} ${toX} ${toY}q${bendX - toX} ${bendY - toY + size * 0.06} ${-toX} ${-toY}`;
}
