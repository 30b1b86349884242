import { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { DateToUnixConverter } from '../../services/dates/dateToUnixConverter';
import { Address, Country, Phone, PhonePrefix } from '../contactInfo';
import { SignInPlatform } from '../user';
import type { AccountRecord } from './accountRecord';
import { BasicDisplayNameFormatter } from './basicDisplayNameFormatter';
import { KestBackendUserAdapter } from './kestBackendUserAdapter';
import { KestContactInfoAdapter } from './kestContactInfoAdapter';
import { KestPersonalDetailsAdapter } from './kestPersonalDetailsAdapter';
import {
  LocalCountryAddressCountryAdapter,
  LocalCountryPhonePrefixCountryAdapter,
} from './localCountryAdapters';
import { LocalResourcesCountryWithPhoneRetriever } from './localResourcesCountryWithPhoneRetriever';

const translations = new LocalizedTranslationRepository();
const adapt = (record: AccountRecord, platform?: SignInPlatform, language = 'en') =>
  new KestBackendUserAdapter(
    new KestPersonalDetailsAdapter(new BasicDisplayNameFormatter(translations), new DateToUnixConverter()),
    new KestContactInfoAdapter(
      new LocalResourcesCountryWithPhoneRetriever({ getCurrentDisplayedLanguageCode: () => language }),
      new LocalCountryAddressCountryAdapter(),
      new LocalCountryPhonePrefixCountryAdapter(),
    ),
  ).adapt(record, platform);

test('an account with its phone, address and birthday', () => {
  const { personalDetails, contactInfo } = adapt(
    {
      gender: 'F',
      name: 'Ana',
      lastName: 'Ruiz',
      birthdate: '1990-02-28',
      phoneNumber: '34||612345678',
      addressLine: 'Gran Vía',
      streetNumber: '7',
      postalCode: '28013',
      city: 'Madrid',
      countryCode: 'ES',
    },
    SignInPlatform.google,
    'de',
  );
  const flagUrl = expect.stringContaining('ES.png');
  expect(personalDetails).toMatchObject({ gender: 'F', surname: 'Ruiz', displayName: 'Ana Ruiz' });
  expect(personalDetails.dateOfBirth).toBe(Date.UTC(1990, 1, 28) / 1000);
  expect(contactInfo.phone).toEqual(new Phone(new PhonePrefix('+34', 'ES', flagUrl), '612345678'));
  const spain = new Country('Spanien', 'ES', flagUrl);
  expect(contactInfo.address).toEqual(new Address('Gran Vía', '7', '28013', 'Madrid', spain));
  // Forms change a copy.
  expect(contactInfo.clone()).toEqual(contactInfo);
});

test('a phone keeps a prefix that the app doesn’t know', () => {
  const { contactInfo } = adapt({ phoneNumber: '211||977123456' });
  expect(contactInfo.phone).toEqual(new Phone(new PhonePrefix('+211', '', ''), '977123456'));
});

test('what the account lacks or tells in an unknown form is absent', () => {
  const { personalDetails, contactInfo } = adapt({
    gender: 'f',
    name: '',
    lastName: 'Ruiz',
    birthdate: 'unknown',
    phoneNumber: '612345678',
    countryCode: 'XX',
    email: '',
  });
  expect(personalDetails).toMatchObject({ gender: undefined, name: undefined, displayName: 'Traveller' });
  expect(personalDetails.dateOfBirth).toBeUndefined();
  expect(contactInfo).toEqual({ phone: new Phone(), address: new Address(), email: undefined });
});

test.each([
  ['ana@corvanta.example', true, false],
  ['ana@corvanta.example.other.org', false, false],
  ['app@corvanta.example', true, true],
  [undefined, false, false],
])('staff rights of %s', (email, isBetaUser, isAppTeam) => {
  const user = adapt({ email });
  expect([user.isBetaUser(), user.isAppTeam()]).toEqual([isBetaUser, isAppTeam]);
});

test('only a sign-in with a password is none through a social platform', () => {
  const platforms = [SignInPlatform.email, SignInPlatform.apple, undefined];
  expect(platforms.map((platform) => adapt({}, platform).isLoggedInWithSocial())).toEqual([
    false,
    true,
    true,
  ]);
});
