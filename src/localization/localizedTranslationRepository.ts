/*
 * Answers text and language lookups by delegating to the shared LocalizedStrings table, whose
 * language is fixed when it is created.
 */
import type { Language } from './languages';
import { LocalizedStrings } from './localizedStrings';

export class LocalizedTranslationRepository {
  private readonly localizedStrings = LocalizedStrings;

  /**
   * A key without a text stays in the result with the value undefined.
   */
  getLocalized<K extends string>(keys: readonly K[]): Record<K, string | undefined> {
    const entries = keys.map((key) => [key, this.localizedStrings.getString(key)]);
    return Object.fromEntries(entries) as Record<K, string | undefined>;
  }

  /** "en", "en-GB", "fr", "de" or "it". */
  getCurrentDisplayedLanguageKey(): Language {
    return this.localizedStrings.getLanguage();
  }

  /** Two letters: "en" also for British English. */
  getCurrentDisplayedLanguageCode(): string {
    return this.localizedStrings.getLanguage().slice(0, 2).toLowerCase();
  }

  getCurrentDeviceLocale(): string {
    return this.localizedStrings.getInterfaceLanguage();
  }

  getCurrentDeviceCountryCode(): string {
    // Counts on a two-letter language directly before the region: "de-AT" gives "AT", while a bare
    // "de" gives an empty string.
    return this.localizedStrings.getInterfaceLanguage().slice(3, 5).toUpperCase();
  }
}

export const localizedTranslationRepository = new LocalizedTranslationRepository();
