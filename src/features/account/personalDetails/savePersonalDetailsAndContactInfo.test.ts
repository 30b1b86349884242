import '../../../app/registrationRoot';
import { Resource } from '../../../core/resource';
import { userStore } from '../../../core/stores/userStore';
import { Address, ContactInfo, Country, Phone, PhonePrefix } from '../../../core/user/contactInfo';
import { sessions } from '../../../core/user/session/sessions';
import { anAccountOwner, someContactInfo } from '../accountBuilders';
import type { AccountUpdate } from './accountUpdate';
import { savePersonalDetailsAndContactInfo } from './savePersonalDetailsAndContactInfo';

const record = {
  accountId: '1',
  name: 'Giulia',
  lastName: 'Marchetti',
  gender: 'F',
  birthdate: '1988-04-12',
  profilePicture: 'https://images.example/giulia.png',
  phoneNumber: '39||3401234567',
  addressLine: 'Via dei Coronari',
  streetNumber: '21',
  postalCode: '00186',
  city: 'Roma',
  countryCode: 'IT',
  email: 'giulia@mail.example',
};

const setUp = (held: Partial<typeof record> = {}) => {
  const update = jest.fn<Promise<unknown>, [AccountUpdate]>(async () => ({}));
  const accountService = { getUserInformation: jest.fn(async () => ({ ...record, ...held })) };
  const userStorage = { set: jest.fn(async () => true) };
  return { update, accountService, userStorage, store: userStore };
};
const shownUser = () => userStore.getState().user.data;

test('what was typed reaches the account, and the app shows what the account holds then', async () => {
  const user = anAccountOwner();
  const details = user.personalDetails.clone();
  details.name = 'Giulietta';
  const contactInfo = someContactInfo();
  contactInfo.phone = new Phone(new PhonePrefix('+44', 'GB', ''), '3401234567');
  contactInfo.address = new Address('Gran Vía', '7', '', 'Madrid', new Country('Spain', 'ES', ''));
  const collaborators = setUp();
  expect(await savePersonalDetailsAndContactInfo(user, details, contactInfo, collaborators)).toBe(true);
  expect(collaborators.update).toHaveBeenCalledWith({
    name: 'Giulietta',
    lastName: 'Marchetti',
    gender: 'F',
    phoneNumber: '44||3401234567',
    birthdate: '1988-04-12T00:00:00.000Z',
    addressLine: 'Gran Vía',
    city: 'Madrid',
    streetNumber: '7',
    countryCode: 'ES',
    postalCode: '',
  });
  expect(shownUser()).toMatchObject({
    personalDetails: {
      displayName: 'Giulietta Marchetti',
      dateOfBirth: details.dateOfBirth,
      profilePicture: record.profilePicture,
    },
    contactInfo: { phone: { prefix: { prefix: '+44' } }, email: 'giulia@mail.example' },
  });
  expect(collaborators.userStorage.set).toHaveBeenCalledWith(shownUser());
});

test.each([
  { case: 'stays unless it was changed', change: () => undefined, sent: ['999||5550123', 'XK'] },
  {
    case: 'gives way to an emptied number',
    change: (info: ContactInfo) => {
      info.phone = new Phone(new PhonePrefix('+39', 'IT', ''), '');
    },
    sent: ['', 'XK'],
  },
])('what the app can’t read of the account $case', async ({ change, sent }) => {
  const shown = new ContactInfo(new Phone(undefined, '5550123'), new Address('Main Street'));
  const user = anAccountOwner('Giulia', shown);
  const contactInfo = shown.clone();
  change(contactInfo);
  const collaborators = setUp({ phoneNumber: '999||5550123', countryCode: 'XK' });
  await savePersonalDetailsAndContactInfo(user, user.personalDetails, contactInfo, collaborators);
  const [{ phoneNumber, countryCode }] = collaborators.update.mock.calls[0];
  expect([phoneNumber, countryCode]).toEqual(sent);
});

test.each([
  { case: 'can’t be read', read: () => Promise.reject(500) },
  {
    case: 'comes after a sign-out',
    read: async () => {
      sessions.begin();
      return record;
    },
  },
])('nothing is sent when the account’s own record $case', async ({ read }) => {
  const user = anAccountOwner();
  const collaborators = setUp();
  collaborators.accountService.getUserInformation.mockImplementation(read);
  expect(
    await savePersonalDetailsAndContactInfo(user, user.personalDetails, user.contactInfo, collaborators),
  ).toBe(false);
  expect(collaborators.update).not.toHaveBeenCalled();
});

test.each([
  ['the account answers', 0],
  ['the device stores the answer', 1],
])('a sign-out while %s brings nobody back', async (_case, timesStored) => {
  userStore.setState({ user: new Resource() });
  const user = anAccountOwner();
  const collaborators = setUp();
  const signOut = async () => Boolean(sessions.begin());
  collaborators.update.mockImplementation(timesStored ? async () => ({}) : signOut);
  collaborators.userStorage.set.mockImplementation(signOut);
  await savePersonalDetailsAndContactInfo(user, user.personalDetails, user.contactInfo, collaborators);
  expect(collaborators.userStorage.set).toHaveBeenCalledTimes(timesStored);
  expect(shownUser()).toBeUndefined();
});
