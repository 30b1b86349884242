/** The spacing scale, in points. */
export const LayoutDimensions = {
  spacingHalf: 2,
  spacing: 4,
  spacing1Half: 6,
  spacing2x: 8,
  spacing3x: 12,
  spacing4x: 16,
  spacing5x: 20,
  spacing6x: 24,
  spacing7x: 28,
  spacing8x: 32,
  spacing9x: 36,
  spacing10x: 40,
  spacing11x: 44,
  spacing12x: 48,
  spacing13x: 52,
  spacing14x: 56,
  spacing15x: 60,
  spacing16x: 64,
  spacing17x: 68,
  spacing18x: 72,
} as const;

export const LayoutCustomDimensions = {
  smallButtonMinimumWidth: 112,
  smallButtonMinimumHeight: 32,
  largeBoxHeight: 48,
  largeButtonWidth: 308,
  smallDeviceLargeButtonWidth: 288,
  increaseScrollDistance: 150,
} as const;
