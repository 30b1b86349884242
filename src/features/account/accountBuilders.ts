import { Address, ContactInfo, Country, Phone, PhonePrefix } from '../../core/user/contactInfo';
import { Gender, PersonalDetails } from '../../core/user/personalDetails';
import { AccountIdentifiers, SignInPlatform, User } from '../../core/user/user';

// What tests of the account begin with.

export const aDay = (text: string) => Date.parse(text) / 1000;

export const somePersonalDetails = (name = 'Giulia') =>
  new PersonalDetails(Gender.Female, name, 'Marchetti', `${name} Marchetti`, aDay('1988-04-12'));

export const someContactInfo = () =>
  new ContactInfo(
    new Phone(new PhonePrefix('+39', 'IT', ''), '3401234567'),
    new Address('Via dei Coronari', '21', '00186', 'Roma', new Country('Italy', 'IT', '')),
    'giulia@mail.example',
  );

export const anAccountOwner = (name?: string, contactInfo = someContactInfo()) =>
  new User(new AccountIdentifiers('1', 'hash'), SignInPlatform.email, somePersonalDetails(name), contactInfo);
