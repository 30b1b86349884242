import { mix } from './svg';

/** The light in which a place is drawn. */
export interface Mood {
  /** From the top of the sky down to the horizon. */
  readonly sky: readonly [string, string, string];
  readonly sun: string;
  /** What lies in shadow: everything near is drawn towards this colour. */
  readonly shade: string;
  readonly water: readonly [string, string];
  /** Lit windows show. */
  readonly dark: boolean;
}

export const moods = {
  dawn: {
    sky: ['#6d8fc7', '#f4b9a7', '#fde7c8'],
    sun: '#fff3d6',
    shade: '#3f3d63',
    water: ['#e9b7a8', '#6f87b3'],
    dark: false,
  },
  noon: {
    sky: ['#2b7fd4', '#7cc3f0', '#dff3fb'],
    sun: '#ffffff',
    shade: '#1f4668',
    water: ['#63b9de', '#1f74ad'],
    dark: false,
  },
  golden: {
    sky: ['#44619f', '#f29a63', '#ffdf9b'],
    sun: '#fff0b8',
    shade: '#4a2f4f',
    water: ['#f3ad6d', '#4f5c8f'],
    dark: false,
  },
  dusk: {
    sky: ['#1c2653', '#7d4b8c', '#f58f6c'],
    sun: '#ffc48a',
    shade: '#171a3a',
    water: ['#c9707c', '#232a5c'],
    dark: true,
  },
  tropical: {
    sky: ['#1b8fd0', '#6dd3e8', '#eafcf1'],
    sun: '#ffffff',
    shade: '#14525c',
    water: ['#6fe3d9', '#0f86ae'],
    dark: false,
  },
  night: {
    sky: ['#081229', '#123a5e', '#1f6f73'],
    sun: '#e9fbff',
    shade: '#0a1730',
    water: ['#1f6f73', '#0b1c3a'],
    dark: true,
  },
} satisfies Record<string, Mood>;

/** The colour of something that far away: 0 stands in front of us, 1 melts into the horizon. */
export function atDistance(mood: Mood, distance: number, colour = mood.shade): string {
  return mix(mix(colour, mood.shade, 0.25), mood.sky[2], distance);
}
