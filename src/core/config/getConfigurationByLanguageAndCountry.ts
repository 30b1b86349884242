import { atomicAction } from '../di/atomicAction';
import { withDependencies } from '../di/container';
import { ServiceKeys } from '../di/serviceKeys';
import { FeatureFlagKey } from './featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from './featureFlags/featureFlags';
import type { LanguageAndCountryHelper } from './languageAndCountryHelper';
import {
  AppCountry,
  AppLanguage,
  AppRegion,
  type BusinessProfileConfiguration,
  Currency,
} from './marketVocabulary';
import type { TargetBrandAttributesRetriever } from './targetBrandAttributesRetriever';

export const InternationalBpTestConfiguration: BusinessProfileConfiguration = {
  language: AppLanguage.English,
  country: AppCountry.WorldWide,
  region: AppRegion.Other,
  currency: Currency.EUR,
  hotel: 'APPHOLIDAYSCVTIECOM_TEST',
  dp: 'APPHOLIDAYSCVTIECOM_TEST',
  flight: 'APPCORVANTAIECOM_TEST',
};

export const UnitedKingdomBpTestConfiguration: BusinessProfileConfiguration = {
  language: AppLanguage.English,
  country: AppCountry.UnitedKingdom,
  region: AppRegion.UnitedKingdom,
  currency: Currency.GBP,
  hotel: 'APPHOLIDAYSCVTCOUK_TEST',
  dp: 'APPHOLIDAYSCVTCOUK_TEST',
  flight: 'APPCORVANTACOUK_TEST',
};

type FindBusinessProfileConfiguration = (
  configurations: readonly BusinessProfileConfiguration[],
  language: string,
  country?: string,
) => BusinessProfileConfiguration | undefined;

export const checkAndReturnBusinessProfileConfigurationIfValid: FindBusinessProfileConfiguration =
  atomicAction(function checkAndReturnBusinessProfileConfigurationIfValid(
    configurations: readonly BusinessProfileConfiguration[],
    language: string,
    country?: string,
  ) {
    return configurations.find(
      (configuration) =>
        configuration.language === language && (!country || configuration.country === country),
    );
  });

export const _getConfigurationByLanguageAndCountry = function getConfigurationByLanguageAndCountry(
  brandAttributes: Pick<TargetBrandAttributesRetriever, 'getBusinessProfiles'>,
  { getLanguage, getCountry }: Pick<LanguageAndCountryHelper, 'getLanguage' | 'getCountry'>,
  findConfiguration: FindBusinessProfileConfiguration,
  isFlagEnabled: IsFeatureFlagEnabled,
): BusinessProfileConfiguration | undefined {
  if (isFlagEnabled(FeatureFlagKey.InternationalTestBp)) {
    return InternationalBpTestConfiguration;
  }
  if (isFlagEnabled(FeatureFlagKey.UkTestBp)) {
    return UnitedKingdomBpTestConfiguration;
  }
  const configurations = brandAttributes.getBusinessProfiles();
  const language = getLanguage();
  return (
    findConfiguration(configurations, language, getCountry()) ??
    findConfiguration(configurations, language, AppCountry.WorldWide) ??
    findConfiguration(configurations, language) ??
    configurations[0]
  );
};

/** The market of the displayed language and the device's country, chosen anew at every call. */
export const getConfigurationByLanguageAndCountry = withDependencies(
  atomicAction(_getConfigurationByLanguageAndCountry),
  ServiceKeys.TargetBrandAttributesRetriever,
  ServiceKeys.LanguageAndCountryHelper,
  ServiceKeys.CheckAndReturnBusinessProfileConfigurationIfValid,
  ServiceKeys.IsFeatureFlagEnabled,
);
