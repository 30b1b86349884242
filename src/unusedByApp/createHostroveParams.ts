import {
  areTaxesIncludedInPrice,
  createOffsetFromPage,
  getLastDayOfMonth,
  isLeisure,
  isNil,
  isNilString,
  normaliseCurrency,
  type Query,
  type QueryValue,
  removeUndefinedValues,
  toYYYYMMDD,
} from '../features/hotels/search/client/packageUtilities';
import { SEARCH_GROUP, SearchModes, type SortValues } from '../features/hotels/search/client/vocabulary';

type Maybe<T> = T | null | undefined;
/** One value, several joined by commas, or a list. */
type Choice = Maybe<string | number | readonly (string | number)[]>;
type Flag = Maybe<boolean>;
type Corner = { lat: number; lng: number };

export type HostroveParamsOptions = {
  destination: string | number;
  origin?: Maybe<string>;
  leisureType?: Maybe<string>;
  leisure?: Maybe<string | number>;
  /** A day, a span, "M," and months, or "A" for any time. */
  dateFrom?: Maybe<string>;
  dateTo?: Maybe<string>;
  /** Days that the stay may begin earlier or later. */
  daysToAdd?: number | string;
  adults?: Choice;
  childrenAges?: Choice;
  lang?: Maybe<string>;
  currency?: Maybe<string>;
  sort?: Maybe<SortValues>;
  page?: Maybe<number | string>;
  group?: Maybe<number>;
  flightClass?: Choice;
  limit?: Choice;
  hotelId?: Choice;
  highlightHotelId?: Choice;
  bp?: Choice;
  stateful?: Choice;
  vcSearchId?: Choice;
  userId?: Choice;
  loggedIn?: Flag;
  isEmployeeMode?: boolean;
  mapArea?: Maybe<string>;
  northWest?: Maybe<Corner>;
  southEast?: Maybe<Corner>;
  searchMode?: SearchModes;
  country?: Maybe<string>;
  meal?: Choice;
  /** Lowest and highest price, joined by a comma. */
  price?: Maybe<string>;
  maxPrice?: Maybe<number>;
  direct?: Flag;
  iand?: Flag;
  freeCancellation?: Flag;
  hotelStars?: Choice;
  rating?: Choice;
  flashSales?: Flag;
  selVane?: Flag;
  vmh?: Flag;
  provider?: Choice;
  filterByProvider?: Choice;
  accommodationType?: Choice;
  accommodationFacilities?: Choice;
  accommodationDistrict?: Choice;
  accommodationChain?: Choice;
  accommodationTheme?: Choice;
  accommodationName?: Choice;
  accommodationStation?: Choice;
  accommodationSkiLift?: Choice;
  accommodationBeach?: Choice;
  filterBlueFlag?: Flag;
  filterBeachType?: Choice;
  filterClimate?: Flag;
  filterFauna?: Choice;
  filterWatersport?: Choice;
  filterEntertainments?: Choice;
  filterWaterwaves?: Choice;
  isWdxEnabled?: Flag;
  plusProposal?: Flag;
  noContent?: Flag;
  source?: Maybe<string>;
  prefilterAirlines?: Choice;
  prefilterDestinationAirport?: Choice;
  prefilterTransportId?: Choice;
  consumePriceDecrease?: Flag;
  overnightFlight?: Flag;
  mobileRates?: Flag;
  dynamicRanking?: Flag;
  disableRadiusSearch?: Flag;
  bookNowPayLater?: Flag;
  filterVoucherExtra?: Flag;
  customCheckinCheckout?: Choice;
  packageDiscountEnabled?: Flag;
  wdxFlexible?: Flag;
  filterWdxFlexible?: Flag;
  rtcoApplyRanking?: Flag;
};

const MILLISECONDS_IN_DAY = 24 * 60 * 60 * 1000;
const MONTHS = 'M,';
const NO_UPPER_LIMIT = 0;

const given = (value: Choice): QueryValue | undefined => value ?? undefined;
const filled = (value: Choice): QueryValue | undefined => (isNilString(value) ? undefined : value);
const flag = (isSet: Flag): 1 | undefined => (isSet ? 1 : undefined);

const isDay = (date: Maybe<string>): date is string => /^\d{4}-\d{2}-\d{2}$/.test(date ?? '');
/** Midnight on the device: a day plus some days must stay a day when the clocks change. */
const moveDay = (day: string, days: number) => {
  const [year, month, date] = day.split('-').map(Number);
  return toYYYYMMDD(new Date(year, month - 1, date + days));
};

function createDestinationParam({ destination, leisureType, leisure }: HostroveParamsOptions) {
  if (isLeisure(destination)) {
    return { destination: 'A', leisure: destination.replace('L', '') };
  }
  return {
    destination: decodeURIComponent(String(destination)),
    leisure: isNilString(leisureType) ? filled(leisure) : leisureType.replaceAll('L', ''),
  };
}

type DatesOptions = Pick<HostroveParamsOptions, 'daysToAdd' | 'dateFrom' | 'dateTo'>;

export function createDatesParams({ daysToAdd = 0, dateFrom, dateTo }: DatesOptions) {
  const days = Number(daysToAdd);
  if (days && isDay(dateFrom)) {
    const nights = isDay(dateTo) ? (Date.parse(dateTo) - Date.parse(dateFrom)) / MILLISECONDS_IN_DAY : NaN;
    return {
      datefrom: [moveDay(dateFrom, -days), moveDay(dateFrom, days)].join(','),
      dateto: Number.isNaN(nights) ? dateTo : `T,${nights},${nights}`,
    };
  }
  if (dateFrom?.startsWith(MONTHS)) {
    const months = dateFrom.slice(MONTHS.length).split(',');
    const last = months[months.length - 1];
    const [year, month] = last.split('-').map(Number);
    return { datefrom: `${months[0]}-01,${last}-${getLastDayOfMonth({ year, month })}`, dateto: dateTo };
  }
  return { datefrom: dateFrom, dateto: dateTo };
}

