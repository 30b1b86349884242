import type { Airline } from '../world/airlines';
import { randomFor } from '../world/random';
import { circle, gradient, group, mix, path, picture, polygon, rect, type Size, stroke } from './svg';

const SHEET = { width: 100, height: 100 };

/** What is painted on the tail; an airline keeps its own. */
const emblems: ((colour: string) => string)[] = [
  (colour) => circle(50, 50, 17, colour),
  (colour) => path('M24 60 Q50 14 76 40 Q52 38 44 76 Q42 58 24 60 Z', colour),
  (colour) =>
    [0, 12, 24]
      .map((y) =>
        polygon(`22,${66 - y} 62,${36 - y} 82,${36 - y} 42,${66 - y}`, colour, `opacity="${1 - y / 40}"`),
      )
      .join(''),
  (colour) => path('M50 22 L57 43 L79 43 L61 56 L68 78 L50 64 L32 78 L39 56 L21 43 L43 43 Z', colour),
  (colour) =>
    stroke('M20 60 Q35 38 50 54 T80 44', colour, 9, 'stroke-linecap="round"') +
    stroke('M24 76 Q39 58 54 72 T80 62', colour, 5, 'stroke-linecap="round"'),
  (colour) =>
    [0, 72, 144, 216, 288]
      .map((angle) => group(`rotate(${angle} 50 50)`, path('M50 50 Q38 34 50 20 Q62 34 50 50 Z', colour)))
      .join(''),
  (colour) => path('M22 64 Q44 58 50 30 Q56 58 78 64 Q60 64 50 78 Q40 64 22 64 Z', colour),
  (colour) => path('M50 20 A30 30 0 1 0 80 56 A24 24 0 1 1 50 20 Z', colour),
];

export function drawAirlineMark(airline: Airline, size: Size): string {
  const [ground, emblem] = airline.colours;
  // Two codes of one airline share their colours and their mark.
  const draw = randomFor('airline mark', ground, emblem).pick(emblems);
  return picture(
    gradient('tail', [mix(ground, '#ffffff', 0.16), ground]),
    rect(0, 0, 100, 100, 'url(#tail)', 'rx="22"') + draw(emblem),
    size,
    SHEET,
  );
}

/** For codes that no airline of the world has: a plain aircraft. */
export function drawUnknownAirline(size: Size): string {
  const aircraft =
    'M50 16 Q56 20 56 34 L84 56 V64 L56 55 L55 74 L64 82 V87 L50 83 L36 87 V82 L45 74 L44 55 L16 64 V56 L44 34 Q44 20 50 16 Z';
  return picture('', rect(0, 0, 100, 100, '#e8edf2', 'rx="22"') + path(aircraft, '#8396a8'), size, SHEET);
}
