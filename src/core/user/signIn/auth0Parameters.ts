import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { Auth0Scope, type Auth0Screen, Auth0TouchPoint } from './auth0Vocabulary';

/** What the identity provider learns of the app and the traveller's market. */
export function getCommonAuthorizationParams() {
  const brandAttributes = diContainer.get(ServiceKeys.TargetBrandAttributesRetriever);
  const market = diContainer.get(ServiceKeys.LanguageAndCountryHelper);
  return {
    brand: brandAttributes.getBrand(),
    businessProfile: diContainer.get(ServiceKeys.BusinessProfileRetriever).getBusinessProfile(),
    locale: market.getLanguage(),
    audience: brandAttributes.getAudience(),
    scope: [Auth0Scope.Profile, Auth0Scope.Email, Auth0Scope.OfflineAccess].join(' '),
    touchPoint: Auth0TouchPoint.App,
    country: market.getCountry(),
  };
}

export function getAuth0AuthorizeAdditionalParameters(screenHint: Auth0Screen) {
  const common = diContainer.get(ServiceKeys.GetCommonAuthorizationParams)();
  const { businessProfile, touchPoint } = common;
  return {
    additionalParameters: {
      screen_hint: screenHint,
      audience: common.audience,
      prompt: 'login',
      'ext-brand': common.brand,
      'ext-business_profile_id': businessProfile,
      'ext-country': common.country,
      scope: common.scope,
      ui_locales: common.locale,
      acr_values: JSON.stringify({ businessProfileId: businessProfile, touchPoint }),
    },
  };
}

export function getAuth0RefreshAdditionalParameters() {
  const common = diContainer.get(ServiceKeys.GetCommonAuthorizationParams)();
  return {
    additionalParameters: {
      audience: common.audience,
      prompt: 'login',
      'ext-brand': common.brand,
      'ext-business_profile_id': common.businessProfile,
      scope: common.scope,
      ui_locales: common.locale,
      touchPoint: common.touchPoint,
    },
  };
}
