import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import type { FlightSearchPreferences, UnixSeconds } from '../../search/model/searchRecords';
import type { travellerHelper } from '../../search/model/travellerHelper';
import {
  type FlightDeeplinkQuery,
  FlightDeeplinkQueryItineraryType as ItineraryType,
} from './flightDeeplinkQuery';

export type AdaptQueryFromFlightSearchPreferences = (
  searchId: string | null,
  preferences?: FlightSearchPreferences,
) => FlightDeeplinkQuery | undefined;

export const _adaptQueryFromFlightSearchPreferences = function adaptQueryFromFlightSearchPreferences(
  travellers: Pick<typeof travellerHelper, 'getInfantNumber' | 'getChildrenNumber'>,
  dateFormatter: Pick<UnixDateFormatter, 'formatToYearMonthDay'>,
  searchId: string | null,
  preferences?: FlightSearchPreferences,
): FlightDeeplinkQuery | undefined {
  if (!preferences) {
    return undefined;
  }
  const { origin, destination, departureDate, returnDate, flightClass, adultsNumber, children } = preferences;
  const toDay = (date?: UnixSeconds) => Number(dateFormatter.formatToYearMonthDay(date));
  const outbound = { departure: origin?.code, arrival: destination?.code, date: toDay(departureDate) };
  return {
    searchId,
    flexDateDays: 0,
    cabinClass: flightClass,
    itinerary: returnDate
      ? {
          type: ItineraryType.ROUND_TRIP,
          path: [outbound, { departure: destination?.code, arrival: origin?.code, date: toDay(returnDate) }],
        }
      : { type: ItineraryType.ONE_WAY, path: [outbound] },
    passengers: {
      adults: adultsNumber,
      children: travellers.getChildrenNumber(children),
      infants: travellers.getInfantNumber(children),
    },
  };
};

/** The link query of a search. */
export const adaptQueryFromFlightSearchPreferences: AdaptQueryFromFlightSearchPreferences = withDependencies(
  atomicAction(_adaptQueryFromFlightSearchPreferences),
  ServiceKeys.TravellerHelper,
  ServiceKeys.UnixDateFormatter,
);
