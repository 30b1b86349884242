import { LocalizedStrings } from '../../localization/localizedStrings';
import { AppCountry, AppLanguage } from './marketVocabulary';

const LanguageCountryMap: Readonly<Record<string, AppCountry>> = {
  [AppLanguage.English]: AppCountry.UnitedKingdom,
  [AppLanguage.German]: AppCountry.Germany,
  [AppLanguage.Spanish]: AppCountry.Spain,
  [AppLanguage.French]: AppCountry.France,
  [AppLanguage.Italian]: AppCountry.Italy,
  [AppLanguage.Portuguese]: AppCountry.Portugal,
};

export function _makeLanguageAndCountryHelper(
  localizedStrings: Pick<typeof LocalizedStrings, 'getLanguage' | 'getInterfaceLanguage'>,
) {
  const getLanguage = (): string => localizedStrings.getLanguage().slice(0, 2).toLowerCase();

  /** The device's country where it is the home of the displayed language, else the worldwide market. */
  const getCountry = (): string => {
    const country = localizedStrings.getInterfaceLanguage().slice(3, 5).toUpperCase();
    return country === LanguageCountryMap[getLanguage()] ? country : AppCountry.WorldWide;
  };

  return { getLanguage, getCountry, getLocale: () => `${getLanguage()}-${getCountry()}` };
}

export const languageAndCountryHelper = _makeLanguageAndCountryHelper(LocalizedStrings);
export type LanguageAndCountryHelper = typeof languageAndCountryHelper;
