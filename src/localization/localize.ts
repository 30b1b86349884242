import type { ReactElement } from 'react';
import { LocalizedStrings, type PlaceholderValue } from './localizedStrings';
import type { TranslationKey } from './translationKey';

const LEGACY_PLACEHOLDER = '%@';

/** The text of a key in the displayed language, as stored. */
export function getLocalizedValueFor(key: TranslationKey): string;
/** A key that comes from outside or is put together at run time may have no text. */
export function getLocalizedValueFor<K extends string>(
  key: K & (string extends K ? unknown : never),
): string | undefined;
export function getLocalizedValueFor(key: string): string | undefined {
  return LocalizedStrings.getString(key);
}

export function getLocalizedReplacingPlaceholderValueFor(key: TranslationKey, value: string): string {
  // A function as replacement: in a text "$&" and its like have a meaning.
  return (getLocalizedValueFor(key) ?? '').replace(LEGACY_PLACEHOLDER, () => value);
}

export function getLocalizedWithPlaceHoldersValueFor(
  key: TranslationKey,
  values: readonly PlaceholderValue[],
): string;
export function getLocalizedWithPlaceHoldersValueFor(
  key: TranslationKey,
  values: readonly (PlaceholderValue | ReactElement)[],
): string | (string | ReactElement)[];
export function getLocalizedWithPlaceHoldersValueFor(
  key: TranslationKey,
  values: readonly (PlaceholderValue | ReactElement)[],
) {
  const text = getLocalizedValueFor(key) ?? '';
  const [first] = values;
  if (checkIfContainsLegacyPlaceholder(text) && typeof first === 'string' && first !== '') {
    return getLocalizedReplacingPlaceholderValueFor(key, first);
  }
  return LocalizedStrings.formatString(text, values);
}

const checkIfContainsLegacyPlaceholder = (text: string) => text.includes(LEGACY_PLACEHOLDER);

type PluralKeys = { zero?: TranslationKey; one?: TranslationKey; many: TranslationKey };

/** The text for a count, which fills "{0}"; the extra values fill "{1}" and so on. */
export function getLocalisedValueForCount(
  count: number,
  { zero = 'empty', one = 'empty', many }: PluralKeys,
  extraValues: readonly PlaceholderValue[] = [],
): string {
  const key = count === 0 ? zero : Math.abs(count) === 1 ? one : many;
  return getLocalizedWithPlaceHoldersValueFor(key, [String(count), ...extraValues]);
}
