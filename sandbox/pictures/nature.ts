import { dot, fronds, glint, leaf, many } from '../../src/ui/components/illustrations/forms';
import type { Landmark } from '../world/cities';
import type { Random } from '../world/random';
import { atDistance, type Mood } from './moods';
import { circle, fade, glow, gradient, group, mix, path, picture, rect, SHEET, type Size } from './svg';

export interface Scene {
  mood: Mood;
  random: Random;
  landmark?: Landmark;
}

const { width, height } = SHEET;
export const HORIZON = 540;

/** A picture in the light of its mood, with what the drawings of this file refer to. */
export function paint(mood: Mood, content: string, size: Size): string {
  const definitions =
    gradient('sky', mood.sky) +
    gradient('water', mood.water) +
    glow('glow', mood.sun) +
    fade('cloud', mood.dark ? mix(mood.sky[2], mood.sky[1], 0.4) : '#ffffff', 'top') +
    fade('mist', mood.sky[2], 'foot') +
    gradient('glass', [mix(mood.sky[1], mood.shade, 0.3), mix(mood.sky[0], mood.shade, 0.5)]) +
    (content.includes('#crown') ? palmCrown(mood) : '');
  return picture(definitions, content, size);
}

const CLOUD = 'M-100 30c4-16 22-24 42-18c6-26 42-36 62-16c16-14 44-8 50 12c22-8 42 4 46 22z';

export function sky({ mood, random }: Scene): string {
  const sunX = random.between(220, 980);
  const sunY = mood.lowSun ? random.between(330, 440) : random.between(40, 130);
  const clouds = Array.from({ length: random.whole(2, 4) }, (_, index) => {
    const scale = random.between(0.7, 1.7);
    const x = ((index + random.between(0.1, 0.9)) * width) / 3;
    return group(
      `translate(${x} ${random.between(110, 330)}) scale(${scale} ${scale * 0.7})`,
      path(CLOUD, 'url(#cloud)'),
    );
  });
  return (
    rect(0, 0, width, height, 'url(#sky)') +
    circle(sunX, sunY, 430, 'url(#glow)') +
    (mood.lowSun ? circle(sunX, sunY, 34, mood.sun) : '') +
    `<g opacity="${mood.dark ? 0.35 : 0.8}">${clouds.join('')}</g>`
  );
}

/** Haze at the foot of what is far away. */
export function mist(foot: number, tall: number, density: number): string {
  return rect(0, foot - tall, width, tall, 'url(#mist)', `opacity="${density}"`);
}

/** Water from `from` down to the lower edge, with the light that lies on it. */
export function sea({ mood, random }: Scene, from = HORIZON): string {
  const lights = (count: number, middle: number, spread: number) =>
    many(count, () => {
      const depth = random.next();
      return glint(
        middle + (random.next() - 0.5) * spread * (0.4 + depth),
        from + 5 + depth ** 1.7 * (height - from),
        20 + depth * random.between(40, 190),
        1.5 + depth * 7,
      );
    });
  return (
    rect(0, from, width, height - from, 'url(#water)') +
    path(lights(50, width / 2, width * 1.6), mood.sky[2], 'opacity=".35"') +
    path(lights(34, random.between(300, 900), 260), mood.sun, 'opacity=".7"')
  );
}

interface Grove {
  from?: number;
  to?: number;
  count?: number;
  size?: number;
  distance?: number;
}

/** Trees with round crowns, lit from above. */
export function trees(
  { mood, random }: Scene,
  y: number,
  { from = 0, to = width, count = 26, size = 30, distance = 0 }: Grove = {},
): string {
  const crowns = Array.from({ length: count }, (_, index) => ({
    x: from + ((index + random.next()) / count) * (to - from),
    y: y + random.between(-0.4, 0.3) * size,
    radius: size * random.between(0.6, 1.2),
  }));
  const leaves = atDistance(mood, distance, '#3f8058');
  return (
    path(crowns.map(({ x, y, radius }) => dot(x, y, radius)).join(''), leaves) +
    path(
      crowns.map(({ x, y, radius }) => dot(x - radius * 0.25, y - radius * 0.32, radius * 0.6)).join(''),
      mix(leaves, mix('#b5cf6a', mood.sky[2], 0.3), mood.dark ? 0.16 : 0.42),
    )
  );
}

export function pines(
  { random }: Scene,
  y: number,
  count: number,
  size: number,
  colour: string,
  [from, to]: readonly [number, number] = [-30, width + 30],
): string {
  const all = many(count, (index) => {
    const x = from + ((index + random.next()) / count) * (to - from);
    const tall = size * random.between(0.6, 1.25);
    const foot = y + random.between(-14, 24);
    return many(4, (tier) => {
      const half = tall * (0.2 - tier * 0.04);
      const from = foot - tier * tall * 0.21;
      return `M${x - half} ${from}L${x} ${from - tall * 0.37}L${x + half} ${from}q${-half} ${tall * 0.05} ${-2 * half} 0`;
    });
  });
  return path(all, colour);
}

/** Leaves a hundred high around 0,0, drawn once for all palms of a picture. */
function palmCrown(mood: Mood): string {
  const leaves = mix('#2a8a62', mood.shade, mood.dark ? 0.7 : 0.25);
  const lit = mix('#7cc47a', mood.shade, mood.dark ? 0.55 : 0.1);
  return `<g id="crown">${path(fronds(0, 0, 100), leaves)}${path(fronds(0, -2, 92, true), lit)}</g>`;
}

