import { Address, ContactInfo, Country, Phone, PhonePrefix } from '../contactInfo';
import { AccountIdentifiers, SignInPlatform, User } from '../user';
import { personalDetailsIn, recordIn, type StoredFields, textIn } from './storedFields';

/** Without its prefix a number says nothing, so there is no phone. */
function adaptPhone(phone?: StoredFields): Phone | undefined {
  const prefix = recordIn(phone?.prefix);
  return (
    prefix &&
    new Phone(
      new PhonePrefix(textIn(prefix.prefix) ?? '', textIn(prefix.code) ?? '', textIn(prefix.flagUrl) ?? ''),
      textIn(phone?.number),
    )
  );
}

function adaptAddress(address?: StoredFields): Address | undefined {
  const country = recordIn(address?.country);
  return (
    country &&
    new Address(
      textIn(address?.streetName),
      textIn(address?.streetNumber),
      textIn(address?.postCode),
      textIn(address?.city),
      new Country(textIn(country.name) ?? '', textIn(country.code) ?? '', textIn(country.flagUrl) ?? ''),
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
        textIn(identifiers.accountID),
        textIn(identifiers.hashedAccountID),
        textIn(identifiers.superAccountID),
        textIn(identifiers.hashedSuperAccountID),
      ),
      Object.values(SignInPlatform).find((platform) => platform === signInPlatform),
      personalDetailsIn(stored.personalDetails),
      new ContactInfo(
        adaptPhone(recordIn(contactInfo.phone)),
        adaptAddress(recordIn(contactInfo.address)),
        textIn(contactInfo.email),
      ),
    );
  }
}
