/*
 * Builds strings of SVG markup for the pieces of a hotel interior, each from the colours and mood
 * of a `Stay` and a position on the sheet. Nothing is kept between calls. A caller joins the
 * strings with `+`, and SVG paints in that order, so whatever stands nearer has to be appended
 * later. Within a piece the same rule puts shadow and glow before the solid parts.
 */
import { leaf, many } from '../../../src/ui/components/illustrations/forms';
import { drawView } from '../scenes';
import { circle, ellipse, group, mix, path, rect, SHEET, shaded, stroke } from '../svg';
import type { Stay } from './stay';

const { width: WIDTH, height: HEIGHT } = SHEET;

/** A window with the place behind it. */
export function window(stay: Stay, x: number, y: number, width: number, height: number, bars = 1): string {
  const frame = mix('#ffffff', stay.wall, 0.12);
  // The view is drawn at full sheet size inside a nested `svg`, where `slice` scales it until it
  // covers the opening and crops the rest, so a narrow window shows a cut-out and not a squeezed
  // picture. Bars divide the opening evenly: with `x` 120, `width` 960 and 3 bars, they are
  // centred on 360, 600 and 840.
  return (
    rect(x - 12, y - 12, width + 24, height + 24, frame) +
    `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="xMidYMid slice">${drawView(stay, stay.hotel.city.scenery)}</svg>` +
    path(`M${x} ${y}h${width * 0.3}l${-width * 0.2} ${height}h${-width * 0.1}z`, '#ffffff', 'opacity=".14"') +
    many(bars, (index) => rect(x + ((index + 1) * width) / (bars + 1) - 4, y, 8, height, frame)) +
    rect(x - 22, y + height + 10, width + 44, 12, mix(frame, stay.mood.shade, 0.14))
  );
}

/**
 * `x` is the outer edge, and `side` multiplies the horizontal offsets, so -1 gives the mirror
 * image. At `x` 40 with side 1 the top runs to 136; at `x` 480 with side -1 it runs back to 384.
 */
export function curtain({ accent }: Stay, x: number, y: number, height: number, side: 1 | -1): string {
  const cloth = mix(accent, '#fff4e4', 0.55);
  return (
    shaded(
      `M${x} ${y}H${x + side * 96}C${x + side * 104} ${y + height * 0.4} ${x + side * 54} ${y + height * 0.7} ${x + side * 70} ${y + height}H${x - side * 8}Z`,
      [cloth, mix(cloth, '#5b4a5c', 0.16)],
    ) +
    stroke(
      [22, 44, 66]
        .map(
          (fold) =>
            `M${x + side * fold} ${y}Q${x + side * fold * 1.06} ${y + height * 0.5} ${x + side * fold * 0.74} ${y + height}`,
        )
        .join(''),
      mix(cloth, '#5b4a5c', 0.22),
      3,
      'opacity=".6"',
    )
  );
}

/**
 * The board lines stand 200 apart at the bottom and 110 apart at `y`, which gives the perspective;
 * the fifth is upright at 600. The skirting board covers `y - 10` to `y + 2` and hides the seam,
 * so the wallpaper has to be painted first.
 */
export const floor = ({ wood }: Stay, y: number) =>
  shaded(`M0 ${y}H${WIDTH}V${HEIGHT}H0Z`, [mix(wood, '#fff0dc', 0.36), mix(wood, '#4a3038', 0.08)]) +
  stroke(
    many(9, (index) => `M${-200 + index * 200} ${HEIGHT}L${160 + index * 110} ${y}`),
    mix(wood, '#4a3038', 0.3),
    2,
    'opacity=".35"',
  ) +
  rect(0, y - 10, WIDTH, 12, '#fffaf2');

export const wallpaper = ({ wall, mood }: Stay, y: number) =>
  shaded(`M0 0H${WIDTH}V${y}H0Z`, [
    mix(wall, '#ffffff', 0.5),
    mix(mix(wall, '#ffffff', 0.3), mood.shade, mood.dark ? 0.16 : 0.04),
  ]);

/** The light of the window on the floor. */
export const sunbeam = ({ mood }: Stay, x: number, y: number, width: number) =>
  path(
    `M${x} ${y}h${width}l90 ${HEIGHT - y}h${-width - 40}z`,
    mood.sun,
    `opacity="${mood.dark ? 0.08 : 0.4}"`,
  );

/**
 * The foot of the lamp ends at `y - 6`, exactly on the table top, so both move together with `y`.
 * The glow refers to a gradient by its id, which the surrounding document has to define.
 */
