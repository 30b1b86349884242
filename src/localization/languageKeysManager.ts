import { type Language, Languages, languagesWithTexts, targetedLanguages } from './languages';
import { type LanguageTables, readLanguage, type TextTable } from './tables';

type TranslationSource = { language: Language; read: () => LanguageTables };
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

  private combineBrevanoAndLegacy(source: TranslationSource): TextTable {
    const english = this.translations.find(({ language }) => language === Languages.en);
    const own = source.read();
    return { ...english?.read().brevanoTranslations, ...own.legacyTranslations, ...own.brevanoTranslations };
  }
}

export const TranslationTables = new LanguageKeysManager(
  languagesWithTexts.map((language) => ({ language, read: () => readLanguage(language) })),
  targetedLanguages,
).getTranslations();
