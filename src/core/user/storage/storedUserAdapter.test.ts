import { Address, ContactInfo, Phone } from '../contactInfo';
import { PersonalDetails } from '../personalDetails';
import { AccountIdentifiers, User } from '../user';
import { StoredUserAdapter } from './storedUserAdapter';

test('a number without a known prefix and an address without a known country survive a restart', () => {
  const contactInfo = new ContactInfo(new Phone(undefined, '5550123'), new Address('Main Street', '1'));
  const user = new User(new AccountIdentifiers('1'), 'google', new PersonalDetails(), contactInfo);
  const restored = new StoredUserAdapter().adapt(JSON.parse(JSON.stringify(user)), 'google');
  expect(restored).toEqual(user);
});