export function palm(mood: Mood, x: number, y: number, size: number, lean: number): string {
  const trunk = mix('#a37a58', mood.shade, mood.dark ? 0.6 : 0.3);
  const [topX, topY] = [x + lean * size, y - size];
  const leaves = size * 0.0046;
  return `${path(
    `M${x - size * 0.03} ${y}Q${x + lean * size * 0.2} ${y - size * 0.55} ${topX - size * 0.012} ${topY}H${topX + size * 0.015}Q${x + lean * size * 0.3 + size * 0.04} ${y - size * 0.5} ${x + size * 0.035} ${y}Z`,
    trunk,
  )}<use href="#crown" transform="translate(${topX} ${topY}) scale(${leaves})"/>`;
}

export function boat(mood: Mood, x: number, y: number, size: number): string {
  const hull = mix('#2f6ea6', mood.shade, 0.4);
  const sail = mix('#fffaf0', mood.sky[2], 0.25);
  return group(
    `translate(${x} ${y}) scale(${size / 40})`,
    path('M2-6C0-40 6-72 12-92C30-66 40-34 42-6C28-3 14-3 2-6Z', sail),
    path('M-3-6C-14-3-24-4-32-7C-18-26-8-50-2-76C-5-50-6-28-3-6Z', mix(sail, '#f2a96a', 0.35)),
    path('M-42 0C-14 4 18 4 48-3C45 9 38 14 26 14H-18C-30 14-38 9-42 0Z', hull),
    path('M-30 20H34L26 24H-22ZM-18 30H22L16 33H-12Z', sail, 'opacity=".5"'),
  );
}

export function parasol(x: number, y: number, size: number, colour: string): string {
  return group(
    `translate(${x} ${y}) scale(${size / 100})`,
    path('M-70 0C-30-12 40-12 80 0C40 10-30 10-70 0Z', '#7a5a40', 'opacity=".22"'),
    rect(-2.5, -100, 5, 100, '#fff7e6'),
    path(
      'M-80-82C-72-120-36-144 0-144S72-120 80-82C66-90 54-88 40-80C26-90 14-90 0-80C-14-90-26-90-40-80C-54-88-66-90-80-82Z',
      colour,
    ),
    path(
      'M-40-80C-36-110-18-134 0-144C18-134 36-110 40-80C26-90 14-90 0-80C-14-90-26-90-40-80Z',
      '#ffffff',
      'opacity=".9"',
    ),
    path('M40-80C36-110 18-134 0-144C36-144 72-120 80-82C66-90 54-88 40-80Z', '#30243f', 'opacity=".16"'),
  );
}

/** A range with snow on its tops, one side in the sun. */
export function range({ mood, random }: Scene, y: number, tallest: number, distance: number): string {
  const rock = atDistance(mood, distance, '#6f83ab');
  const snow = mix('#ffffff', mood.sky[2], distance * 0.6);
  let peaks = '';
  for (let x = -120; x < width + 120; ) {
    const half = random.between(150, 260);
    const top = y - random.between(0.6, 1) * tallest;
    const tall = y - top;
    peaks +=
      path(
        `M${x - half} ${y}L${x - half * 0.42} ${top + tall * 0.5}L${x} ${top}L${x + half * 0.5} ${top + tall * 0.46}L${x + half} ${y}Z`,
        rock,
      ) +
      path(
        `M${x} ${top}L${x - half * 0.42} ${top + tall * 0.5}L${x - half * 0.3} ${top + tall * 0.46}L${x - half * 0.22} ${top + tall * 0.6}L${x - half * 0.06} ${top + tall * 0.36}L${x + half * 0.04} ${top + tall * 0.5}Z`,
        snow,
      ) +
      path(
        `M${x} ${top}L${x + half * 0.04} ${top + tall * 0.5}L${x + half * 0.16} ${top + tall * 0.34}L${x + half * 0.28} ${top + tall * 0.42}L${x + half * 0.5} ${top + tall * 0.46}Z`,
        mix(snow, rock, 0.35),
      );
    x += half * random.between(0.8, 1.2);
  }
  return peaks;
}

/** A branch that hangs into the picture from the upper corner, with leaves or blossom. */
export function branch({ mood, random }: Scene): string {
  const isLeft = random.chance(0.5);
  const leaves = mix(random.pick(['#2f7257', '#4f7d3f', '#2f6470']), mood.shade, 0.3);
  const blossom = random.pick([
    mix(leaves, '#b7d27a', 0.5),
    '#f08ba8',
    '#f7c65a',
    mix(leaves, '#b7d27a', 0.4),
  ]);
  const twigs = Array.from({ length: 5 }, (_, index) => ({
    length: 330 - index * 44,
    drop: 40 + index * 56,
  }));
  const grow = (count: number, draw: (x: number, y: number) => string) =>
    twigs
      .map(({ length, drop }) =>
        many(count, (index) => {
          const along = (index + 0.5) / count;
          return draw(along * length, along ** 1.6 * drop + random.between(-12, 12));
        }),
      )
      .join('');
  const wood = twigs.map(({ length, drop }) => `M-20-10Q${length * 0.6} 0 ${length} ${drop}`).join('');
  return group(
    isLeft ? 'translate(0 40)' : `translate(${width} 40) scale(-1 1)`,
    `<path d="${wood}" fill="none" stroke="${mix('#5d4638', mood.shade, 0.4)}" stroke-width="5"/>`,
    path(
      grow(11, (x, y) => leaf(x, y, random.between(30, 52), random.between(-110, 30), 12)),
      leaves,
    ),
    path(
      grow(5, (x, y) => leaf(x, y, random.between(18, 34), random.between(-120, 40), 9)),
      blossom,
    ),
  );
}
