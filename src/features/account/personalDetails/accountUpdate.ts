import { unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import type { AccountRecord } from '../../../core/user/account/accountRecord';
import type { ContactInfo, Phone } from '../../../core/user/contactInfo';
import type { PersonalDetails } from '../../../core/user/personalDetails';

const addressFields = ['addressLine', 'city', 'streetNumber', 'countryCode', 'postalCode'] as const;
type AddressField = (typeof addressFields)[number];

/** What an update sends: always all of it, and empty texts for what there is none of. */
export type AccountUpdate = Record<
  'name' | 'lastName' | 'gender' | 'phoneNumber' | 'birthdate' | AddressField,
  string
>;

/** Digits of the prefix, "||", the number. */
function formatPhone(phone: Phone | undefined): string {
  return phone?.prefix?.prefix && phone.number
    ? `${phone.prefix.prefix.replace('+', '')}||${phone.number}`
    : '';
}

export function isSamePhone(one: Phone | undefined, other: Phone | undefined): boolean {
  return (one?.number || '') === (other?.number || '') && one?.prefix?.prefix === other?.prefix?.prefix;
}

function adaptAddress({ address }: ContactInfo): Record<AddressField, string> {
  return {
    addressLine: address?.streetName ?? '',
    city: address?.city ?? '',
    streetNumber: address?.streetNumber ?? '',
    countryCode: address?.country?.code ?? '',
    postalCode: address?.postCode ?? '',
  };
}

/**
 * The account may hold a prefix or a country that the app doesn't know and shows as none. So what the traveller left
 * as it was (`shown`) goes back as the account has it (`record`).
 */
export function buildAccountUpdate(
  record: AccountRecord,
  shown: ContactInfo,
  { name, surname, gender, dateOfBirth }: PersonalDetails,
  contactInfo: ContactInfo,
): AccountUpdate {
  const address = adaptAddress(contactInfo);
  const shownAddress = adaptAddress(shown);
  for (const field of addressFields) {
    if (address[field] === shownAddress[field]) {
      address[field] = record[field] ?? '';
    }
  }
  const isPhoneUnchanged = isSamePhone(contactInfo.phone, shown.phone);
  return {
    name: name ?? '',
    lastName: surname ?? '',
    gender: gender ?? '',
    phoneNumber: isPhoneUnchanged ? (record.phoneNumber ?? '') : formatPhone(contactInfo.phone),
    birthdate: dateOfBirth === undefined ? '' : unixDateFormatterUtc.formatToFullTimezoneDate(dateOfBirth),
    ...address,
  };
}
