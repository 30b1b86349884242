import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { unixDateFormatterUtc } from '../../../../core/services/dates/dateServices';
import type { UnixDateFormatter } from '../../../../core/services/dates/unixDateFormatter';
import type { MakeUniversalLinkUrl } from '../../../../navigation/links/linkPaths';
import { LinkPathTypesKeys } from '../../../../navigation/links/linkPathTypesKeys';
import type { CalendarEventDetails } from '../../../../platform/calendarEvents';
import { ProductTypeEnum, type TripDetailsItem } from '../../tripRecords';

export type MakeCalendarEvents = (trip: TripDetailsItem, calendarId: string) => CalendarEventDetails[];

type Happening = Pick<CalendarEventDetails, 'startDate' | 'endDate' | 'location'>;
type DateFormatter = Pick<UnixDateFormatter, 'formatToDateWithSeconds'>;

/** The flights' times are instants: the device's own time stands in its calendar. */
const getFlights = ({ itineraries }: TripDetailsItem, dateFormatter: DateFormatter): Happening[] =>
  itineraries
    .flatMap(({ hops }) => hops)
    .map(({ departure, arrival }) => ({
      startDate: dateFormatter.formatToDateWithSeconds(departure.dateTime),
      endDate: dateFormatter.formatToDateWithSeconds(arrival.dateTime),
      location: departure.hub.name,
    }));

/** The journey's days came as text and stay the same days. */
const getJourney = ({ summary }: TripDetailsItem): Happening => ({
  startDate: unixDateFormatterUtc.formatToDateWithSeconds(summary.startJourneyDate),
  endDate: summary.endJourneyDate
    ? unixDateFormatterUtc.formatToDateWithSeconds(summary.endJourneyDate)
    : undefined,
  location: summary.destination,
});

export function _makeCalendarEvents(
  makeLink: MakeUniversalLinkUrl,
  dateFormatter: DateFormatter,
  trip: TripDetailsItem,
  calendarId: string,
): CalendarEventDetails[] {
  const isOnlyFlights = trip.summary.products.every(({ type }) => type === ProductTypeEnum.FLIGHT);
  const link = makeLink(LinkPathTypesKeys.BookingsDetails, [String(trip.orderId)]);
  return (isOnlyFlights ? getFlights(trip, dateFormatter) : [getJourney(trip)]).map((happening) => ({
    ...happening,
    calendarId,
    skipAndroidTimezone: true,
    notes: link,
    description: link,
  }));
}

/** One event for each flight; a trip with more than flights is one event as a whole. */
export const makeCalendarEvents: MakeCalendarEvents = withDependencies(
  _makeCalendarEvents,
  ServiceKeys.MakeUniversalLinkUrl,
  ServiceKeys.UnixDateFormatter,
);
