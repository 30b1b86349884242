/*
 * Hands out the text tables of a language from static imports, so readLanguage can answer at once
 * and prepareLanguage has nothing to wait for.
 */
import { type Language, Languages } from './languages';
import { texts as german } from './tables/de/texts';
import { texts as english } from './tables/en/texts';
import { texts as spanish } from './tables/es/texts';
import { texts as french } from './tables/fr/texts';
import { texts as italian } from './tables/it/texts';
import { texts as portuguese } from './tables/pt/texts';

export type TextTable = Readonly<Record<string, string>>;
export type LanguageTables = { legacyTranslations: TextTable; brevanoTranslations: TextTable };

/** On phones every table is in the bundle and is evaluated when it is first read. */
export async function prepareLanguage(_language: Language): Promise<void> {}

export function readLanguage(language: Language): LanguageTables {
  switch (language) {
    case Languages.fr:
      return french;
    case Languages.de:
      return german;
    case Languages.it:
      return italian;
    case Languages.es:
      return spanish;
    case Languages.pt:
      return portuguese;
    // English also serves a language that has no case of its own, so a caller gets tables for
    // whatever language it passes.
    default:
      return english;
  }
}
