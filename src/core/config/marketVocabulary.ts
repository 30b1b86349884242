export const Currency = { EUR: 'EUR', GBP: 'GBP' } as const;
export type Currency = (typeof Currency)[keyof typeof Currency];

export const AppCountry = {
  UnitedKingdom: 'GB',
  Germany: 'DE',
  Spain: 'ES',
  France: 'FR',
  Italy: 'IT',
  Portugal: 'PT',
  WorldWide: 'ZZ',
} as const;
export type AppCountry = (typeof AppCountry)[keyof typeof AppCountry];

export const AppLanguage = {
  English: 'en',
  German: 'de',
  Spanish: 'es',
  French: 'fr',
  Italian: 'it',
  Portuguese: 'pt',
} as const;
export type AppLanguage = (typeof AppLanguage)[keyof typeof AppLanguage];

export const AppRegion = {
  UnitedKingdom: 'gb',
  Germany: 'de',
  Spain: 'es',
  France: 'fr',
  Italy: 'it',
  Other: 'other',
} as const;
export type AppRegion = (typeof AppRegion)[keyof typeof AppRegion];

/** The products whose requests carry a code of their own. */
export const BusinessProfileType = { hotel: 'hotel', dp: 'dp', flight: 'flight' } as const;
export type BusinessProfileType = (typeof BusinessProfileType)[keyof typeof BusinessProfileType];

/** One market of the brand, with the code that each product's back end knows it by. */
export type BusinessProfileConfiguration = {
  language: AppLanguage;
  country: AppCountry;
  region: AppRegion;
  currency?: Currency;
} & Record<BusinessProfileType, string>;
