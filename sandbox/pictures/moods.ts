import { mix } from './svg';

/** The light in which a place is drawn. */
export interface Mood {
  /** From the top of the sky down to the horizon. */
  readonly sky: readonly [string, string, string];
  readonly sun: string;
  /** Near the horizon, where one sees it. */
  readonly lowSun: boolean;
  /** What lies in shadow: everything near is drawn towards this colour. */
  readonly shade: string;
  readonly water: readonly [string, string];
  /** Lit windows show. */
  readonly dark: boolean;
}

export const moods = {
  dawn: {
    sky: ['#7aa7dc', '#f0c6c0', '#ffe4be'],
    sun: '#fff4d8',
    lowSun: true,
    shade: '#4d4a76',
    water: ['#f2cdb6', '#5f8fba'],
    dark: false,
  },
  noon: {
    sky: ['#3c93df', '#93cff3', '#e6f5fb'],
    sun: '#fffbe8',
    lowSun: false,
    shade: '#27507a',
    water: ['#7fcfe4', '#1f7db6'],
    dark: false,
  },
  golden: {
    sky: ['#5d86c2', '#f7b98a', '#ffe1a0'],
    sun: '#fff2c0',
    lowSun: true,
    shade: '#57386a',
    water: ['#ffc98a', '#4a6ea6'],
    dark: false,
  },
  dusk: {
    sky: ['#27306b', '#8f5a9c', '#ff9f78'],
    sun: '#ffd09a',
    lowSun: true,
    shade: '#1d2050',
    water: ['#e58a84', '#2b3474'],
    dark: true,
  },
  tropical: {
    sky: ['#1f9ade', '#7cd8ee', '#effcf4'],
    sun: '#fffdf0',
    lowSun: false,
    shade: '#14606c',
    water: ['#7deedd', '#0c8fb8'],
    dark: false,
  },
  night: {
    sky: ['#081229', '#123a5e', '#1f6f73'],
    sun: '#e9fbff',
    lowSun: false,
    shade: '#0a1730',
    water: ['#1f6f73', '#0b1c3a'],
    dark: true,
  },
} satisfies Record<string, Mood>;

/** The colour of something that far away: 0 stands in front of us, 1 melts into the horizon. */
export function atDistance(mood: Mood, distance: number, colour = mood.shade): string {
  return mix(mix(colour, mood.shade, mood.dark ? 0.42 : 0.07), mood.sky[2], distance);
}
