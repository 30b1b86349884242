import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { FlightClass } from '../../flights/flightClass';
import { canHandleFlexibleDates } from './canHandleFlexibleDates';
import {
  defaultSearchParametersRetriever,
  type SearchParametersRetriever,
} from './defaultSearchParametersRetriever';
import { getSanitizedDepartureDate, getSanitizedReturnDate } from './sanitizedDates';
import type {
  DpSearchPreferences,
  FlexibleDates,
  FlightSearchPreferences,
  HotelSearchPreferences,
  SearchMask,
  SearchPreferences,
} from './searchRecords';
import { DatesSelectionType, SearchProductType } from './searchVocabulary';

/**
 * Reads a stored search for today: dates that have passed and combinations that the form doesn't allow give way
 * to defaults. Nothing is written. Products of web pages read as packages.
 */
export function getSanitizedSearchPreferences(
  product: SearchProductType,
  stored?: Partial<SearchPreferences>,
  defaults: SearchParametersRetriever = defaultSearchParametersRetriever,
  dateGenerator = new UnixDateGenerator(),
  acceptsFlexibleDates = canHandleFlexibleDates,
): SearchMask {
  if (product === SearchProductType.flight) {
    return sanitizeFlight(
      defaults,
      dateGenerator,
      getSanitizedDepartureDate,
      getSanitizedReturnDate,
      stored?.flight,
    );
  }
  const stayOf = (stay: 'hotel' | 'dp') =>
    sanitizeStay(stay, stored?.[stay], { defaults, dateGenerator, acceptsFlexibleDates });
  return product === SearchProductType.hotel
    ? stayOf(product)
    : settleClassConflict(stayOf(SearchProductType.dp), stored?.dp, defaults);
}

export function sanitizeFlight(
  searchParametersRetriever: SearchParametersRetriever,
  dateGenerator: UnixDateGenerator,
  sanitizeDeparture: typeof getSanitizedDepartureDate,
  sanitizeReturn: typeof getSanitizedReturnDate,
  stored: Partial<FlightSearchPreferences> = {},
): SearchMask {
  const product = { productType: SearchProductType.flight, dateGenerator, searchParametersRetriever };
  const departureDate = sanitizeDeparture({ ...product, departureDate: stored.departureDate });
  return {
    origin: stored.origin,
    destination: stored.destination,
    departureDate,
    returnDate: sanitizeReturn({ ...product, departureDate, returnDate: stored.returnDate }),
    datesSelectionType: DatesSelectionType.Calendar,
    travellers: [{ adultsNumber: stored.adultsNumber || 1, children: stored.children ?? [] }],
    flightClass: stored.flightClass || FlightClass.Any,
    vtSubSource: stored.vtSubSource || searchParametersRetriever.getDefaultVtSubSource('flight'),
  };
}

type StayRules = {
  defaults: SearchParametersRetriever;
  dateGenerator: UnixDateGenerator;
  acceptsFlexibleDates: typeof canHandleFlexibleDates;
  sanitizeDeparture?: typeof getSanitizedDepartureDate;
  sanitizeReturn?: typeof getSanitizedReturnDate;
};

/** Flexible dates are for one room: with more rooms a stay starts again from its defaults, with exact dates. */
export function sanitizeStay(
  productType: 'hotel' | 'dp',
  stored: Partial<HotelSearchPreferences> = {},
  {
    defaults,
    dateGenerator,
    acceptsFlexibleDates,
    sanitizeDeparture = getSanitizedDepartureDate,
    sanitizeReturn = getSanitizedReturnDate,
  }: StayRules,
): SearchMask {
  const isFlexible = stored.datesSelectionType === DatesSelectionType.FlexibleDates;
  const isInConflict = isFlexible && (stored.rooms?.length ?? 0) > 1;
  const { flexibleDates, rooms } = isInConflict ? {} : stored;
  const product = { productType, dateGenerator, searchParametersRetriever: defaults };
  const departureDate = sanitizeDeparture({ ...product, departureDate: stored.regularDates?.departureDate });
  return {
    destination: stored.destinationCity,
    departureDate,
    returnDate: sanitizeReturn({ ...product, departureDate, returnDate: stored.regularDates?.returnDate }),
    datesSelectionType:
      isFlexible && !isInConflict && acceptsFlexibleDates(productType)
        ? DatesSelectionType.FlexibleDates
        : DatesSelectionType.Calendar,
    flexibleDates: flexibleDates ?? defaults.getDefaultFlexibleDates(productType),
    travellers: rooms ?? defaults.getDefaultTravellers(productType),
    vtSubSource: stored.vtSubSource || defaults.getDefaultVtSubSource(productType),
  };
}

/** Flexible dates and a chosen cabin class exclude each other: a package with both loses both. */
export function settleClassConflict(
  stay: SearchMask,
  stored: Partial<DpSearchPreferences> = {},
  defaults: SearchParametersRetriever = defaultSearchParametersRetriever,
): SearchMask {
  const { datesSelectionType = DatesSelectionType.Calendar } = stay;
  const flightClass = stored.flightClass || FlightClass.Any;
  const isInConflict =
    datesSelectionType === DatesSelectionType.FlexibleDates && flightClass !== FlightClass.Any;
  return {
    ...stay,
    origin: stored.origin,
    datesSelectionType: isInConflict ? DatesSelectionType.Calendar : datesSelectionType,
    flexibleDates: getFlexibleDates(isInConflict, datesSelectionType, stay.flexibleDates, defaults),
    flightClass: isInConflict ? FlightClass.Any : flightClass,
  };
}

export function getFlexibleDates(
  hasClassConflict: boolean,
  datesSelectionType: DatesSelectionType,
  flexibleDates: FlexibleDates | undefined,
  defaults: Pick<SearchParametersRetriever, 'getDefaultFlexibleDates'>,
): FlexibleDates | undefined {
  if (datesSelectionType !== DatesSelectionType.FlexibleDates) {
    return undefined;
  }
  return hasClassConflict ? defaults.getDefaultFlexibleDates(SearchProductType.dp) : flexibleDates;
}
