import '../../config/registration';
import '../../services/betaFeatures/registration';
import '../../services/registration';
import '../registration';
import { BetaFeatureKey } from '../../services/betaFeatures/betaFeature';
import { betaFeaturesStore } from '../../services/betaFeatures/betaFeaturesStore';
import { getAuth0AuthorizeAdditionalParameters } from './auth0Parameters';
import { Auth0Service } from './auth0Service';

const turn = (switched: BetaFeatureKey, enabled: boolean) =>
  betaFeaturesStore.setState(({ betaFeatures }) => ({
    betaFeatures: betaFeatures.map((feature) =>
      feature.key === switched ? { ...feature, enabled } : feature,
    ),
  }));

test('only the QA switch changes the tenant', () => {
  const first = Auth0Service.getInstance();
  turn(BetaFeatureKey.ChatV2, true);
  expect(Auth0Service.getInstance()).toBe(first);
  turn(BetaFeatureKey.QaEnv, true);
  const second = Auth0Service.getInstance();
  turn(BetaFeatureKey.QaEnv, false);
  expect(new Set([first, second, Auth0Service.getInstance()]).size).toBe(3);
});

test('the sign-up page learns the brand and the market', () => {
  expect(getAuth0AuthorizeAdditionalParameters('signup').additionalParameters).toMatchObject({
    screen_hint: 'signup',
    prompt: 'login',
    'ext-brand': 'vantoro',
    'ext-country': 'ZZ',
    scope: 'profile email offline_access',
    ui_locales: 'en',
    acr_values: expect.stringMatching(/^\{"businessProfileId":"\w+","touchPoint":"app"\}$/),
  });
});
