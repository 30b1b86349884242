/** The browser's first language. Asking the library, which describes them all, would take a tenth of the start. */
export const getLanguageTag = (): string | undefined => navigator.languages[0] ?? navigator.language;
