import { type Html, html } from '../html';
import { infoTexts } from './infoTexts';
import { describeVisit, layOut } from './layout';
import type { Site } from './site';

function infoPage(site: Site, title: string, sections: readonly (readonly [string, string])[]): string {
  const cards: Html[] = sections.map(
    ([heading, text]) => html`<section class="card pad stack"><h2>${heading}</h2><p>${text}</p></section>`,
  );
  const content = html`<main><h1>${title}</h1>${cards}</main>`;
  return layOut(site, { title, content, data: describeVisit(site, 'account', 'help') });
}

/** Answers for a kind of booking, or for all of them. */
export function helpPage(site: Site, product = ''): string {
  const { help, flights, hotels, everything } = infoTexts[site.language];
  const isAbout = (name: string) => product === '' || product === 'all' || product.includes(name);
  const answers = [...(isAbout('flight') ? flights : []), ...(isAbout('hotel') ? hotels : []), ...everything];
  return infoPage(site, help, answers);
}

export function termsPage(site: Site): string {
  const { terms, conditions } = infoTexts[site.language];
  return infoPage(site, terms, conditions);
}
