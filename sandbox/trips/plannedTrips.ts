import type { Account } from '../accounts';
import { currentMoment, type Day, type Moment } from '../flights/clock';
import { type Flight, flightsOn, type Stop, stops } from '../flights/timetable';
import { toWay, type Way, WayFinder } from '../flights/ways';
import type { Airline } from '../world/airlines';
import { type City, cities } from '../world/cities';
import { hotelsIn } from '../world/hotels';
import { busiestTraveller, type Person, people } from '../world/people';
import { randomFor } from '../world/random';
import type { BookedTrip, TripStay, TripTraveller } from './bookedTrip';

/** Ids of trips that nobody has bought in the app begin here; 1000 for each traveller. */
const FIRST_ID = 8_000_000;
const IDS_PER_TRAVELLER = 1000;
const MILLISECONDS_PER_DAY = 86_400_000;
const KNOWN_PLACE = 70;
const PAST_TRIPS = 200;
const DAYS_PER_TRIP = 7;
const EVENING = 17 * 60;

const homes: Readonly<Record<string, string>> = { IT: 'Rome', GB: 'London', FR: 'Paris', DE: 'Berlin' };
const cityNamed = (name: string) => cities.find((city) => city.name === name) ?? cities[0];
const stopsOf = ({ airports }: City): Stop[] => airports.flatMap(({ iata }) => stops.get(iata) ?? []);
const dayText = (day: Day) => new Date(day * MILLISECONDS_PER_DAY).toISOString().slice(0, 10);

function flightsBetween(day: Day, from: City, to: City): Flight[] {
  return stopsOf(from)
    .flatMap((origin) => stopsOf(to).flatMap((destination) => flightsOn(day, origin, destination)))
    .sort((one, other) => one.departsAt - other.departsAt);
}

interface Wish {
  /** Days from today. */
  inDays: number;
  nights: number;
  suits?: (flight: Flight) => boolean;
}

/** Plans the trips of one traveller around a day. */
class Planner {
  readonly #home: City;

  constructor(
    private readonly person: Person,
    private readonly today: Day,
  ) {
    this.#home = cityNamed(homes[person.profile.countryCode]);
  }

