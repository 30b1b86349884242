/*
 * Builds a flag on a sheet of 640 by 480 from the first of three sources that has one: a file of
 * the flag-icons package, the shapes kept here, or a grey field with the letters. The first two
 * answer undefined for a country they lack, which is what lets them be chained with `??`. The
 * stripe and cross tables hold only colours, and `byHand` spreads them over the sheet.
 */
import { readFileSync } from 'node:fs';
import { circle, group, path, picture, rect, type Size, stroke } from './svg';

const SHEET = { width: 640, height: 480 };

/** The flag of a country, by its two letters in either case. */
export function drawFlag(code: string, size: Size): string {
  // Anything but two ASCII letters is dropped before the code becomes part of a file path, and
  // lower case matches the keys of the tables.
  const country = /^[a-z]{2}$/i.test(code) ? code.toLowerCase() : '';
  return picture('', fromPackage(country) ?? byHand(country) ?? plain(country), size, SHEET);
}

function plain(country: string): string {
  const letters = `<text x="320" y="240" fill="#5d6b7e" font-family="sans-serif" font-size="180" font-weight="700" text-anchor="middle" dominant-baseline="central">${country.toUpperCase()}</text>`;
  return rect(0, 0, 640, 480, '#dfe5ec') + letters;
}

/**
 * A package that isn't installed, a country without a file and a failed read all end in undefined,
 * so the next source gets its turn.
 */
function fromPackage(country: string): string | undefined {
  try {
    const file = require.resolve(`flag-icons/flags/4x3/${country}.svg`);
    // Without its own root element the drawing can't name the older namespace of its references.
    return readFileSync(file, 'utf8')
      .replace(/^<svg[^>]*>|<\/svg>\s*$/g, '')
      .replaceAll('xlink:href', 'href');
  } catch {
    return undefined;
  }
}

/** Stripes from top to bottom. */
const horizontal: Record<string, readonly string[]> = {
  at: ['#ed2939', '#ffffff', '#ed2939'],
  bg: ['#ffffff', '#00966e', '#d62612'],
  de: ['#000000', '#dd0000', '#ffce00'],
  ee: ['#0072ce', '#000000', '#ffffff'],
  es: ['#c60b1e', '#ffc400', '#ffc400', '#c60b1e'],
  hu: ['#cd2a3e', '#ffffff', '#436f4d'],
  id: ['#ff0000', '#ffffff'],
  lt: ['#fdb913', '#006a44', '#c1272d'],
  lu: ['#ed2939', '#ffffff', '#00a1de'],
  lv: ['#9e3039', '#9e3039', '#ffffff', '#9e3039', '#9e3039'],
  mc: ['#ce1126', '#ffffff'],
  nl: ['#ae1c28', '#ffffff', '#21468b'],
  pl: ['#ffffff', '#dc143c'],
  ua: ['#0057b7', '#ffd700'],
};

/** Stripes from left to right. */
const vertical: Record<string, readonly string[]> = {
  be: ['#000000', '#fdda24', '#ef3340'],
  fr: ['#002654', '#ffffff', '#ce1126'],
  ie: ['#169b62', '#ffffff', '#ff883e'],
  it: ['#009246', '#ffffff', '#ce2b37'],
  pt: ['#006600', '#006600', '#ff0000', '#ff0000', '#ff0000'],
  ro: ['#002b7f', '#fcd116', '#ce1126'],
};

/** Ground, cross, and the narrower cross on it. */
const crosses: Record<string, readonly [string, string, string]> = {
  dk: ['#c8102e', '#ffffff', '#ffffff'],
  fi: ['#ffffff', '#003580', '#003580'],
  is: ['#02529c', '#ffffff', '#dc1e35'],
  no: ['#ba0c2f', '#ffffff', '#00205b'],
  se: ['#006aa7', '#fecc02', '#fecc02'],
};

/**
 * Drawn around 0,0, so a translation alone puts it in place.
 */
const star = 'M0 -20 L5.9 -6.2 19 -6.2 8.7 2.4 12 17 0 8.6 -12 17 -8.7 2.4 -19 -6.2 -5.9 -6.2 Z';
const antilleanStars = [
  [250, 222],
  [390, 222],
  [320, 212],
  [285, 268],
  [355, 268],
].map(([x, y]) => group(`translate(${x} ${y})`, path(star, '#ffffff')));

/**
 * Later shapes cover earlier ones. In `gb` the narrower red lies on the white and leaves a border
 * of 32 on either side, (96 - 32) / 2 on the diagonals.
 */
const others: Record<string, string> = {
  an:
    rect(0, 0, 640, 480, '#ffffff') +
    rect(256, 0, 128, 480, '#dc171d') +
    rect(0, 160, 640, 160, '#012a87') +
    antilleanStars.join(''),
  ch:
    rect(0, 0, 640, 480, '#da291c') +
    rect(270, 90, 100, 300, '#ffffff') +
    rect(170, 190, 300, 100, '#ffffff'),
  gb:
    rect(0, 0, 640, 480, '#012169') +
    stroke('M0 0 L640 480 M640 0 L0 480', '#ffffff', 96) +
    stroke('M0 0 L640 480 M640 0 L0 480', '#c8102e', 32) +
    path('M240 0 H400 V160 H640 V320 H400 V480 H240 V320 H0 V160 H240 Z', '#ffffff') +
    path('M272 0 H368 V192 H640 V288 H368 V480 H272 V288 H0 V192 H272 Z', '#c8102e'),
  jp: rect(0, 0, 640, 480, '#ffffff') + circle(320, 240, 144, '#bc002d'),
};

function byHand(country: string): string | undefined {
  // Stripes are equally high, so a higher one is its colour repeated: `es` has four of 120, and
  // its two yellow ones make a band of 240.
  const rows = horizontal[country];
  if (rows) {
    const height = 480 / rows.length;
    return rows.map((colour, index) => rect(0, index * height, 640, height, colour)).join('');
  }
  const columns = vertical[country];
  if (columns) {
    const width = 640 / columns.length;
    return columns.map((colour, index) => rect(index * width, 0, width, 480, colour)).join('');
  }
  if (crosses[country]) {
    // The wide stroke shows 28 on either side of the narrow one, (110 - 54) / 2. A cross of one
    // colour names it twice.
    const [ground, wide, narrow] = crosses[country];
    const cross = 'M230 0 V480 M0 240 H640';
    return rect(0, 0, 640, 480, ground) + stroke(cross, wide, 110) + stroke(cross, narrow, 54);
  }
  return others[country];
}
