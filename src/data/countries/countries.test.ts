import type { CountryWithPhonePrefix } from './countryWithPhonePrefix';
import { DECountriesWithPhonePrefix } from './de';
import { ENCountriesWithPhonePrefix } from './en';
import { ESCountriesWithPhonePrefix } from './es';
import { FRCountriesWithPhonePrefix } from './fr';
import { ITCountriesWithPhonePrefix } from './it';
import { PTCountriesWithPhonePrefix } from './pt';

const en = ENCountriesWithPhonePrefix;
const es = ESCountriesWithPhonePrefix;
const lists = {
  en,
  de: DECountriesWithPhonePrefix,
  es,
  fr: FRCountriesWithPhonePrefix,
  it: ITCountriesWithPhonePrefix,
  pt: PTCountriesWithPhonePrefix,
};

const byCode = (list: readonly CountryWithPhonePrefix[], code: string) =>
  list.find((country) => country.code === code);
const byPrefix = (list: readonly CountryWithPhonePrefix[], prefix: string) =>
  list.find((country) => country.prefix === prefix)?.code;

describe.each(Object.entries(lists))('country list %s', (language, list) => {
  it('holds 232 countries in the plain order of their names', () => {
    expect(list).toHaveLength(232);
    const misplaced = list.filter((country, index) => index > 0 && !(list[index - 1].name < country.name));
    expect(misplaced).toEqual([]);
  });

  it('has names of single Latin-1 characters without stray blanks', () => {
    const odd = list.filter(({ name }) => !/^[ -~\u00a1-\u00ff]+$/.test(name) || /^ | $| {2}/.test(name));
    expect(odd).toEqual([]);
  });

  it('shares flags and prefixes with the English list, but for Guadeloupe in Spanish', () => {
    const differing = list.filter(({ code, flagUrl, prefix }) => {
      const english = byCode(en, code);
      return english?.flagUrl !== flagUrl || english.prefix !== prefix;
    });
    expect(differing.map(({ code }) => code)).toEqual(language === 'es' ? ['GP'] : []);
  });
});

it.each([
  ['+1', 'US'],
  ['+1 264', 'AI'],
  ['+1264', undefined],
  ['+44', 'GB'],
  ['+44 1481', 'GG'],
  ['+672', 'AQ'],
  ['+590 ', 'GP'],
  ['+590', 'BL'],
  ['+9999', 'TF'],
  ['+684', 'AS'],
  ['+671', 'GU'],
  ['+699', 'UM'],
])('finds the country of the stored prefix "%s"', (prefix, code) => {
  expect(byPrefix(en, prefix)).toBe(code);
});

it('reads "+590" back as Guadeloupe in Spanish', () => {
  expect(byPrefix(es, '+590')).toBe('GP');
  expect(byPrefix(es, '+590 ')).toBeUndefined();
});

it('addresses a flag by the capital country code', () => {
  expect(byCode(en, 'DE')?.flagUrl).toMatch(
    /^https:\/\/[^/]+\/corvanta-contenthub\/image\/upload\/DAM\/UX\/flags\/DE\.png$/,
  );
});

it('can not be changed by a reader', () => {
  expect(Object.isFrozen(en) && en.every(Object.isFrozen)).toBe(true);
});