  /** There and back with one airline. The place stays the same from day to day, as long as it is flown to. */
  fly(name: string, { inDays, nights, suits = () => true }: Wish): Way[] {
    const day = this.today + inDays;
    const places = cities.filter((city) => city !== this.#home && city.popularity >= KNOWN_PLACE);
    for (const place of randomFor('trip', this.person.id, name).shuffled(places)) {
      const back = flightsBetween(day + nights, place, this.#home);
      const backWith = (airline: Airline) => back.findLast((flight) => flight.airline === airline);
      const out = flightsBetween(day, this.#home, place).filter(suits);
      const last = out.findLast(({ airline }) => backWith(airline));
      const homeward = last && backWith(last.airline);
      if (last && homeward) {
        return [toWay(last), toWay(homeward)];
      }
    }
    return [];
  }

  /** There with a change, back without one. */
  flyWithChange(to: City, { inDays, nights }: Wish): Way[] {
    const day = this.today + inDays;
    const [out] = new WayFinder(stopsOf(this.#home), stopsOf(to))
      .find(day)
      .filter(({ flights }) => flights.length === 2)
      .sort((one, other) => one.minutes - other.minutes);
    const back = flightsBetween(day + nights, to, this.#home).at(-1);
    return out && back ? [out, toWay(back)] : [];
  }

  stay(city: City, { inDays, nights }: Wish, adults: number, children = 0): TripStay {
    const hotel = randomFor('stay', this.person.id, city.id).pick(hotelsIn(city));
    const from = this.today + inDays;
    return {
      hotel,
      mealPlan: hotel.mealPlans[0],
      from: dayText(from),
      to: dayText(from + nights),
      nights,
      rooms: 1,
      adults,
      children,
    };
  }

  trip(index: number, trip: Pick<BookedTrip, 'ways'> & Partial<BookedTrip>): BookedTrip {
    const { id, email, profile } = this.person;
    const owner = { firstName: profile.name, lastName: profile.lastName };
    return {
      id: FIRST_ID + (Number(id) % 1000) * IDS_PER_TRAVELLER + index,
      language: 'en',
      contact: { ...owner, email },
      travellers: [{ ...owner, type: 'ADULT', birthDate: profile.birthdate }],
      cabin: 'Economy',
      hasCabinBag: true,
      checkedBags: 0,
      services: {},
      ...trip,
    };
  }

  /** The traveller with a partner and a baby, for whom no boarding pass is made. */
  family(): TripTraveller[] {
    const { name, lastName, birthdate } = this.person.profile;
    return [
      { firstName: name, lastName, type: 'ADULT', birthDate: birthdate },
      { firstName: 'Alex', lastName, type: 'ADULT', birthDate: '1987-09-03' },
      { firstName: 'Mia', lastName, type: 'INFANT', birthDate: dayText(this.today - 300) },
    ];
  }

  plan(): BookedTrip[] {
    const isLondoner = this.#home.name === 'London';
    const busy = cityNamed(isLondoner ? 'Rome' : 'London');
    const week = { inDays: 3, nights: 5 };
    const cancelled = { inDays: 25, nights: 7 };
    const past = { inDays: -48, nights: 3 };
    const wayToBusyPlace = this.flyWithChange(busy, week);
    return [
      this.trip(1, {
        ways: this.fly('today', { inDays: 0, nights: 2, suits: ({ departure }) => departure >= EVENING }),
        services: { checkIn: true },
      }),
      this.trip(2, {
        ways: wayToBusyPlace,
        stay: this.stay(busy, week, 2, 1),
        travellers: this.family(),
        checkedBags: 2,
        services: {
          checkIn: true,
          missingDocuments: true,
          transfer: true,
          car: true,
          parking: true,
          tickets: !isLondoner,
        },
      }),
      this.trip(3, {
        // One airline has a check-in of its own kind: Londoners see it.
        ways: this.fly('next week', {
          inDays: 10,
          nights: 3,
          suits: ({ airline }) => airline.model === 'lowCost' && (airline.code === 'FR') === isLondoner,
        }),
      }),
      this.trip(4, {
        ways: this.fly('other times', {
          inDays: 16,
          nights: 4,
          suits: ({ airline }) => airline.model === 'network',
        }),
        isRestless: true,
      }),
      this.trip(5, { ways: this.fly('refunded', cancelled), isRefunded: true }),
      this.trip(6, { ways: [], stay: this.stay(cityNamed('Barcelona'), past, 1) }),
      this.trip(7, { ways: this.fly('long past', { inDays: -410, nights: 6 }) }),
    ];
  }

  planManyPastTrips(): BookedTrip[] {
    return Array.from({ length: PAST_TRIPS }, (_, index) =>
      this.trip(index + 1, {
        ways: this.fly(`week ${index}`, { inDays: -DAYS_PER_TRIP * (index + 1), nights: 2 }),
      }),
    );
  }
}

/** Everybody's trips of a day, made when they are first asked for. */
const known = new Map<string, { day: Day; trips: readonly BookedTrip[] }>();

/** Trips that follow from the traveller and today's date alone: they are there after each reset. */
export function plannedTrips(
  { id }: Pick<Account, 'id'>,
  now: Moment = currentMoment(),
): readonly BookedTrip[] {
  const person = people.find((one) => one.id === id);
  if (!person?.profile.countryCode) {
    return [];
  }
  const day = stopsOf(cityNamed(homes[person.profile.countryCode]))[0].clock.dayAt(now);
  const earlier = known.get(id);
  if (earlier?.day === day) {
    return earlier.trips;
  }
  const planner = new Planner(person, day);
  const trips = (id === busiestTraveller ? planner.planManyPastTrips() : planner.plan()).filter(
    ({ ways, stay }) => ways.length > 0 || stay,
  );
  known.set(id, { day, trips });
  return trips;
}
