import { type Language, Languages } from './languages';
import type { LanguageTables } from './tables';
import { texts as english } from './tables/en/texts';

const prepared = new Map<Language, LanguageTables>();

async function load(language: Language): Promise<LanguageTables> {
  switch (language) {
    case Languages.fr:
      return (await import('./tables/fr/texts')).texts;
    case Languages.de:
      return (await import('./tables/de/texts')).texts;
    case Languages.it:
      return (await import('./tables/it/texts')).texts;
    default:
      return english;
  }
}

/**
 * The browser fetches only the texts that it shows. Await this before the first text is read. When they can't be had,
 * the app starts in English instead of not at all.
 */
export async function prepareLanguage(language: Language): Promise<void> {
  prepared.set(language, await load(language).catch(() => english));
}

export function readLanguage(language: Language): LanguageTables {
  return prepared.get(language) ?? english;
}