const createGroupParams = (group: HostroveParamsOptions['group']) => ({
  group: group || undefined,
  is_map_search: flag(group === SEARCH_GROUP.GROUP_0),
  enable_alternative_dates: flag(group === SEARCH_GROUP.GROUP_0),
});

const createStatefulParams = ({ stateful, vcSearchId, userId }: HostroveParamsOptions) =>
  isNil(stateful) ? {} : { stateful, search_id: filled(vcSearchId), user_id: filled(userId) };

function createFilterCoordinatesParam({ mapArea, northWest, southEast }: HostroveParamsOptions) {
  if (mapArea) {
    return mapArea.replace('MAPSEARCH,', '');
  }
  return northWest && southEast
    ? [northWest.lat, northWest.lng, southEast.lat, southEast.lng].join(',')
    : undefined;
}

function createPriceParams({ price, maxPrice }: HostroveParamsOptions, isSingleDay: boolean) {
  if (!price) {
    return {};
  }
  if (isNil(maxPrice) || !isSingleDay) {
    return { price };
  }
  const [lowest, highest] = price.split(',').map((bound) => Number.parseInt(bound, 10));
  return { budget: highest === maxPrice ? `${lowest},${NO_UPPER_LIMIT}` : price };
}

/** The query of a search, always in the same order. */
export function createHostroveParams(options: HostroveParamsOptions): Query {
  const { currency, isEmployeeMode = false, lang, searchMode } = options;
  const dates = createDatesParams(options);
  const isSingleDay = isDay(dates.datefrom);
  return removeUndefinedValues({
    origin: searchMode === SearchModes.HO ? undefined : options.origin,
    ...createDestinationParam(options),
    ...dates,
    adults: options.adults,
    ch_ages: filled(options.childrenAges),
    lang: lang?.toLowerCase() ?? lang,
    crn: currency === undefined ? undefined : normaliseCurrency(isEmployeeMode, currency),
    sort: options.sort,
    offset: createOffsetFromPage(options.page),
    ...createGroupParams(options.group),
    flight_class: given(options.flightClass),
    limit: given(options.limit),
    hotel_id: given(options.hotelId),
    highlight_hotel_id: given(options.highlightHotelId),
    bp: filled(options.bp),
    ...createStatefulParams(options),
    user_is_authorized: flag(options.loggedIn),
    user_is_employee: flag(isEmployeeMode),
    filter_coordinates: createFilterCoordinatesParam(options),
    incl_taxes: flag(areTaxesIncludedInPrice(searchMode, options.country)),
    meal: filled(options.meal),
    ...createPriceParams(options, isSingleDay),
    direct: flag(options.direct),
    prefilter_direct_flights: flag(options.direct && isSingleDay),
    iand: flag(options.iand),
    free_cancellation: flag(options.freeCancellation),
    hotel_stars: filled(options.hotelStars),
    rating: filled(options.rating),
    flash_sales: flag(options.flashSales),
    selvane: flag(options.selVane),
    vmh: flag(options.vmh),
    allowed_providers: filled(options.provider),
    allowed_providers_on_selected: filled(options.filterByProvider),
    accomodation_type: filled(options.accommodationType),
    accomodation_facilities: filled(options.accommodationFacilities),
    accomodation_district: filled(options.accommodationDistrict),
    accomodation_chain: filled(options.accommodationChain),
    accomodation_theme: filled(options.accommodationTheme),
    accomodation_name: filled(options.accommodationName),
    accomodation_station: filled(options.accommodationStation),
    accomodation_skilift: filled(options.accommodationSkiLift),
    accomodation_beach: filled(options.accommodationBeach),
    filter_blue_flag: flag(options.filterBlueFlag),
    filter_beach_type: filled(options.filterBeachType),
    filter_climate: flag(options.filterClimate),
    filter_fauna: filled(options.filterFauna),
    filter_watersport: filled(options.filterWatersport),
    filter_entertainments: filled(options.filterEntertainments),
    filter_waterwaves: filled(options.filterWaterwaves),
    wdx: flag(options.isWdxEnabled),
    plus_rates: flag(options.plusProposal),
    nocontent: flag(options.noContent),
    source: options.source,
    budget_filter_mode: flag(searchMode === SearchModes.DP),
    prefilter_airlines: filled(options.prefilterAirlines),
    prefilter_destination_airport: filled(options.prefilterDestinationAirport),
    prefilter_transport_id: filled(options.prefilterTransportId),
    consume_price_decrease: flag(options.consumePriceDecrease),
    overnight_flights: flag(options.overnightFlight),
    mobile_rates: flag(options.mobileRates),
    dynamic_ranking: flag(options.dynamicRanking),
    disable_radius_search: flag(options.disableRadiusSearch),
    book_now_pay_later: flag(options.bookNowPayLater),
    filter_voucher_extra: flag(options.filterVoucherExtra),
    prefilter_checkin_checkout: filled(options.customCheckinCheckout),
    package_discount: flag(options.packageDiscountEnabled),
    wdx_flexible: flag(options.wdxFlexible),
    filter_wdx_flexible: flag(options.filterWdxFlexible),
    enable_rtco: flag(options.rtcoApplyRanking),
  });
}
