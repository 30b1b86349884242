import { Color } from '../../tokens/color';

/** The few colours of all illustrations. */
export const Paint = {
  pale: Color.primary100,
  soft: Color.primary48,
  blue: Color.primary400,
  deep: Color.primary600,
  ink: Color.plus_dark,
  white: Color.gray0,
  yellow: Color.flash_sales_primary,
  sand: Color.rating_pleasant,
  orange: Color.flash_sales_primary_dark,
  red: Color.danger400,
  green: Color.success400,
} as const;

/** What the light makes of them, and what isn't of the brand's colours. */
export const Tint = {
  ground: ['#eff6fd', '#cde2f5'],
  blue: ['#2b86dc', Paint.blue, Paint.deep],
  /** On white things. */
  shadow: '#dce9f6',
  cloud: [Paint.white, '#c5dff6'],
  /** Where the page behind it is white. */
  paleCloud: ['#d9eafa', '#a9cff0'],
  sunlight: '#ffedc4',
  skin: '#f6cba8',
  skinShade: '#e2a884',
  leaf: '#1f8a5f',
  leafLit: '#6cc07a',
  wood: '#b07a52',
} as const;