export function lamp({ wood }: Stay, x: number, y: number): string {
  return (
    circle(x, y - 96, 170, 'url(#glow)', 'opacity=".7"') +
    rect(x - 44, y - 6, 88, 96, mix(wood, '#4a3038', 0.12)) +
    rect(x - 34, y + 22, 68, 4, mix(wood, '#4a3038', 0.4)) +
    path(`M${x - 4} ${y - 70}h8V${y - 14}q16 2 16 8h-40q0-6 16-8z`, '#6b5546') +
    shaded(`M${x - 24} ${y - 124}h48l16 56h-80z`, ['#fff8e0', '#ffdc98'])
  );
}

/**
 * The origin is the foot of the pot. Leaves start at -66, just below the rim at -70, and the pot
 * is painted last to hide where they begin.
 */
export function plant({ mood }: Stay, x: number, y: number, size: number): string {
  return group(
    `translate(${x} ${y}) scale(${size / 100})`,
    ellipse(0, 2, 56, 9, '#3a2c38', 'opacity=".2"'),
    path(
      many(11, (index) => leaf(0, -66, 70 + (index % 3) * 26, 14 + index * 15, 13)),
      mix('#33795a', mood.shade, 0.12),
    ),
    path(
      many(11, (index) => leaf(0, -66, 62 + (index % 3) * 24, 17 + index * 15, 4)),
      mix('#86b877', mood.shade, 0.08),
    ),
    shaded('M-36-70H36L27 0H-27Z', ['#f4efe6', '#cfc2b2']),
  );
}

export function bed({ accent, wood }: Stay, x: number, y: number, width: number): string {
  const half = width / 2;
  const head = mix(accent, '#f1e2d0', 0.3);
  // A pillow is `half * 0.72` wide, of which the two rounded ends take 52. The straight part would
  // turn negative for a bed narrower than about 145, and the outline would cross itself. `lift`
  // raises the pillow: 18 sets the white ones behind, -14 brings the coloured ones lower and in
  // front.
  const pillow = (at: number, lift: number, fill: readonly string[]) =>
    shaded(
      `M${at - half * 0.36} ${y - 62 - lift}q0-22 26-22h${half * 0.72 - 52}q26 0 26 22v34q0 22-26 22h${52 - half * 0.72}q-26 0-26-22z`,
      fill,
    );
  return (
    ellipse(x, y + 168, half * 1.16, 22, '#3a2c38', 'opacity=".16"') +
    shaded(`M${x - half - 24} ${y + 60}V${y - 130}q0-40 40-40h${width - 32}q40 0 40 40V${y + 60}z`, [
      mix(head, '#ffffff', 0.14),
      mix(head, '#3a2c38', 0.14),
    ]) +
    stroke(
      many(5, (index) => `M${x - half + ((index + 1) * width) / 6} ${y - 166}V${y}`),
      mix(head, '#3a2c38', 0.25),
      3,
      'opacity=".6"',
    ) +
    shaded(`M${x - half - 10} ${y + 12}q0-34 34-34h${width - 48}q34 0 34 34v100h${-width - 20}z`, [
      '#ffffff',
      '#e7e3e8',
    ]) +
    pillow(x - half * 0.46, 18, ['#ffffff', '#dcdbe4']) +
    pillow(x + half * 0.46, 18, ['#ffffff', '#dcdbe4']) +
    pillow(x - half * 0.34, -14, [mix(accent, '#ffffff', 0.4), mix(accent, '#ffffff', 0.16)]) +
    pillow(x + half * 0.34, -14, [mix(accent, '#ffffff', 0.4), mix(accent, '#ffffff', 0.16)]) +
    shaded(
      `M${x - half - 22} ${y + 64}q${half + 22}-34 ${width + 44} 0v84q0 12-12 12h${-width - 20}q-12 0-12-12z`,
      [mix(accent, '#ffffff', 0.1), mix(accent, '#2b2438', 0.2)],
    ) +
    path(
      `M${x - half - 22} ${y + 64}q${half + 22}-34 ${width + 44} 0v16q${-half - 22}-34 ${-width - 44} 0z`,
      '#fffaf2',
    ) +
    rect(x - half - 4, y + 158, 16, 22, wood) +
    rect(x + half - 12, y + 158, 16, 22, wood)
  );
}

export function armchair({ accent }: Stay, x: number, y: number): string {
  const cloth = mix(accent, '#f1e2d0', 0.24);
  return (
    ellipse(x, y + 4, 96, 12, '#3a2c38', 'opacity=".18"') +
    stroke(`M${x - 62} ${y - 24}l-8 26M${x + 62} ${y - 24}l8 26`, '#7c5f4a', 8) +
    shaded(`M${x - 66} ${y - 60}V${y - 150}q0-34 66-34t66 34v90z`, [mix(cloth, '#ffffff', 0.16), cloth]) +
    shaded(`M${x - 84} ${y - 96}q22-8 26 18v20h116v-20q4-26 26-18v66q0 10-10 10h${-148}q-10 0-10-10z`, [
      cloth,
      mix(cloth, '#2b2438', 0.2),
    ])
  );
}
