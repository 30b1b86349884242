import { Phone, PhonePrefix } from '../../core/user/contactInfo';
import { ENCountriesWithPhonePrefix } from '../../data/countries/en';
import { loadPhoneNumberLibrary } from './phoneNumberLibrary';
import { PhoneNumberFormatter, PhoneNumberParser } from './phoneNumbers';

const table = { getForDeviceLanguage: () => ENCountriesWithPhonePrefix };
const italy = new PhonePrefix('+39', 'IT', 'it.png');

test('takes numbers as they are until the library has arrived', () => {
  expect(new PhoneNumberFormatter().format('3331234567', 'IT')).toBe('3331234567');
  const phone = new PhoneNumberParser(table).parse('333 123', new Phone(italy));
  expect(phone).toEqual(new Phone(italy, '333123'));
});

describe('with the library', () => {
  beforeAll(loadPhoneNumberLibrary);

  test.each([
    ['a national number keeps its prefix', '333 123 4567', italy, '+39', 'IT', '3331234567'],
    ['a landline keeps its zero', '06 1234 5678', italy, '+39', 'IT', '0612345678'],
    ['a British number loses its zero', '020 7946 0018', aPrefix('+44', 'GB'), '+44', 'GB', '2079460018'],
    ['an international number brings its prefix', '+44 20 7946 0018', undefined, '+44', 'GB', '2079460018'],
    ['it wins over the chosen prefix', '+49 30 123456', italy, '+49', 'DE', '30123456'],
    ['a country shares its calling code', '876 922 1234', aPrefix('+1 876', 'JM'), '+1', 'JM', '8769221234'],
    ['letters are no number', 'none', italy, '+39', 'IT', ''],
    // Canada, Jersey and South Sudan have no row in the table.
    ['a country without a row', '+1 506 234 5678', italy, '+1', 'US', '5062345678'],
    [
      'also beside the prefix of an island',
      '506 234 5678',
      aPrefix('+1 876', 'JM'),
      '+1',
      'US',
      '5062345678',
    ],
    ['the row of the same calling code', '+44 1534 456789', italy, '+44', 'GB', '1534456789'],
    ['a calling code without a row', '+211 977 123 456', italy, '+211', 'SS', '977123456'],
    ['a calling code of no country', '+800 1234 5678', italy, '+800', '', '12345678'],
  ])('%s', (_, text, prefix, expectedPrefix, code, number) => {
    const phone = new PhoneNumberParser(table).parse(text, new Phone(prefix));
    expect([phone.prefix?.prefix, phone.prefix?.code, phone.number]).toEqual([expectedPrefix, code, number]);
  });

  test('writes numbers as their country does', () => {
    expect(new PhoneNumberFormatter().format('3331234567', 'IT')).toBe('333 123 4567');
    expect(new PhoneNumberFormatter().format(undefined)).toBe('');
  });
});

function aPrefix(prefix: string, code: string) {
  return new PhonePrefix(prefix, code, `${code}.png`);
}
