import { type Language, Languages } from './languages';
import type { LanguageTables } from './tables';
import { English } from './tables/en/legacy';
import { EnglishMain } from './tables/en/main';

const english: LanguageTables = { legacyTranslations: English, brevanoTranslations: EnglishMain };
const prepared = new Map<Language, LanguageTables>();

async function load(language: Language): Promise<LanguageTables> {
  switch (language) {
    case Languages.fr: {
      const [legacy, main] = await Promise.all([import('./tables/fr/legacy'), import('./tables/fr/main')]);
      return { legacyTranslations: legacy.French, brevanoTranslations: main.FrenchMain };
    }
    case Languages.de: {
      const [legacy, main] = await Promise.all([import('./tables/de/legacy'), import('./tables/de/main')]);
      return { legacyTranslations: legacy.German, brevanoTranslations: main.GermanMain };
    }
    case Languages.it: {
      const [legacy, main] = await Promise.all([import('./tables/it/legacy'), import('./tables/it/main')]);
      return { legacyTranslations: legacy.Italian, brevanoTranslations: main.ItalianMain };
    }
    default:
      return english;
  }
}

/** The browser fetches only the texts that it shows. Await this before the first text is read. */
export async function prepareLanguage(language: Language): Promise<void> {
  prepared.set(language, await load(language));
}

export function readLanguage(language: Language): LanguageTables {
  return prepared.get(language) ?? english;
}
