/*
 * Draws what lies outdoors around a hotel: the ground in front of the house, a sunbed and a palm
 * in a pot. The facilities of the hotel decide between pool and lawn, and `stay.random` scatters
 * flowers or ripples. The ground reaches down to 800, so it is painted after the house and before
 * the furniture on it.
 */
import { dot, many } from '../../../src/ui/components/illustrations/forms';
import { Facility } from '../../world/hotelVocabulary';
import { ellipse, group, mix, path, SHEET, shaded, stroke } from '../svg';
import type { Stay } from './stay';

const { width: WIDTH } = SHEET;

/** What guests enjoy in front of the house: water, or a lawn where there is none. */
export function gardenBefore({ mood, random, hotel }: Stay, y: number): string {
  const stone = mix('#f3e6d0', mood.sky[2], 0.2);
  const ground = shaded(`M0 ${y}H${WIDTH}V800H0Z`, [stone, mix(stone, mood.shade, 0.12)]);
  if (!hotel.facilities.includes(Facility.Pool)) {
    // Called twice, with fresh random numbers each time: the large green dots form the bed and the
    // small coloured ones lie on it, slightly shifted. The stone path is painted after both,
    // because the row of flowers runs across the full width.
    const flowers = (size: number) =>
      many(60, (index) => dot(index * 21, y + 30 + random.next() * 12, size * random.between(0.7, 1.2)));
    return (
      ground +
      shaded(`M0 ${y + 34}H500L420 800H0ZM700 ${y + 34}H${WIDTH}V800H780Z`, [
        mix('#a9cc74', mood.shade, 0.08),
        mix('#7fae5c', mood.shade, 0.16),
      ]) +
      path(flowers(13), mix('#3f8058', mood.shade, 0.16)) +
      path(flowers(6), mix(random.pick(['#f08bb0', '#fff4e0', '#b48be0', '#f7c65a']), mood.shade, 0.08)) +
      path(`M500 ${y}H700L780 800H420Z`, stone)
    );
  }
  return (
    ground +
    path(`M150 ${y + 26}H1040L1200 800H-20Z`, '#ffffff') +
    shaded(
      `M162 ${y + 33}H1028L1176 800H6Z`,
      ['#2fb3cf', '#8ce8e6'].map((blue) => mix(blue, mood.shade, mood.dark ? 0.3 : 0)),
    ) +
    stroke(
      many(26, () => `M${random.between(150, 980)} ${random.between(y + 46, 790)}q18-7 36 0t36 0`),
      '#ffffff',
      3,
      'opacity=".55" stroke-linecap="round"',
    )
  );
}

/** A sunbed; `size` 100 is as long as a parasol is high. */
export function lounger({ mood, accent }: Stay, x: number, y: number, size = 100): string {
  return group(
    `translate(${x} ${y}) scale(${size / 100})`,
    ellipse(50, 18, 66, 7, mood.shade, 'opacity=".2"'),
    path('M0 0H74L108-34L116-28L82 9H0Z', '#fffdf6'),
    path('M4-5H72L104-38L110-33L76 0H4Z', accent),
    stroke('M12 8V18M76 8V18', '#b58a64', 5),
  );
}

/** For a place without a garden. */
export function pottedPalm({ mood }: Stay, x: number, y: number, size: number): string {
  // The pot reaches 66 units below the origin before scaling, so at size 160 it ends about 106
  // below `y`. The crown is a reference to `#crown`, which the picture has to define.
  return group(
    `translate(${x} ${y}) scale(${size / 100})`,
    path('M-5-56H5L7 4H-7Z', mix('#a37a58', mood.shade, 0.3)),
    '<use href="#crown" transform="translate(0 -52) scale(0.9)"/>',
    shaded('M-34 0H34L26 66H-26Z', ['#d98a6a', '#a35e46']),
  );
}
