import {
  AppCountry,
  AppLanguage,
  AppRegion,
  type BusinessProfileConfiguration,
  Currency,
} from './marketVocabulary';

/** The brand's markets. The first one serves travellers whom no other market fits. */
export const businessProfiles: readonly BusinessProfileConfiguration[] = [
  {
    language: AppLanguage.English,
    country: AppCountry.WorldWide,
    region: AppRegion.Other,
    currency: Currency.EUR,
    hotel: 'APPHOLIDAYSVTRCOM_OSS',
    dp: 'APPHOLIDAYSVTRCOM_OSS',
    flight: 'APPVANTOROCOM',
  },
  {
    language: AppLanguage.English,
    country: AppCountry.UnitedKingdom,
    region: AppRegion.UnitedKingdom,
    currency: Currency.GBP,
    hotel: 'APPHOLIDAYSVTREN_OSS',
    dp: 'APPHOLIDAYSVTREN_OSS',
    flight: 'APPVANTOROCOUK',
  },
  {
    language: AppLanguage.German,
    country: AppCountry.Germany,
    region: AppRegion.Germany,
    currency: Currency.EUR,
    hotel: 'APPHOLIDAYSVTRDE_OSS',
    dp: 'APPHOLIDAYSVTRDE_OSS',
    flight: 'APPVANTORODE',
  },
  {
    language: AppLanguage.French,
    country: AppCountry.France,
    region: AppRegion.France,
    hotel: 'APPHOTELVTRFR_OSS',
    dp: 'APPHOLIDAYSVTRFR_OSS',
    flight: 'APPVANTOROFR',
  },
  {
    language: AppLanguage.Italian,
    country: AppCountry.Italy,
    region: AppRegion.Italy,
    currency: Currency.EUR,
    hotel: 'APPHOLIDAYSPLMIT_OSS',
    dp: 'APPHOLIDAYSPLMIT_OSS',
    flight: 'APPVANTOROIT',
  },
];
