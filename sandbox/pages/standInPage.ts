import { capitalize } from '../../src/core/capitalize';
import { html, logo, page } from '../html';

/** Stands in for a page of the company's sites that isn't built here. */
export function standInPage(host: string, path: string): string {
  const title = path
    .replace(/[?#].*/, '')
    .split('/')
    .filter(Boolean)
    .slice(-1)
    .map((name) => name.replace(/[-_]+/g, ' '))
    .map(capitalize)
    .join('');
  return page(
    title || 'Vantoro',
    html`<main style="max-width:560px;margin:0 auto;padding:20px 16px;display:grid;gap:16px">${logo}
<section class="card"><h1>${title || 'Welcome'}</h1>
<p class="soft">This page of ${host} lives outside the app.</p>
<code class="small" style="overflow-wrap:anywhere">${path}</code></section></main>`,
  );
}
