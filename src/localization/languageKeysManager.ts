import { type Language, Languages, languagesWithTexts, targetedLanguages } from './languages';
import { type LanguageTables, readLanguage, type TextTable } from './tables';

type TranslationSource = Readonly<{ language: Language } & LanguageTables>;
type Translations = Readonly<Partial<Record<Language, TextTable>>>;

/**
 * Lays three tables over one another for every displayed language: the English main texts, the language's
 * older texts and its own main texts. A language is merged when it is first read.
 */
export class LanguageKeysManager {
  private readonly translationKeys: Translations;

  constructor(
    private readonly translations: readonly TranslationSource[],
    private readonly targetedLanguages: readonly Language[],
  ) {
    this.translationKeys = this.buildTargetTranslations();
  }

  getTranslations(): Translations {
    return this.translationKeys;
  }

  private buildTargetTranslations(): Translations {
    const result = {};
    for (const source of this.translations.filter(({ language }) =>
      this.targetedLanguages.includes(language),
    )) {
      let merged: TextTable | undefined;
      Object.defineProperty(result, source.language, {
        enumerable: true,
        get: () => {
          merged ??= this.combineBrevanoAndLegacy(source);
          return merged;
        },
      });
    }
    return result;
  }

  private combineBrevanoAndLegacy({ legacyTranslations, brevanoTranslations }: TranslationSource): TextTable {
    const english = this.translations.find(({ language }) => language === Languages.en);
    return { ...english?.brevanoTranslations, ...legacyTranslations, ...brevanoTranslations };
  }
}

/** Its tables are evaluated when they are first asked for. */
const getTranslationSource = (language: Language): TranslationSource => ({
  language,
  get legacyTranslations() {
    return readLanguage(language).legacyTranslations;
  },
  get brevanoTranslations() {
    return readLanguage(language).brevanoTranslations;
  },
});

export const TranslationTables = new LanguageKeysManager(
  languagesWithTexts.map(getTranslationSource),
  targetedLanguages,
).getTranslations();
