import { Address, ContactInfo, Phone } from '../contactInfo';
import { PersonalDetails } from '../personalDetails';
import { AccountIdentifiers, User } from '../user';
import { StoredUserAdapter } from './storedUserAdapter';

test('a traveller survives a restart, also with a number and an address of no known country', () => {
  const details = new PersonalDetails('F', 'Ana', 'Ruiz', 'Ana Ruiz', 636_163_200, 'https://a.example/ana');
  const contactInfo = new ContactInfo(new Phone(undefined, '5550123'), new Address('Main Street', '1'));
  const user = new User(new AccountIdentifiers('1'), 'google', details, contactInfo);
  const restored = new StoredUserAdapter().adapt(JSON.parse(JSON.stringify(user)), 'google');
  expect(restored).toEqual(user);
});
