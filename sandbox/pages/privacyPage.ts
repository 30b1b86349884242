import { consent as de } from '../../src/localization/tables/de/main/consent';
import { consent as en } from '../../src/localization/tables/en/main/consent';
import { consent as es } from '../../src/localization/tables/es/main/consent';
import { consent as fr } from '../../src/localization/tables/fr/main/consent';
import { consent as it } from '../../src/localization/tables/it/main/consent';
import { consent as pt } from '../../src/localization/tables/pt/main/consent';
import { html } from '../html';
import { describeVisit, layOut } from './layout';
import type { Site } from './site';

const texts = { de, en, es, fr, it, pt };
const purposes = ['technical', 'measurement', 'personalization', 'non_eu'] as const;

/** What the brand uses cookies for, in the words of the app's own settings. */
export function privacyPage(site: Site): string {
  const text = texts[site.language];
  const title = text['mobile_app.consent.onboarding.description_link'];
  const sections = purposes.map((purpose) => {
    const paragraphs = text[`mobile_app.consent.management.${purpose}_description`].split('\n\n');
    return html`<section class="card pad stack"><h2>${text[`mobile_app.consent.management.${purpose}_title`]}</h2>${paragraphs.map((paragraph) => html`<p>${paragraph}</p>`)}</section>`;
  });
  const content = html`<main><h1>${title}</h1>${sections}</main>`;
  return layOut(site, { title, content, data: describeVisit(site, 'account', 'privacy') });
}
