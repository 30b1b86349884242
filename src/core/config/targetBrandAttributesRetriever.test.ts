import type { Language } from '../../localization/languages';
import { BetaFeatureKey } from '../services/betaFeatures/betaFeature';
import { JSONConfigDeviceLanguageExtractor } from './jsonConfigDeviceLanguageExtractor';
import { TargetBrandAttributesRetriever } from './targetBrandAttributesRetriever';

const extractorFor = (language: Language) =>
  new JSONConfigDeviceLanguageExtractor({ getCurrentDisplayedLanguageKey: () => language });

test.each<[string, Language, unknown, boolean, unknown]>([
  ['its own entry', 'fr', { en: 'a', fr: 'b' }, true, 'b'],
  ['the first entry without one of its own', 'de', { en: 'a', fr: 'b' }, true, 'a'],
  ['the first entry for an empty one', 'fr', { en: 'a', fr: '' }, true, 'a'],
  ['the first entry for one that is off', 'fr', { en: true, fr: false }, true, true],
  ['nothing without the fallback', 'de', { en: 'a' }, false, undefined],
  ['an empty list of its own', 'fr', { en: ['a'], fr: [] }, true, []],
  ['the first entry even when it is empty', 'fr', { en: '' }, true, ''],
  ['nothing of an empty value', 'fr', {}, true, undefined],
  ['nothing of a text', 'fr', 'fr', true, undefined],
])('a language gets %s', (_name, language, config, isFirstEntryFallback, expected) => {
  const extractor = extractorFor(language);
  expect(extractor.getTypedConfigBasedOnDeviceLanguage(config, isFirstEntryFallback)).toEqual(expected);
  expect(extractor.getConfigBasedOnDeviceLanguage(JSON.stringify(config), isFirstEntryFallback)).toEqual(
    expected,
  );
});

test('an absent value and malformed text fail', () => {
  expect(() => extractorFor('en').getTypedConfigBasedOnDeviceLanguage(undefined)).toThrow();
  expect(() => extractorFor('en').getConfigBasedOnDeviceLanguage('{')).toThrow(SyntaxError);
});

test('attributes follow the displayed language', () => {
  const attributesFor = (language: Language) =>
    new TargetBrandAttributesRetriever(() => false, extractorFor(language));
  expect(attributesFor('en-GB').getBrandForAnalytics()).toBe('vantoro');
  expect(attributesFor('en-GB').getSecureBaseUrl()).toBe('https://secure.vantoro.example');
  expect(attributesFor('it').getBrandForAnalytics()).toBe('pellimar');
});

test('the QA switch changes the cart pages at once', () => {
  let isQa = false;
  const retriever = new TargetBrandAttributesRetriever(
    (key) => key === BetaFeatureKey.QaEnv && isQa,
    extractorFor('en'),
  );
  expect(retriever.getFlightCartWebViewBaseUrl()).toContain('"https://secure.vantoro.example"');
  isQa = true;
  expect(retriever.getFlightCartWebViewBaseUrl()).toContain('"https://qa-secure.vantoro.example"');
});
