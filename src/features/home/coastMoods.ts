const day = {
  sky: ['#a9d6f4', '#cfe9f6', '#fdf0da', '#ffd3a0'],
  sun: '#fffef8',
  glow: '#fff1cc',
  cloud: ['#ffffff'],
  farHills: ['#bfc6e0', '#f6dac5'],
  hills: ['#9cb2d2', '#dfcfcf'],
  sea: ['#ffe2ba', '#b3dad6', '#4cafc1', '#1a82a7', '#0d628d'],
  /** Where the headland lies on the water. */
  mirrored: '#2b8287',
  ridge: ['#86afa8', '#bfd0b2'],
  slope: ['#a3c074', '#568f6c'],
  tree: '#37745f',
  treeLit: '#82ad60',
  shore: ['#fbe0b6', '#c39c88'],
  wall: '#fffaf0',
  wallTinted: '#fddcb0',
  wallShade: '#a996c2',
  roof: '#e3875a',
  window: '#6f83a5',
  hull: '#3d6c98',
  /** The plants in front of us, against the light. */
  near: ['#2a6d62', '#0c3c4e'],
  nearLit: '#8fb562',
  blossom: '#ee5787',
  blossomLit: '#ffa7b6',
};

const evening: typeof day = {
  sky: ['#b9c2ec', '#dcc7ea', '#ffc9b0', '#ffb070'],
  sun: '#fff6d8',
  glow: '#ffe0a0',
  cloud: ['#ffe8e0'],
  farHills: ['#a99bcb', '#f7b79b'],
  hills: ['#7f7fb8', '#d79fae'],
  sea: ['#ffc290', '#d99fb4', '#7f7fba', '#41569a', '#26386f'],
  mirrored: '#5a5590',
  ridge: ['#6b7fa6', '#b79db0'],
  slope: ['#7f9a83', '#42687a'],
  tree: '#2f5268',
  treeLit: '#7d9a78',
  shore: ['#f7bf9c', '#8a6c8e'],
  wall: '#ffe9d6',
  wallTinted: '#ffcfa4',
  wallShade: '#7a68a6',
  roof: '#cf6f60',
  window: '#ffb84d',
  hull: '#4b4a86',
  near: ['#2c4668', '#141f47'],
  nearLit: '#8a8fa8',
  blossom: '#d94a86',
  blossomLit: '#ff9fb0',
};

/** The colours of the coast by the light of the hour. */
export const coastMoods = { day, evening };
export type CoastMood = keyof typeof coastMoods;
