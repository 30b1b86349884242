import { LocalResourcesCountryWithPhoneRetriever } from '../../core/user/account/localResourcesCountryWithPhoneRetriever';
import { localizedTranslationRepository } from '../../localization/localizedTranslationRepository';

/** The countries with their phone prefixes in the displayed language. */
export const countryRetriever = new LocalResourcesCountryWithPhoneRetriever(localizedTranslationRepository);
