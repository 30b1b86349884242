/** The codes that a text lists, separated by blanks. */
type Codes<Text extends string, Found extends string = never> = Text extends `${infer Code} ${infer Rest}`
  ? Codes<Rest, Found | Code>
  : Found | Text;

/** A vocabulary whose names are its codes. */
function codes<const Lines extends readonly string[]>(...lines: Lines) {
  const names = lines.join(' ').split(' ');
  return Object.fromEntries(names.map((name) => [name, name])) as {
    readonly [Code in Codes<Lines[number]>]: Code;
  };
}

export const Language = codes('BG CS DA DE EL EN ES ET FI FR HR HU IS IT LT LV NL NO PL PT RO SK SL SV');
export type Language = keyof typeof Language;

export const Country = codes(
  'IT GB FR ES DE DK HU FI BE NL NO SE PT IE PL RO LU ZA',
  'AD AE AF AG AI AL AM AN AO AR AS AT AU AW AZ BA BB BD BF BG BH BI BJ BL BM BN BO BR BS BT BV BW BY BZ',
  'CA CC CD CF CG CH CI CK CL CM CN CO CR CU CV CW CX CY CZ DJ DM DO DZ EC EE EG ER ET FJ FK FM FO',
  'GA GD GE GF GG GH GI GL GM GN GP GQ GR GS GT GU GW GY HK HM HN HR HT ID IL IM IN IO IQ IR IS JE JM JO JP',
  'KE KG KH KI KM KN KP KR KW KY KZ LA LB LC LI LK LR LS LT LV LY MA MC MD ME MF MG MH MK ML MM MN MO MP MQ',
  'MR MS MT MU MV MW MX MY MZ NA NC NE NF NG NI NP NR NU NZ OM PA PE PF PG PH PK PM PN PR PS PW PY QA RE RS',
  'RU RW SA SB SC SD SG SH SI SJ SK SL SM SN SO SR ST SV SX SY SZ TC TD TF TG TH TJ TK TL TM TN TO TR TT TV',
  'TW TZ UA UG UM US UY UZ VA VC VE VG VI VN VU WF WS XK YE YT ZM ZW ZZ',
);
export type Country = keyof typeof Country;

export const Currency = codes(
  'EUR GBP DKK NOK SEK HUF RON PLN',
  'AED AFN ALL AMD ANG AOA ARS AUD AWG AZN BAM BBD BDT BGN BHD BIF BMD BND BOB BRL BSD BTN BWP BYN BZD CAD',
  'CDF CHF CLP CNY COP CRC CUP CVE CZK DJF DOP DZD EGP ERN ETB FJD FKP GEL GHS GIP GMD GNF GTQ GYD HKD HNL',
  'HRK HTG IDR ILS INR IQD IRR ISK JMD JOD JPY KES KGS KHR KMF KPW KRW KWD KYD KZT LAK LBP LKR LRD LSL LYD',
  'MAD MDL MGA MKD MMK MNT MOP MRO MRU MUR MVR MWK MXN MYR MZN NAD NGN NIO NPR NZD OMR PAB PEN PGK PHP PKR',
  'PYG QAR RSD RUB RWF SAR SBD SCR SDG SGD SHP SLL SOS SRD SSP STD STN SVC SYP SZL THB TJS TMT TND TOP TRY',
  'TTD TWD TZS UAH UGX USD UYU UZS VEF VES VND VUV WST XAF XCD XDR XOF XPF YER ZAR ZMW ZWL',
);
export type Currency = keyof typeof Currency;

/** The first part of every path of the hotel search's back end. */
export const Platform = { APP: 'app', HOSTROVE: 'hostrove', WYDEX: 'wydex', RTC: 'rtc' } as const;
export type Platform = (typeof Platform)[keyof typeof Platform];

export const Environment = codes('QA PROD LOCAL');
export type Environment = keyof typeof Environment;

/** Packages of a hotel and a flight, hotels alone, trains with hotels. */
export const SearchModes = codes('DP HO FF TH');
export type SearchModes = keyof typeof SearchModes;

/** The modes that have paths of their own. */
export const HostroveSearchModes = codes('DP HO');
export type HostroveSearchModes = keyof typeof HostroveSearchModes;

export const ProductType = {
  HOTEL_ONLY: 'HO',
  DYNAMIC_PACKAGE: 'DP',
  FLIGHT_ONLY: 'FO',
  TRAIN_HOTEL: 'TH',
  TRAIN: 'TR',
} as const;
export type ProductType = (typeof ProductType)[keyof typeof ProductType];

export const APIType = {
  AUTOCOMPLETE: 'autocomplete',
  FILTERS: 'filters',
  PRODUCT: 'product',
  SEARCH_PROGRESS: 'searchProgress',
  TRANSPORT: 'transport',
  CLICK_HOTEL: 'clickHotel',
  VIEW_HOTEL: 'viewHotel',
} as const;
export type APIType = (typeof APIType)[keyof typeof APIType];

/** Themes that stand in for a destination. */
export const LeisureType = { BEACH: 'L1', EXOTIC: 'L2', SKI: 'L3', CITY_BREAKS: 'L4', SPA: 'L5' } as const;
export type LeisureType = (typeof LeisureType)[keyof typeof LeisureType];

/** Partners that sell under their own name. */
export const WhiteLabelName = codes(
  'CASTELUME DOSVANE FENWALDI GLENTOR HALVENSITE KEMPREL LURMA MARVOSK MYBRANTELO OMBRISCA ORBANEL RAVENDIX',
  'SELUMIHOTELS TESSAVO TROSK VENDRILLO ZORETH',
);
export type WhiteLabelName = keyof typeof WhiteLabelName;

export const SEARCH_GROUP = { GROUP_0: 0, GROUP_2: 2 } as const;

/** Searches that don't begin in the search form: without a destination, and by the tour planner. */
export const SOURCE = { WYDEX: 'wydex', PLENVIO: 'plenvio' } as const;

export const SortValues = {
  Recommended: 'recommended',
  Price: 'price',
  Stars: 'stars',
  PriceAsc: 'price_asc',
  PriceDesc: 'price_desc',
  CategoryAsc: 'category_asc',
  CategoryDesc: 'category_desc',
  TopReviewed: 'top_reviewed',
  DistanceCity: 'distance_city',
  DistanceAirport: 'distance_airport',
  NearestDeparture: 'nearest_departure',
} as const;
export type SortValues = (typeof SortValues)[keyof typeof SortValues];
