import { LocalizedTranslationRepository } from '../../localization/localizedTranslationRepository';

type DisplayedLanguage = Pick<LocalizedTranslationRepository, 'getCurrentDisplayedLanguageKey'>;

/** Picks the displayed language's entry of a value that holds one entry per language. */
export class JSONConfigDeviceLanguageExtractor {
  constructor(private readonly translationRepository: DisplayedLanguage) {}

  /**
   * A language without an entry, or with one that is false, 0 or empty text, gets the first entry.
   * Fails on an absent value.
   */
  getTypedConfigBasedOnDeviceLanguage<T>(
    config: Readonly<Record<string, T>>,
    isFirstEntryFallback?: boolean,
  ): T | undefined;
  getTypedConfigBasedOnDeviceLanguage(config: unknown, isFirstEntryFallback?: boolean): unknown;
  getTypedConfigBasedOnDeviceLanguage(config: unknown, isFirstEntryFallback = true): unknown {
    if (config === undefined || config === null) {
      throw new Error('No configuration by language');
    }
    const entries = typeof config === 'object' ? Object.entries(config) : [];
    const language = this.translationRepository.getCurrentDisplayedLanguageKey();
    const entry = entries.find(([key]) => key === language)?.[1];
    if (entry) {
      return entry;
    }
    return isFirstEntryFallback ? entries[0]?.[1] : undefined;
  }

  getConfigBasedOnDeviceLanguage(json: string, isFirstEntryFallback = true): unknown {
    const config: unknown = JSON.parse(json);
    return this.getTypedConfigBasedOnDeviceLanguage(config, isFirstEntryFallback);
  }
}

export type LanguageEntryReader = Pick<
  JSONConfigDeviceLanguageExtractor,
  'getTypedConfigBasedOnDeviceLanguage'
>;

export const jsonConfigDeviceLanguageExtractor = new JSONConfigDeviceLanguageExtractor(
  new LocalizedTranslationRepository(),
);
