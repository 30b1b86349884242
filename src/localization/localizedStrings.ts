import type { ReactElement } from 'react';
import { getDeviceLocale } from '../platform/deviceLocale';
import { TranslationTables } from './languageKeysManager';
import { getDisplayedLanguage, type Language } from './languages';

export type PlaceholderValue = string | number;

const INDEX_PLACEHOLDER = /\{(\d+)\}/;

/** The texts of the displayed language, which is chosen once when the app starts. */
class LocalizedStringsTable {
  private readonly deviceLocale = getDeviceLocale();
  private readonly language = getDisplayedLanguage(this.deviceLocale);
  private readonly texts = TranslationTables[this.language] ?? {};

  getString(key: string): string | undefined {
    return Object.hasOwn(this.texts, key) ? this.texts[key] : undefined;
  }

  /** The displayed language, for instance "en-GB". */
  getLanguage(): Language {
    return this.language;
  }

  /** The device's language and region, for instance "de-AT". */
  getInterfaceLanguage(): string {
    return this.deviceLocale;
  }

  /** Fills "{0}", "{1}" ... by position. With an element among the values the result is a list of pieces. */
  formatString(text: string, values: readonly PlaceholderValue[]): string;
  formatString(
    text: string,
    values: readonly (PlaceholderValue | ReactElement)[],
  ): string | (string | ReactElement)[];
  formatString(text: string, values: readonly (PlaceholderValue | ReactElement)[]) {
    // Splitting by a pattern with a group gives text, index, text, index ... text.
    const pieces = text.split(INDEX_PLACEHOLDER).map((piece, position) => {
      if (position % 2 === 0) {
        return piece;
      }
      const value = values[Number(piece)];
      return value === undefined ? `{${piece}}` : typeof value === 'number' ? String(value) : value;
    });
    return pieces.every((piece) => typeof piece === 'string')
      ? pieces.join('')
      : pieces.filter((piece) => piece !== '');
  }
}

export const LocalizedStrings = new LocalizedStringsTable();
