import type { Theme } from '@react-navigation/native';
import { Color } from '../../tokens/color';
import { FontFamily } from '../../tokens/fonts';

const regular = { fontFamily: FontFamily.ubuntuRegular, fontWeight: 'normal' } as const;
const bold = { fontFamily: FontFamily.ubuntuBold, fontWeight: 'normal' } as const;

/** What the navigation library draws by itself: screens behind their content, lines under headers, tab labels. */
export const navigationTheme: Theme = {
  dark: false,
  colors: {
    primary: Color.primary400,
    background: Color.gray0,
    card: Color.gray0,
    text: Color.gray800,
    border: Color.transparent,
    notification: Color.danger400,
  },
  fonts: { regular, medium: regular, bold, heavy: bold },
};
