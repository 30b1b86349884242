import { getDisplayedLanguage } from '../../localization/languages';
import { businessProfiles } from './businessProfiles';
import { FeatureFlagKey } from './featureFlags/featureFlagKey';
import {
  _getConfigurationByLanguageAndCountry,
  checkAndReturnBusinessProfileConfigurationIfValid,
} from './getConfigurationByLanguageAndCountry';
import { _makeLanguageAndCountryHelper } from './languageAndCountryHelper';
import { LanguageAndPlatformBusinessProfileRetriever } from './languageAndPlatformBusinessProfileRetriever';

function marketOf(deviceLocale: string, flags: readonly FeatureFlagKey[] = []) {
  const helper = _makeLanguageAndCountryHelper({
    getLanguage: () => getDisplayedLanguage(deviceLocale),
    getInterfaceLanguage: () => deviceLocale,
  });
  const retriever = new LanguageAndPlatformBusinessProfileRetriever(() =>
    _getConfigurationByLanguageAndCountry(
      { getBusinessProfiles: () => businessProfiles },
      helper,
      checkAndReturnBusinessProfileConfigurationIfValid,
      (flag) => flags.includes(flag),
    ),
  );
  return { locale: helper.getLocale(), retriever };
}

test.each([
  ['en-GB', 'en-GB', 'APPVANTOROCOUK', 'GBP'],
  ['en-US', 'en-ZZ', 'APPVANTOROCOM', 'EUR'],
  ['en', 'en-ZZ', 'APPVANTOROCOM', 'EUR'],
  ['de-AT', 'de-ZZ', 'APPVANTORODE', 'EUR'],
  ['fr-FR', 'fr-FR', 'APPVANTOROFR', undefined],
  ['it-IT', 'it-IT', 'APPVANTOROIT', 'EUR'],
  ['ja-JP', 'en-ZZ', 'APPVANTOROCOM', 'EUR'],
])('a device set to %s counts as %s and belongs to %s', (deviceLocale, locale, flightCode, currency) => {
  const market = marketOf(deviceLocale);
  expect(market.locale).toBe(locale);
  expect(market.retriever.getBusinessProfile()).toBe(flightCode);
  expect(market.retriever.getCurrency()).toBe(currency);
});

test('a test market replaces the real one, the international one first', () => {
  const { InternationalTestBp, UkTestBp } = FeatureFlagKey;
  expect(marketOf('de-DE', [UkTestBp]).retriever.getBusinessProfile('hotel')).toBe('APPHOLIDAYSCVTCOUK_TEST');
  expect(marketOf('de-DE', [UkTestBp, InternationalTestBp]).retriever.getLanguageAndCountry()).toEqual({
    language: 'en',
    country: 'ZZ',
    region: 'other',
  });
});
