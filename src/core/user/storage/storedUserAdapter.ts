import { readText } from '../../readText';
import { Address, ContactInfo, Country, Phone, PhonePrefix } from '../contactInfo';
import { AccountIdentifiers, SignInPlatform, User } from '../user';
import { personalDetailsIn, recordIn, type StoredFields } from './storedFields';

/** The account may hold a prefix or a country that the app doesn't know: the rest of it stays. */
function adaptPhone(phone?: StoredFields): Phone | undefined {
  const prefix = recordIn(phone?.prefix);
  return (
    phone &&
    new Phone(
      prefix &&
        new PhonePrefix(
          readText(prefix.prefix) ?? '',
          readText(prefix.code) ?? '',
          readText(prefix.flagUrl) ?? '',
        ),
      readText(phone.number),
    )
  );
}

function adaptAddress(address?: StoredFields): Address | undefined {
  const country = recordIn(address?.country);
  return (
    address &&
    new Address(
      readText(address.streetName),
      readText(address.streetNumber),
      readText(address.postCode),
      readText(address.city),
      country &&
        new Country(
          readText(country.name) ?? '',
          readText(country.code) ?? '',
          readText(country.flagUrl) ?? '',
        ),
    )
  );
}

/** Rebuilds the signed-in traveller from its JSON form. */
export class StoredUserAdapter {
  adapt(stored: StoredFields, signInPlatform: unknown): User {
    const identifiers = recordIn(stored.accountIdentifiers) ?? {};
    const contactInfo = recordIn(stored.contactInfo) ?? {};
    return new User(
      new AccountIdentifiers(
        readText(identifiers.accountID),
        readText(identifiers.hashedAccountID),
        readText(identifiers.superAccountID),
        readText(identifiers.hashedSuperAccountID),
      ),
      Object.values(SignInPlatform).find((platform) => platform === signInPlatform),
      personalDetailsIn(stored.personalDetails),
      new ContactInfo(
        adaptPhone(recordIn(contactInfo.phone)),
        adaptAddress(recordIn(contactInfo.address)),
        readText(contactInfo.email),
      ),
    );
  }
}
