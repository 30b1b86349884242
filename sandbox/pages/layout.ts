import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Html, html, logo } from '../html';
import type { Site } from './site';

const styles = new Html(`<style>${readFileSync(join(__dirname, 'pageStyles.css'), 'utf8')}</style>`);
const script = new Html(`<script>${readFileSync(join(__dirname, 'pageBehaviour.js'), 'utf8')}</script>`);

/** Fetched ahead of the styles, so that no text moves when its font arrives. */
const fonts = ['Ubuntu-Regular', 'Ubuntu-Bold'].map(
  (name) =>
    html`<link rel="preload" as="font" crossorigin href="/~/www.vantoro.example/fonts/${name}.latin.woff2">`,
);

/** JSON that may stand inside a script element. */
export function toScriptData(value: unknown): Html {
  return new Html(JSON.stringify(value).replace(/</g, '\\u003c'));
}

export type PageCategory = 'flight' | 'hotel' | 'dp' | 'to' | 'account';

/** What a page's data layer says of it: the app's analytics read it. */
export function describeVisit(site: Site, category: PageCategory, section: string) {
  return {
    event: 'visit',
    page: { brand: 'vantoro', category, section, locale: site.locale },
    product: { category },
  };
}

interface PageParts {
  title: string;
  content: Html;
  data: { event: string };
}

const siteHeader = (site: Site) =>
  html`<header class="site-header" data-region="header">${logo}<span data-region="user-menu">${site.account?.profile.name}</span></header>`;

/** A page of the brand's web site. Inside the app it has no header. */
export function layOut(site: Site, { title, content, data }: PageParts): string {
  return html`<!doctype html>
<html lang="${site.language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
${fonts}
${styles}
<script>window.platformData = [${toScriptData(data)}];</script>
</head>
<body>
${site.isInApp ? undefined : siteHeader(site)}
${content}
${script}
</body>
</html>`.text;
}

export const icons = {
  search: new Html(
    '<svg viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" aria-hidden="true"><circle cx="11" cy="11" r="7"/><path d="m20 20-4-4"/></svg>',
  ),
  filter: new Html(
    '<svg viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" aria-hidden="true"><path d="M4 7h10M18 7h2M4 17h2M10 17h10"/><circle cx="16" cy="7" r="2"/><circle cx="8" cy="17" r="2"/></svg>',
  ),
  done: new Html(
    '<svg viewBox="0 0 72 72" aria-hidden="true"><circle cx="36" cy="36" r="36" fill="#eaf5dd"/><path d="m22 37 10 10 19-21" fill="none" stroke="#3f7300" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/></svg>',
  ),
};
