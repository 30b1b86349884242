import { Platform, type TextStyle } from 'react-native';

/** The names under which the font files are registered. */
export const FontFamily = {
  iconStroke: 'vt_font_stroke',
  iconFilled: 'vt_font_filled',
  openSansRegular: 'OpenSans-Regular',
  openSansBold: 'OpenSans-Bold',
  ubuntuRegular: 'Ubuntu-Regular',
  ubuntuRegularItalic: 'Ubuntu-Italic',
  ubuntuBold: 'Ubuntu-Bold',
} as const;
export type FontFamily = (typeof FontFamily)[keyof typeof FontFamily];

export const FontAlignment = { left: 'left', center: 'center', right: 'right' } as const;
export type FontAlignment = (typeof FontAlignment)[keyof typeof FontAlignment];

export enum FontType {
  extraExtraExtraSmall = 0,
  extraExtraSmall = 1,
  extraSmall = 2,
  small = 3,
  normal = 4,
  large = 5,
  extraLarge = 6,
  extraExtraLarge = 7,
  extraExtraExtraLarge = 8,
  display = 9,
  title1 = 10,
  title2 = 11,
  title3 = 12,
  title4 = 13,
  title5 = 14,
  body1 = 15,
  body2 = 16,
  body3 = 17,
  caption = 18,
  caption3 = 19,
}

const fontSizes: Record<FontType, number> = {
  [FontType.extraExtraExtraSmall]: 10,
  [FontType.extraExtraSmall]: 11,
  [FontType.extraSmall]: 12,
  [FontType.small]: 14,
  [FontType.normal]: 16,
  [FontType.large]: 18,
  [FontType.extraLarge]: 20,
  [FontType.extraExtraLarge]: 24,
  [FontType.extraExtraExtraLarge]: 36,
  [FontType.display]: 34,
  [FontType.title1]: 24,
  [FontType.title2]: 18,
  [FontType.title3]: 16,
  [FontType.title4]: 14,
  [FontType.title5]: 12,
  [FontType.body1]: 16,
  [FontType.body2]: 14,
  [FontType.body3]: 12,
  [FontType.caption]: 10,
  [FontType.caption3]: 8,
};

const lineHeights: Record<FontType, number> = {
  [FontType.extraExtraExtraSmall]: 10 * 1.4,
  [FontType.extraExtraSmall]: 11 * 1.4,
  [FontType.extraSmall]: 12 * 1.4,
  [FontType.small]: 14 * 1.4,
  [FontType.normal]: 16 * 1.4,
  [FontType.large]: 18 * 1.4,
  [FontType.extraLarge]: 20 * 1.4,
  [FontType.extraExtraLarge]: 24 * 1.4,
  [FontType.extraExtraExtraLarge]: 36 * 1.4,
  [FontType.display]: 40,
  [FontType.title1]: 36,
  [FontType.title2]: 28,
  [FontType.title3]: 24,
  [FontType.title4]: 20,
  [FontType.title5]: 16,
  [FontType.body1]: 24,
  [FontType.body2]: 20,
  [FontType.body3]: 16,
  [FontType.caption]: 16,
  [FontType.caption3]: 12,
};

export function getLineHeight(type: FontType): number {
  return lineHeights[type];
}

/** Browsers show a text before its font has arrived, and in a font with serifs unless told otherwise. */
function withFallback(fontFamily: FontFamily): string {
  return Platform.OS === 'web' ? `${fontFamily}, System` : fontFamily;
}

/** A centred text leaves no single word on its last line. */
const centred = Platform.OS === 'web' ? ({ textWrapStyle: 'pretty' } as TextStyle) : undefined;

export function generateFontStyleWith(
  fontFamily: FontFamily,
  type: FontType,
  textAlign: FontAlignment,
  color: string,
  hasLineHeight = true,
): TextStyle {
  const height = lineHeights[type];
  return {
    color,
    fontSize: fontSizes[type],
    fontFamily: withFallback(fontFamily),
    textAlign,
    ...(textAlign === FontAlignment.center && centred),
    ...(hasLineHeight ? { lineHeight: height } : { minHeight: height }),
  };
}
