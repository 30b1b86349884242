import type { CountryWithPhonePrefix } from '../../../data/countries/countryWithPhonePrefix';
import { DECountriesWithPhonePrefix } from '../../../data/countries/de';
import { ENCountriesWithPhonePrefix } from '../../../data/countries/en';
import { ESCountriesWithPhonePrefix } from '../../../data/countries/es';
import { FRCountriesWithPhonePrefix } from '../../../data/countries/fr';
import { ITCountriesWithPhonePrefix } from '../../../data/countries/it';
import { PTCountriesWithPhonePrefix } from '../../../data/countries/pt';
import type { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';

type LanguageRepository = Pick<LocalizedTranslationRepository, 'getCurrentDisplayedLanguageCode'>;

/** The countries in the displayed language, for addresses and phone prefixes. */
export class LocalResourcesCountryWithPhoneRetriever {
  constructor(private readonly translations: LanguageRepository) {}

  getForDeviceLanguage(): readonly CountryWithPhonePrefix[] {
    // A list is made when its module is first used, so only the displayed one is.
    switch (this.translations.getCurrentDisplayedLanguageCode()) {
      case 'it':
        return ITCountriesWithPhonePrefix;
      case 'es':
        return ESCountriesWithPhonePrefix;
      case 'fr':
        return FRCountriesWithPhonePrefix;
      case 'de':
        return DECountriesWithPhonePrefix;
      case 'pt':
        return PTCountriesWithPhonePrefix;
      default:
        return ENCountriesWithPhonePrefix;
    }
  }
}
