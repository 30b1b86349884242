import type { CountryCode } from 'libphonenumber-js';
import { Phone, PhonePrefix } from '../../core/user/contactInfo';
import type { CountryWithPhonePrefix } from '../../data/countries/countryWithPhonePrefix';
import { getPhoneNumberLibrary } from './phoneNumberLibrary';

/** The library asks for a code of its own list, and takes an unknown one for none. */
const asLibraryCode = (code: string | null | undefined) => (code ?? undefined) as CountryCode | undefined;

export class PhoneNumberFormatter {
  /** As the country writes its numbers. */
  format(number: string | null | undefined, countryCode?: string): string {
    const library = getPhoneNumberLibrary();
    return library && number
      ? new library.AsYouType(asLibraryCode(countryCode)).input(number)
      : (number ?? '');
  }
}

type CountryRetriever = { getForDeviceLanguage: () => readonly CountryWithPhonePrefix[] };

export class PhoneNumberParser {
  private readonly countries: readonly CountryWithPhonePrefix[];

  constructor(retriever: CountryRetriever) {
    this.countries = retriever.getForDeviceLanguage();
  }

  sanitizePhoneNumber(text: string): string {
    return text.replace(/[^0-9+]/g, '');
  }

  /** Takes the prefix out of the typed text, or reads the text as a number of the phone's country. */
  parse(text: string, phone: Phone): Phone {
    const typed = this.sanitizePhoneNumber(text);
    const defaultCountry = typed.includes('+') ? undefined : asLibraryCode(phone.prefix?.code);
    const parsed = getPhoneNumberLibrary()?.parsePhoneNumberFromString(typed, defaultCountry);
    if (!parsed) {
      return new Phone(phone.prefix?.clone(), typed);
    }
    const prefix = `+${parsed.countryCallingCode}`;
    // The table lacks some countries, most of which share the calling code of another one.
    const row =
      this.countries.find(({ code }) => code === parsed.country) ??
      this.countries.find((country) => country.prefix === prefix);
    return new Phone(
      new PhonePrefix(prefix, row?.code ?? parsed.country ?? '', row?.flagUrl ?? ''),
      parsed.number.slice(prefix.length),
    );
  }
}
