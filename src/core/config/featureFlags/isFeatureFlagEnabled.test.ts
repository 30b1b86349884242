import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { BetaFeatureKey } from '../../services/betaFeatures/betaFeature';
import { JSONConfigDeviceLanguageExtractor } from '../jsonConfigDeviceLanguageExtractor';
import { FeatureFlagKey } from './featureFlagKey';
import { _getBooleanRemoteFeatureFlag } from './getBooleanRemoteFeatureFlag';
import { _getLocaleConfigurationRemoteFeatureFlag } from './getLocaleConfigurationRemoteFeatureFlag';
import { isFeatureFlagEnabled } from './isFeatureFlagEnabled';

const recordError = jest.fn();
diContainer.register(ServiceKeys.ErrorMonitoring, () => ({ recordError, recordErrorByName: jest.fn() }));

function given(betaFeatures: readonly BetaFeatureKey[], remote: Record<string, unknown>, language = 'en') {
  const languageExtractor = new JSONConfigDeviceLanguageExtractor({
    getCurrentDisplayedLanguageKey: () => language as 'en',
  });
  const configuration = {
    getConfigurationAsBoolean: (key: string) => remote[key] === true,
    getConfigurationAsJson: (key: string) => JSON.parse(String(remote[key])),
  };
  diContainer.register(ServiceKeys.GetValueForBetaFeatureKey, () => (key) => betaFeatures.includes(key));
  diContainer.register(
    ServiceKeys.GetBooleanRemoteFeatureFlag,
    () => (key) => _getBooleanRemoteFeatureFlag(configuration, key),
  );
  diContainer.register(
    ServiceKeys.GetLocaleConfigurationRemoteFeatureFlag,
    () => (key) => _getLocaleConfigurationRemoteFeatureFlag(configuration, languageExtractor, key),
  );
}

test.each<[string, FeatureFlagKey, BetaFeatureKey[], Record<string, unknown>, boolean]>([
  ['off without any source on', FeatureFlagKey.ConsentHub, [], {}, false],
  ['on by its switch', FeatureFlagKey.ConsentHub, [BetaFeatureKey.ConsentHub], {}, true],
  ['on by its remote value', FeatureFlagKey.ConsentHub, [], { consent_hub_enabled: true }, true],
  [
    'never on remotely without a remote key',
    FeatureFlagKey.FlightWebViewCheckout,
    [],
    { undefined: true },
    false,
  ],
])('a flag is %s', (_name, flag, betaFeatures, remote, expected) => {
  given(betaFeatures, remote);
  expect(isFeatureFlagEnabled(flag)).toBe(expected);
});

test.each([
  ['{"en":true,"fr":false}', 'fr', true],
  ['{"fr":true,"en":false}', 'de', true],
  ['{"en":false,"fr":true}', 'de', false],
  ['{}', 'en', false],
  ['5', 'en', false],
])('the flag with one value per language reads %s in "%s" as %s', (text, language, expected) => {
  given([], { show_corvanta_deals: text }, language);
  expect(isFeatureFlagEnabled(FeatureFlagKey.CorVantaDeals)).toBe(expected);
});

test('an unreadable remote value turns the flag off and is recorded', () => {
  given([BetaFeatureKey.CorVantaDeals], { show_corvanta_deals: 'no json' });
  expect(isFeatureFlagEnabled(FeatureFlagKey.CorVantaDeals)).toBe(false);
  expect(recordError).toHaveBeenCalledTimes(1);
  expect(recordError).toHaveBeenCalledWith(
    expect.any(SyntaxError),
    'isFeatureFlagEnabled',
    expect.anything(),
  );
});
