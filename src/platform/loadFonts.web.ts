import { FontFamily } from '../ui/tokens/fonts';

const faces = [
  FontFamily.ubuntuRegular,
  FontFamily.ubuntuRegularItalic,
  FontFamily.ubuntuBold,
  FontFamily.openSansRegular,
  FontFamily.openSansBold,
];

const scripts = {
  'latin-ext':
    'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+1E00-1E9F,U+1EF2-1EFF,U+20A0-20AB',
  latin: 'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122,U+2212',
};

function describeFace(family: string): string {
  const files = Object.entries(scripts).map(
    ([script, range]) =>
      `@font-face{font-family:"${family}";src:url(/fonts/${family}.${script}.woff2) format("woff2");font-display:swap;unicode-range:${range}}`,
  );
  return files.join('');
}

/** Names the font files in the page. The browser fetches a file when a text needs it and shows the text meanwhile. */
export async function loadFonts(): Promise<void> {
  const style = document.createElement('style');
  style.id = 'fonts';
  style.textContent = faces.map(describeFace).join('');
  document.head.append(style);
}
