import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { isRecord } from '../../../core/isRecord';
import { readList } from '../../../core/readField';
import { unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import type { DateToUnixConverter } from '../../../core/services/dates/dateToUnixConverter';
import type { SearchParametersRetriever } from '../../search/model/defaultSearchParametersRetriever';
import { keepCalendarDay } from '../../search/model/keepCalendarDay';
import type { FlightSearchPreferences, SearchLocation, UnixSeconds } from '../../search/model/searchRecords';
import { SearchLocationType } from '../../search/model/searchVocabulary';
import { toChildren } from '../../search/model/toChildren';
import type { GetAirportDetails } from '../airports/getAirportDetails';
import { FlightClass } from '../flightClass';
import type { AdaptFlightSearchPreferencesFromQuery, LinkQuery } from './onHandleFlightResultsDeepLinkData';

const MAX_TRAVELLERS = 9;
const DEFAULT_ADULTS = 2;

type Convert = Pick<DateToUnixConverter, 'convertFromFullDate'>;

/** Links are written by anyone: what can't be searched for fails here instead of in the middle of a search. */
export const _adaptFlightSearchPreferencesFromQuery = async function adaptFlightSearchPreferencesFromQuery(
  getAirportDetails: GetAirportDetails,
  dateConverter: Convert,
  searchParametersRetriever: Pick<SearchParametersRetriever, 'getDefaultVtSubSource'>,
  { itinerary, cabinClass, passengers }: LinkQuery,
): Promise<FlightSearchPreferences> {
  const [outbound, inbound] = readLegs(itinerary);
  const travellers = readTravellers(passengers);
  const departureDate = readDay(dateConverter, outbound.date);
  const returnDate = inbound?.date ? readDay(dateConverter, inbound.date) : undefined;
  const [origin, destination] = await findAirports(getAirportDetails, [outbound.departure, outbound.arrival]);
  return {
    origin,
    destination,
    departureDate,
    returnDate,
    flightClass: Object.values(FlightClass).find((code) => code === cabinClass) ?? FlightClass.Any,
    ...travellers,
    vtSubSource: searchParametersRetriever.getDefaultVtSubSource('flight') ?? '',
  };
};

type Leg = { departure: string; arrival: string; date: string };

function readLegs(itinerary: unknown): [Leg, Leg?] {
  const [outbound, inbound] = readList(itinerary, 'path')
    .filter(isRecord)
    .map((leg) => ({
      departure: String(leg.departure ?? ''),
      arrival: String(leg.arrival ?? ''),
      date: String(leg.date ?? ''),
    }));
  if (!outbound) {
    throw new Error('A flight link without a flight');
  }
  return [outbound, inbound];
}

/** The link's day stays the same day in the device's time zone. */
function readDay(dateConverter: Convert, day: string): UnixSeconds {
  const midnightUtc = dateConverter.convertFromFullDate(day);
  if (unixDateFormatterUtc.formatToYearMonthDay(midnightUtc) !== day.replaceAll('-', '')) {
    throw new Error(`A flight link with the date "${day}"`);
  }
  return keepCalendarDay(midnightUtc);
}

function readTravellers(passengers: unknown): Pick<FlightSearchPreferences, 'adultsNumber' | 'children'> {
  if (!isRecord(passengers)) {
    throw new Error('A flight link without travellers');
  }
  const { adults = DEFAULT_ADULTS, children = 0, infants = 0 } = passengers;
  const counts = [adults, children, infants].map(Number);
  if (!counts.every((count) => Number.isInteger(count) && count >= 0)) {
    throw new Error(`A flight link with the travellers ${JSON.stringify(passengers)}`);
  }
  const [namedAdults, namedChildren, namedInfants] = counts;
  // No more than the search form takes. An infant flies on an adult's lap.
  const adultsNumber = Math.min(Math.max(1, namedAdults), MAX_TRAVELLERS);
  const childrenNumber = Math.min(namedChildren, MAX_TRAVELLERS - adultsNumber);
  const infantsNumber = Math.min(namedInfants, adultsNumber, MAX_TRAVELLERS - adultsNumber - childrenNumber);
  return { adultsNumber, children: toChildren(childrenNumber, infantsNumber) };
}

/** An airport that can't be looked up is known by its code alone. */
async function findAirports(
  getAirportDetails: GetAirportDetails,
  codes: string[],
): Promise<SearchLocation[]> {
  const airports = codes.filter(Boolean);
  const known = airports.length > 0 ? await getAirportDetails({ airports }) : undefined;
  return codes.map(
    (code) =>
      known?.[code] ?? {
        displayTitle: code,
        displaySubtitle: '',
        name: '',
        code,
        country: '',
        city: '',
        type: SearchLocationType.Airports,
        children: [],
      },
  );
}

export const adaptFlightSearchPreferencesFromQuery: AdaptFlightSearchPreferencesFromQuery = withDependencies(
  atomicAction(_adaptFlightSearchPreferencesFromQuery),
  ServiceKeys.GetAirportDetails,
  ServiceKeys.DateToUnixConverter,
  ServiceKeys.SearchParametersRetriever,
);
