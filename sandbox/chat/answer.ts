import { clockOf } from '../documents/times';
import { currentMoment } from '../flights/clock';
import { fill, texts as siteTexts } from '../pages/texts';
import type { Sandbox } from '../state';
import {
  arrivalOf,
  type BookedTrip,
  departureOf,
  firstFlight,
  lastFlight,
  referenceOf,
  terminalOf,
} from '../trips/bookedTrip';
import { describeCheckIn } from '../trips/checkIn';
import { destinationOf } from '../trips/describeTrip';
import { findTrip } from '../trips/findTrips';
import { boardingPassesComeAt, flightReferenceOf } from '../trips/order';
import { placeName } from '../world/geography';
import type { Language } from '../world/languages';
import { type ChatTexts, chatTexts, topics } from './chatTexts';

export interface Question {
  readonly language: Language;
  readonly text: string;
  /** The trip that the conversation is about, as far as it is known. */
  readonly bookingId?: string;
  readonly email?: string;
}

export interface Answer {
  readonly text: string;
  /** What the conversation knows from now on. */
  readonly bookingId?: string;
  readonly email?: string;
}

/** Trips are told to those alone who know the e-mail address they were booked with. */
export function findTripFor(sandbox: Sandbox, id = '', email = ''): BookedTrip | undefined {
  const { accounts } = sandbox.state;
  const owner = accounts.findByEmail(email);
  return owner && findTrip(sandbox, owner, id);
}

const BOOKING_NUMBER = /\b\d{7}\b/;
const EMAIL = /[^\s<>]+@[^\s<>]+\.[^\s<>.,;!?]+/;

/** What the person of the customer care says to a question. */
export function answer(sandbox: Sandbox, { language, text, ...known }: Question): Answer {
  const say = chatTexts(language);
  const email = EMAIL.exec(text)?.[0] ?? known.email;
  const number = BOOKING_NUMBER.exec(text)?.[0];
  const bookingId = number ?? known.bookingId;
  const trip = findTripFor(sandbox, bookingId, email);
  const isToldWhich = number !== undefined || email !== known.email;
  if (topics.thanks.test(text)) {
    return { text: say.thanks, bookingId, email };
  }
  if (!bookingId) {
    return {
      text: Object.values(topics).some((topic) => topic.test(text)) ? say.askNumber : say.passOnUnknown,
      email,
    };
  }
  if (!trip) {
    return email ? { text: say.notFound, email } : { text: say.askEmail, bookingId };
  }
  const reply = isToldWhich
    ? fill(say.found, placeName(destinationOf(trip), language))
    : answerAbout(trip, language, text, say);
  return { text: reply, bookingId, email };
}

function answerAbout(trip: BookedTrip, language: Language, text: string, say: ChatTexts): string {
  if (topics.cancellation.test(text)) {
    return tellCancellation(trip, language, say);
  }
  if (trip.isRefunded) {
    return say.refunded;
  }
  if (topics.checkIn.test(text)) {
    return tellCheckIn(trip, language, say);
  }
  if (topics.luggage.test(text) && trip.ways.length > 0) {
    const bags = trip.checkedBags > 0 ? fill(say.luggageChecked, trip.checkedBags) : say.luggageNone;
    return say.luggage + (trip.hasCabinBag ? say.luggageCabin : '') + bags;
  }
  return topics.time.test(text) ? tellTimes(trip, language, say) : fill(say.passOn, trip.contact.email);
}

const dayIn = (language: Language, time: string) =>
  new Intl.DateTimeFormat(language === 'en' ? 'en-GB' : language, {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    timeZone: 'UTC',
  }).format(Date.parse(`${time.slice(0, 10)}T00:00:00Z`));

function tellTimes({ ways, stay }: BookedTrip, language: Language, say: ChatTexts): string {
  const [out, back] = ways;
  const parts: string[] = [];
  if (out) {
    const [first, last] = [firstFlight(out), lastFlight(out)];
    const [leaves, lands] = [departureOf(first), arrivalOf(last)];
    const place = placeName(last.to.city, language);
    const name = `${first.airline.code} ${first.number}`;
    parts.push(
      fill(
        say.flight,
        name,
        dayIn(language, leaves),
        clockOf(leaves),
        first.from.name,
        terminalOf(first, 'from'),
        place,
        clockOf(lands),
      ),
    );
  }
  if (back) {
    const leaves = departureOf(firstFlight(back));
    parts.push(fill(say.flightBack, dayIn(language, leaves), clockOf(leaves), firstFlight(back).from.name));
  }
  if (stay) {
    parts.push(fill(say.stay, stay.hotel.name, dayIn(language, stay.from), dayIn(language, stay.to)));
  }
  return parts.join(' ');
}

function tellCheckIn(trip: BookedTrip, language: Language, say: ChatTexts): string {
  const now = currentMoment();
  const way = trip.ways.find((one) => firstFlight(one).departsAt > now) ?? trip.ways.at(-1);
  if (!way) {
    return fill(say.checkInHotel, trip.stay?.hotel.name ?? '', referenceOf('hotel', trip.id));
  }
  const { airline, from } = firstFlight(way);
  if (trip.services.checkIn) {
    const ready = boardingPassesComeAt(way);
    return now >= ready ? say.checkInDone : fill(say.checkInLater, dayIn(language, from.clock.show(ready)));
  }
  const { checkInStatus } = describeCheckIn(trip, way, now);
  const opening = String(checkInStatus?.content?.placeholders.date?.value ?? '');
  switch (checkInStatus?.status) {
    case 'NOT_OPEN_YET':
      return fill(say.checkInOpens, airline.name, dayIn(language, opening), clockOf(opening));
    case 'OPEN':
      return fill(say.checkInOpen, airline.name, flightReferenceOf(trip));
    default:
      return fill(say.checkInClosed, airline.name);
  }
}

function tellCancellation(trip: BookedTrip, language: Language, say: ChatTexts): string {
  if (trip.isRefunded) {
    return say.refunded;
  }
  const { stay, ways, contact } = trip;
  const { nonRefundable, cancellationPolicy } = siteTexts[language];
  return [
    ...(stay
      ? [fill(say.cancelHotel, stay.hotel.name, stay.isFinal ? nonRefundable : cancellationPolicy)]
      : []),
    ...(ways.length > 0 ? [fill(say.cancelFlight, contact.email)] : []),
  ].join(' ');
}
