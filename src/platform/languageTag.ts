import { getLocales } from 'expo-localization';

/** The language that the traveller has put first in the system's settings, for instance "de-Latn-AT". */
export const getLanguageTag = (): string | undefined => getLocales()[0]?.languageTag;
