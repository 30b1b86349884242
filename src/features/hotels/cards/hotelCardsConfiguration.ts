import type { LanguageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import type { BusinessProfileType } from '../../../core/config/marketVocabulary';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { LocalDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import type { AdaptCVBrand } from '../adaptCVBrand';
import type { Brand } from '../brand';
import { Country, Currency, Language } from '../search/client/vocabulary';

/** The market that the rules of the cards write for. */
export type HotelCardsConfiguration = {
  brand?: Brand;
  lang?: Language;
  country?: Country;
  currency?: Currency;
  businessProfile: string;
  /** The programme for members, which the app doesn't have. */
  featureToggles: { plus: { proposal: boolean; profile: boolean } };
};

/** The member of a vocabulary with this name, if there is one. */
const find = <V extends Readonly<Record<string, string>>>(
  vocabulary: V,
  name = '',
): V[keyof V] | undefined => (Object.hasOwn(vocabulary, name) ? vocabulary[name as keyof V] : undefined);

export function _getHotelCardsConfiguration(
  device: Pick<LocalDeviceUtility, 'getApplicationName'>,
  adaptBrand: AdaptCVBrand,
  businessProfile: Pick<
    LanguageAndPlatformBusinessProfileRetriever,
    'getBusinessProfile' | 'getCurrency' | 'getLanguageAndCountry'
  >,
  type: BusinessProfileType,
): HotelCardsConfiguration {
  const { language, country } = businessProfile.getLanguageAndCountry();
  return {
    brand: adaptBrand(device.getApplicationName()),
    lang: find(Language, language.toUpperCase()),
    country: find(Country, country.toUpperCase()),
    currency: find(Currency, businessProfile.getCurrency()),
    businessProfile: businessProfile.getBusinessProfile(type),
    featureToggles: { plus: { proposal: false, profile: false } },
  };
}

export const getHotelCardsConfiguration = withDependencies(
  _getHotelCardsConfiguration,
  ServiceKeys.LocalDeviceUtility,
  ServiceKeys.AdaptCVBrand,
  ServiceKeys.BusinessProfileRetriever,
);
