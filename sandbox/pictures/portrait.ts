import { randomFor } from '../world/random';
import { circle, gradient, mix, path, picture, rect, type Size } from './svg';

/** A traveller's profile picture. */
export function drawPortrait(key: string, longHair: boolean, size: Size): string {
  const random = randomFor('portrait', key);
  const ground = random.pick(['#f6c177', '#8ecae6', '#f4a6a6', '#b5d99c', '#c9b6e4']);
  const skin = random.pick(['#f2c9a5', '#e0ac7e', '#b97f56', '#f6d8be']);
  const hair = random.pick(['#3a2a24', '#6b4226', '#c58b3b', '#1f1b24', '#8a3b22']);
  const clothes = random.pick(['#2a6f7f', '#c8553d', '#33415c', '#5b8c5a']);
  const shade = mix(skin, '#6b3f2a', 0.18);
  return picture(
    gradient('ground', [mix(ground, '#ffffff', 0.35), ground]),
    rect(0, 0, 200, 200, 'url(#ground)') +
      (longHair ? path('M52 96 Q46 36 100 34 Q154 36 148 96 L156 156 H44 Z', hair) : '') +
      path('M30 200 Q34 150 82 144 H118 Q166 150 170 200 Z', clothes) +
      path('M84 118 H116 V146 Q100 162 84 146 Z', shade) +
      path('M62 88 Q62 46 100 46 Q138 46 138 88 Q138 134 100 136 Q62 134 62 88 Z', skin) +
      path(
        longHair
          ? 'M58 92 Q58 40 102 38 Q144 42 142 92 Q128 84 118 62 Q96 86 58 92 Z'
          : 'M58 84 Q54 36 102 36 Q148 38 142 84 Q136 66 122 62 Q90 70 70 62 Q62 70 58 84 Z',
        hair,
      ) +
      circle(84, 94, 4, '#2b2430') +
      circle(116, 94, 4, '#2b2430') +
      path('M86 112 Q100 124 114 112 Q100 117 86 112 Z', '#a8443a'),
    size,
    { width: 200, height: 200 },
  );
}
