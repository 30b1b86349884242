import type { CountryWithPhonePrefix } from '../../../data/countries/countryWithPhonePrefix';
import { Address, ContactInfo, Phone, PhonePrefix } from '../contactInfo';
import type { AccountRecord } from './accountRecord';
import type {
  LocalCountryAddressCountryAdapter,
  LocalCountryPhonePrefixCountryAdapter,
} from './localCountryAdapters';
import type { LocalResourcesCountryWithPhoneRetriever } from './localResourcesCountryWithPhoneRetriever';

const PREFIX_SEPARATOR = '||';

export class KestContactInfoAdapter {
  constructor(
    private readonly countryRetriever: LocalResourcesCountryWithPhoneRetriever,
    private readonly countryAdapter: LocalCountryAddressCountryAdapter,
    private readonly phonePrefixAdapter: LocalCountryPhonePrefixCountryAdapter,
  ) {}

  adapt(record: AccountRecord): ContactInfo {
    const countries = this.countryRetriever.getForDeviceLanguage();
    return new ContactInfo(
      this.adaptPhone(countries, record.phoneNumber),
      new Address(
        record.addressLine || undefined,
        record.streetNumber || undefined,
        record.postalCode || undefined,
        record.city || undefined,
        this.countryAdapter.adapt(countries.find(({ code }) => code === record.countryCode)),
      ),
      record.email || undefined,
    );
  }

  private adaptPhone(countries: readonly CountryWithPhonePrefix[], phoneNumber?: string): Phone | undefined {
    if (!phoneNumber) {
      return undefined;
    }
    const [digits, number] = phoneNumber.split(PREFIX_SEPARATOR, 2);
    const prefix = `+${digits}`;
    const country = countries.find((candidate) => candidate.prefix === prefix);
    const isUnknownPrefix = !country && number !== undefined && /^\d+$/.test(digits);
    return new Phone(
      isUnknownPrefix ? new PhonePrefix(prefix, '', '') : this.phonePrefixAdapter.adapt(country),
      number,
    );
  }
}
