import type { CountryWithPhonePrefix } from '../../../data/countries/countryWithPhonePrefix';
import { Country, PhonePrefix } from '../contactInfo';

export class LocalCountryAddressCountryAdapter {
  adapt(entry?: CountryWithPhonePrefix): Country | undefined {
    return entry && new Country(entry.name, entry.code, entry.flagUrl);
  }
}

export class LocalCountryPhonePrefixCountryAdapter {
  adapt(entry?: CountryWithPhonePrefix): PhonePrefix | undefined {
    return entry && new PhonePrefix(entry.prefix, entry.code, entry.flagUrl);
  }
}
