/** The languages in which the back end knows the names of places. */
export const languages = ['en', 'de', 'es', 'fr', 'it', 'pt'] as const;
export type Language = (typeof languages)[number];

/** Reads "de", "de-de" or "de-DE"; anything unknown is answered in English. */
export function readLanguage(text: string | undefined): Language {
  const code = text?.slice(0, 2).toLowerCase();
  return languages.find((language) => language === code) ?? 'en';
}
