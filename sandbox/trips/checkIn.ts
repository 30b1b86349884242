import type {
  CheckInReply,
  LabelReply,
  PlaceholdersReply,
  ProcedureReply,
} from '../../src/features/trips/data/tripReplies';
import { CheckInStatusStatus as Status } from '../../src/features/trips/tripRecords';
import type { Moment } from '../flights/clock';
import type { Flight } from '../flights/timetable';
import type { Way } from '../flights/ways';
import type { Airline } from '../world/airlines';
import { type BookedTrip, firstFlight, instant } from './bookedTrip';
import { flightReferenceOf, isRyanair, websiteOf } from './order';

const HOUR = 60;
const DAY = 24 * HOUR;
/** Minutes before the departure. */
const OPENS: Readonly<Record<Airline['model'], number>> = {
  lowCost: 30 * DAY,
  leisure: 3 * DAY,
  network: 30 * HOUR,
};
const CLOSES = HOUR;

export const label = (key: string, placeholders: PlaceholdersReply = {}): LabelReply => ({
  key,
  placeholders,
});
const text = (value: string) => ({ type: 'STRING', value }) as const;

const texts = 'trip_details.webcheckin';

/** The airline's own check-in for one way: whether it is open, and what it asks for. */
export function describeCheckIn(trip: BookedTrip, way: Way, now: Moment): CheckInReply {
  const { departsAt, from, airline } = firstFlight(way);
  const [opens, closes] = [departsAt - OPENS[airline.model], departsAt - CLOSES];
  const opening = from.clock.show(opens);
  const checkInStatus = {
    [Status.NOT_OPEN_YET]: {
      status: Status.NOT_OPEN_YET,
      title: label(`${texts}.status.title.not_open_yet`),
      content: label(`${texts}.status.content.not_open_yet`, {
        time: { type: 'TIME', value: opening.slice(11, 16) },
        date: { type: 'DATE', value: opening },
      }),
    },
    [Status.OPEN]: { status: Status.OPEN },
    [Status.CLOSED]: {
      status: Status.CLOSED,
      title: label(`${texts}.status.title.closed`),
      content: label(`${texts}.status.content.closed`),
    },
  };
  return {
    checkInStatus: trip.isRefunded
      ? undefined
      : checkInStatus[now < opens ? Status.NOT_OPEN_YET : now <= closes ? Status.OPEN : Status.CLOSED],
    checkInTimeWindow: { openingDateTimeUtc: instant(opens), closingDateTimeUtc: instant(closes) },
    procedures: listProcedures(trip, way),
  };
}

/** One for each airline that a traveller has to check in with. */
function listProcedures(trip: BookedTrip, way: Way): ProcedureReply[] {
  const airlines = way.flights.map(({ airline }) => airline);
  const firsts = way.flights.filter(({ airline }, index) => airlines.indexOf(airline) === index);
  return firsts.map((flight) =>
    describeProcedure(trip, way, flight, firsts.length > 1 ? way.flights.indexOf(flight) + 1 : undefined),
  );
}

function describeProcedure(
  trip: BookedTrip,
  way: Way,
  { airline }: Flight,
  hopId: number | undefined,
): ProcedureReply {
  const { contact, travellers } = trip;
  // One airline has texts of its own.
  const ending = isRyanair(way) ? '.fr' : '';
  const companyName = text(airline.name);
  const field = (name: string, value: string, end = '') => ({
    title: label(`${texts}.check_in_data.${name}.title${end}`),
    value,
  });
  return {
    hopId,
    checkInInstruction: { content: label(`${texts}.instruction.content${ending}`, { companyName }) },
    accessReservationInstruction: {
      content: label(`trip_details.accessreservation.instruction.content${ending}`),
    },
    reservationData: {
      pnr: field('pnr', flightReferenceOf(trip), ending),
      ...(isRyanair(way)
        ? { email: field('email', contact.email, ending) }
        : { lastName: field('last_name', travellers[0].lastName) }),
    },
    feeInfo:
      airline.model === 'lowCost' ? { content: label(`${texts}.fee_info.content.mandatory`) } : undefined,
    checkInUrl: {
      label: label(`${texts}.check_in_url.label.company`, { companyName }),
      url: `${websiteOf(airline)}/check-in`,
    },
  };
}
