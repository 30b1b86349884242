import type { ReactElement } from 'react';
import { LanguageKeysManager } from './languageKeysManager';
import { getDisplayedLanguage } from './languages';
import { getLocalisedValueForCount, getLocalizedWithPlaceHoldersValueFor } from './localize';
import { LocalizedStrings } from './localizedStrings';
import type { TranslationKey } from './translationKey';

test.each([
  ['en-US', 'en'],
  ['en-GB', 'en-GB'],
  ['de-AT', 'de'],
  ['es-ES', 'en'],
  ['pt', 'en'],
  ['zh', 'en'],
])('a device in %s displays %s', (locale, language) => {
  expect(getDisplayedLanguage(locale)).toBe(language);
});

test('an older text beats the English one, a language’s own main text beats both', () => {
  const { fr, es } = new LanguageKeysManager(
    [
      { language: 'en', legacyTranslations: {}, brevanoTranslations: { a: 'en', b: 'en', c: 'en' } },
      {
        language: 'fr',
        legacyTranslations: { b: 'old fr', c: 'old fr' },
        brevanoTranslations: { c: 'fr' },
      },
      { language: 'es', legacyTranslations: {}, brevanoTranslations: { a: 'es' } },
    ],
    ['en', 'fr'],
  ).getTranslations();
  expect(fr).toEqual({ a: 'en', b: 'old fr', c: 'fr' });
  expect(es).toBeUndefined();
});

test('a count chooses its key and fills the text', () => {
  const nights = {
    one: 'mobile_app.search.duration.night',
    many: 'mobile_app.search.duration.nights',
  } as const;
  expect(getLocalisedValueForCount(0, nights)).toBe('');
  expect(getLocalisedValueForCount(1, nights)).toBe('1 night');
  expect(getLocalisedValueForCount(-1, nights)).toBe('-1 night');
  expect(getLocalisedValueForCount(2, nights)).toBe('2 nights');
});

test('the older placeholder takes the first text literally, once', () => {
  const key = 'app.tour_planner.find_accommodation';
  expect(getLocalizedWithPlaceHoldersValueFor(key, ['$& and %@'])).toBe('Find hotels in $& and %@');
  expect(getLocalizedWithPlaceHoldersValueFor(key, [''])).toBe('Find hotels in %@');
  expect(getLocalizedWithPlaceHoldersValueFor('no.such.key' as TranslationKey, ['a'])).toBe('');
});

test('positions are filled in one pass, and an element among the values gives a list of pieces', () => {
  expect(LocalizedStrings.formatString('{1} of {0}, {2}', ['{1}', 2])).toBe('2 of {1}, {2}');
  const date = { type: 'b' } as unknown as ReactElement;
  expect(LocalizedStrings.formatString('until {0}!', [date])).toEqual(['until ', date, '!']);
});
