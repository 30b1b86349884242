import { type Language, Languages } from './languages';
import { German } from './tables/de/legacy';
import { GermanMain } from './tables/de/main';
import { English } from './tables/en/legacy';
import { EnglishMain } from './tables/en/main';
import { Spanish } from './tables/es/legacy';
import { SpanishMain } from './tables/es/main';
import { French } from './tables/fr/legacy';
import { FrenchMain } from './tables/fr/main';
import { Italian } from './tables/it/legacy';
import { ItalianMain } from './tables/it/main';
import { Portuguese } from './tables/pt/legacy';
import { PortugueseMain } from './tables/pt/main';

export type TextTable = Readonly<Record<string, string>>;
export type LanguageTables = { legacyTranslations: TextTable; brevanoTranslations: TextTable };

/** On phones every table is in the bundle and is evaluated when it is first read. */
export async function prepareLanguage(_language: Language): Promise<void> {}

export function readLanguage(language: Language): LanguageTables {
  switch (language) {
    case Languages.fr:
      return { legacyTranslations: French, brevanoTranslations: FrenchMain };
    case Languages.de:
      return { legacyTranslations: German, brevanoTranslations: GermanMain };
    case Languages.it:
      return { legacyTranslations: Italian, brevanoTranslations: ItalianMain };
    case Languages.es:
      return { legacyTranslations: Spanish, brevanoTranslations: SpanishMain };
    case Languages.pt:
      return { legacyTranslations: Portuguese, brevanoTranslations: PortugueseMain };
    default:
      return { legacyTranslations: English, brevanoTranslations: EnglishMain };
  }
}
