import { AppCountry } from '../../../core/config/marketVocabulary';
import { atomicAction } from '../../../core/di/atomicAction';
import { type ServiceRegistry, withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import {
  type ConsentDetails,
  ConsentTouchpoint,
  type GivenConsent,
} from '../../../core/services/consent/consentVocabulary';
import type { GetUniqueIdentifier } from '../../account/getUniqueIdentifier';
import type { AdaptCVBrand } from '../../hotels/adaptCVBrand';

type Service<K extends keyof ServiceRegistry> = ServiceRegistry[K];

export type MakeConsentDetails = (
  consents: GivenConsent[],
  touchpoint?: ConsentTouchpoint,
) => Promise<ConsentDetails | undefined>;

/** Puts a choice together with the circumstances in which it was made. It isn't stored yet. */
export const _makeConsentDetails = async function makeConsentDetails(
  userStore: Pick<Service<'UserStore'>, 'getState'>,
  getUniqueIdentifier: GetUniqueIdentifier,
  languageAndCountry: Pick<Service<'LanguageAndCountryHelper'>, 'getLanguage' | 'getCountry'>,
  businessProfile: Pick<Service<'BusinessProfileRetriever'>, 'getBusinessProfile'>,
  brandAttributes: Pick<Service<'TargetBrandAttributesRetriever'>, 'getBrandForAnalytics'>,
  adaptBrand: AdaptCVBrand,
  dates: Pick<Service<'UnixDateGenerator'>, 'now'>,
  consents: GivenConsent[],
  touchpoint: ConsentTouchpoint = ConsentTouchpoint.Onboarding,
): Promise<ConsentDetails> {
  const email = userStore.getState().user.data?.contactInfo?.email;
  const udid = await getUniqueIdentifier();
  const brandName = brandAttributes.getBrandForAnalytics() ?? '';
  return {
    email,
    udid,
    language: languageAndCountry.getLanguage(),
    country: languageAndCountry.getCountry() || AppCountry.WorldWide,
    brand: adaptBrand(brandName) ?? brandName,
    bp: businessProfile.getBusinessProfile(),
    touchpoint,
    consents,
    creation: dates.now(),
  };
};

export const makeConsentDetails: MakeConsentDetails = withDependencies(
  atomicAction(_makeConsentDetails),
  ServiceKeys.UserStore,
  ServiceKeys.GetUniqueIdentifier,
  ServiceKeys.LanguageAndCountryHelper,
  ServiceKeys.BusinessProfileRetriever,
  ServiceKeys.TargetBrandAttributesRetriever,
  ServiceKeys.AdaptCVBrand,
  ServiceKeys.UnixDateGenerator,
);
