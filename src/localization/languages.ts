export const Languages = {
  en: 'en',
  enGB: 'en-GB',
  fr: 'fr',
  de: 'de',
  it: 'it',
  es: 'es',
  pt: 'pt',
} as const;

export type Language = (typeof Languages)[keyof typeof Languages];

/** The languages that the app displays. Spanish and Portuguese texts exist and wait for their markets. */
export const targetedLanguages: readonly Language[] = [
  Languages.en,
  Languages.enGB,
  Languages.it,
  Languages.de,
  Languages.fr,
];

/** Languages with texts of their own, in the order in which a device language is matched. */
export const languagesWithTexts: readonly Language[] = [
  Languages.en,
  Languages.enGB,
  Languages.fr,
  Languages.de,
  Languages.it,
  Languages.es,
  Languages.pt,
];

const displayedLanguages = languagesWithTexts.filter((language) => targetedLanguages.includes(language));

/** The displayed language for a device locale ("de-AT"): the whole locale, its language, or English. */
export function getDisplayedLanguage(deviceLocale: string): Language {
  return (
    displayedLanguages.find((language) => language === deviceLocale) ??
    displayedLanguages.find((language) => language === deviceLocale.slice(0, 2)) ??
    Languages.en
  );
}
