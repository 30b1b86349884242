import { Color } from '../../tokens/color';

/** The few colours of all illustrations. */
export const Paint = {
  ground: Color.plus_member_background,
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
  leaf: Color.success600,
  sea: Color.sel_vane_primary,
} as const;
