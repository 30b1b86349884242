import { FlightClass } from '../../flights/flightClass';
import { canHandleFlexibleDates } from './canHandleFlexibleDates';
import {
  defaultSearchParametersRetriever,
  type SearchParametersRetriever,
} from './defaultSearchParametersRetriever';
import type {
  DpSearchPreferences,
  FlightSearchPreferences,
  HotelSearchPreferences,
  SearchMask,
} from './searchRecords';
import { DatesSelectionType, SearchProductType } from './searchVocabulary';

/** The stored form of a product's search. The products of web pages share the package's. */
type SearchPreferencesOf<P extends SearchProductType> = P extends 'flight'
  ? FlightSearchPreferences
  : P extends 'hotel'
    ? HotelSearchPreferences
    : DpSearchPreferences;

/** Turns what the form holds into the stored form. Dates are taken as they are. */
export function buildSearchPreferences<P extends SearchProductType>(
  product: P,
  searchMask?: SearchMask,
  defaults?: SearchParametersRetriever,
  acceptsFlexibleDates?: typeof canHandleFlexibleDates,
): SearchPreferencesOf<P>;
export function buildSearchPreferences(
  product: SearchProductType,
  searchMask: SearchMask = {},
  defaults = defaultSearchParametersRetriever,
  acceptsFlexibleDates = canHandleFlexibleDates,
): FlightSearchPreferences | HotelSearchPreferences | DpSearchPreferences {
  if (product === SearchProductType.flight) {
    return buildFlightPreferences(searchMask, defaults);
  }
  if (product === SearchProductType.hotel) {
    return buildStayPreferences(product, searchMask, defaults, acceptsFlexibleDates);
  }
  return {
    ...buildStayPreferences(SearchProductType.dp, searchMask),
    origin: searchMask.origin,
    flightClass: searchMask.flightClass || defaults.getDefaultFlightClass('dp') || FlightClass.Any,
  };
}

/** Flights have one group of travellers: further rooms are dropped. */
function buildFlightPreferences(
  mask: SearchMask,
  defaults: SearchParametersRetriever,
): FlightSearchPreferences {
  const [room] = mask.travellers ?? [];
  const [defaultRoom] = defaults.getDefaultTravellers('flight') ?? [];
  return {
    origin: mask.origin,
    destination: mask.destination,
    departureDate: mask.departureDate,
    returnDate: mask.returnDate,
    adultsNumber: room?.adultsNumber || defaultRoom?.adultsNumber || 1,
    children: room?.children ?? defaultRoom?.children ?? [],
    flightClass: mask.flightClass || defaults.getDefaultFlightClass('flight') || FlightClass.Any,
    vtSubSource: mask.vtSubSource || defaults.getDefaultVtSubSource('flight') || '',
  };
}

function buildStayPreferences(
  product: 'hotel' | 'dp',
  mask: SearchMask,
  defaults = defaultSearchParametersRetriever,
  acceptsFlexibleDates = canHandleFlexibleDates,
): HotelSearchPreferences {
  const isFlexible =
    mask.datesSelectionType === DatesSelectionType.FlexibleDates && acceptsFlexibleDates(product);
  return {
    destinationCity: mask.destination,
    regularDates: { departureDate: mask.departureDate, returnDate: mask.returnDate },
    flexibleDates: mask.flexibleDates ?? defaults.getDefaultFlexibleDates(product),
    datesSelectionType: isFlexible ? DatesSelectionType.FlexibleDates : DatesSelectionType.Calendar,
    rooms: mask.travellers ?? defaults.getDefaultTravellers(product) ?? [],
    vtSubSource: mask.vtSubSource || defaults.getDefaultVtSubSource(product) || '',
  };
}
