import type { TranslationKey } from '../../../localization/translationKey';

export const SearchProductType = {
  flight: 'flight',
  hotel: 'hotel',
  /** Flight and hotel together. */
  dp: 'dp',
  holiday: 'holiday',
  hotelSunrise: 'hotel-sunrise',
  frenchTo: 'french-to',
} as const;
export type SearchProductType = (typeof SearchProductType)[keyof typeof SearchProductType];

/** The products that are searched in the app itself; the others open web pages. */
export type NativeSearchProduct = 'flight' | 'hotel' | 'dp';

export enum TravellersType {
  Adult = 0,
  Child = 1,
  Infant = 2,
}

export const SearchLocationType = {
  Airports: 'airports',
  Tag: 'tag',
  HotelCity: 'hotelCity',
  Country: 'country',
  SpecialDestination: 'specialDestination',
  Region: 'region',
  Hotel: 'hotel',
} as const;
export type SearchLocationType = (typeof SearchLocationType)[keyof typeof SearchLocationType];

export enum DatesSelectionType {
  Calendar = 0,
  FlexibleDates = 1,
}

export const LengthOfStay = {
  Weekend: 'Weekend',
  OneNight: '1Night',
  TwoThreeNights: '2-3Nights',
  FourSixNights: '4-6Nights',
  SevenTenNights: '7-10Nights',
  ElevenFourteenNights: '11-14Nights',
} as const;
export type LengthOfStay = (typeof LengthOfStay)[keyof typeof LengthOfStay];

/** 0 is any time; k stands for the month k - 1 months after the current one. */
export enum MonthsIndexTypes {
  Anytime = 0,
  Month_N = 1,
  Month_N1 = 2,
  Month_N2 = 3,
  Month_N3 = 4,
  Month_N4 = 5,
  Month_N5 = 6,
  Month_N6 = 7,
  Month_N7 = 8,
  Month_N8 = 9,
  Month_N9 = 10,
  Month_N10 = 11,
}

/** The themes of searches without a fixed destination. */
export const WydexSpecialDestination = {
  Anywhere: 'A',
  Beach: 'L1',
  Exotic: 'L2',
  Ski: 'L3',
  CityBreaks: 'L4',
  Spa: 'L5',
} as const;
export type WydexSpecialDestination = (typeof WydexSpecialDestination)[keyof typeof WydexSpecialDestination];

export type FlightClassOption = { key: string; labelKey: TranslationKey };

/** The cabin classes in the order of the class picker. Preferences store the cabin code, never the key. */
export const FlightClasses = {
  any: { key: 'ANY_CLASS', labelKey: 'flights_app.trip_search.flight_class.any' },
  economy: { key: 'ECONOMY', labelKey: 'flights_app.trip_search.flight_class.economy' },
  premiumEconomy: {
    key: 'PREMIUM_ECONOMY',
    labelKey: 'flights_app.trip_search.flight_class.premium_economy',
  },
  business: { key: 'BUSINESS', labelKey: 'flights_app.trip_search.flight_class.business' },
  firstClass: { key: 'FIRST_CLASS', labelKey: 'flights_app.trip_search.flight_class.first' },
} as const satisfies Record<string, FlightClassOption>;
