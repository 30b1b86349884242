/*
 * Draws the banner of a campaign as a picture that needs no other file. The fonts are read once,
 * when the module loads, and go into each banner as data. A call looks up the campaign, picks its
 * words by language and lays landscape, veil and writing over each other in that order.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { html } from '../html';
import { campaigns } from '../world/campaigns';
import { readLanguage } from '../world/languages';
import { drawPlace } from './scenes';
import { picture, rect, type Size } from './svg';

export const BANNER: Size = { width: 1074, height: 348 };

/** A picture can't load anything, so it brings its font along. */
const faces = [
  ['Ubuntu-Regular', 400],
  ['Ubuntu-Bold', 700],
].map(([file, weight]) => {
  const font = readFileSync(join(__dirname, '..', '..', 'public', 'fonts', `${file}.latin.woff2`));
  return `@font-face{font-family:Ubuntu;font-weight:${weight};src:url(data:font/woff2;base64,${font.toString('base64')})}`;
});

/** A landscape with the words of a campaign on it. */
export function drawCampaign(languageCode: string, type: string, size: Size): string | undefined {
  const campaign = campaigns.find((one) => one.type === type);
  if (!campaign) {
    return undefined;
  }
  const { look, ground, words } = campaign;
  const [title, text] = words[readLanguage(languageCode)];
  // The ground colour is solid up to 45% of the width, about x 483 of 1074, and gone at 95%, so
  // the words keep an even ground while the landscape shows on the right.
  const veil = `<linearGradient id="veil" x1="0" x2="1"><stop offset="0.45" stop-color="${ground}"/><stop offset="0.95" stop-color="${ground}" stop-opacity="0"/></linearGradient>`;
  const place = drawPlace(`campaign/${type}`, look.scenery, look.landmark, BANNER);
  const writing = html`<text x="52" y="158" font-size="66" font-weight="700">${title}</text><text x="52" y="226" font-size="38">${text}</text>`;
  return picture(
    `<style>${faces.join('')}</style>${veil}`,
    `${place}${rect(0, 0, BANNER.width, BANNER.height, 'url(#veil)')}<g fill="#fff" font-family="Ubuntu, sans-serif">${writing.text}</g>`,
    size,
    BANNER,
  );
}
