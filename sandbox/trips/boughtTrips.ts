import { toDay } from '../flights/clock';
import { cabinName } from '../flights/fares';
import { type Stop, stops } from '../flights/timetable';
import { type Way, WayFinder } from '../flights/ways';
import { type Bought, type BoughtStay, isFlight } from '../pages/bought';
import type { Order } from '../pages/orders';
import { type City, cities } from '../world/cities';
import type { BookedTrip } from './bookedTrip';

const stopsOf = ({ airports }: City): Stop[] => airports.flatMap(({ iata }) => stops.get(iata) ?? []);

function quickestWay(day: string, from: City, to: City): Way | undefined {
  return new WayFinder(stopsOf(from), stopsOf(to))
    .find(toDay(day))
    .sort((one, other) => one.minutes - other.minutes)[0];
}

/** The flights of a package that names none: the quickest ones of its days. */
function findWays({ stay, hotel, ways }: BoughtStay): readonly Way[] {
  if (ways || stay.mode === 'HO') {
    return ways ?? [];
  }
  const home = stay.origin ?? cities[0];
  const [out, back] = [quickestWay(stay.from, home, hotel.city), quickestWay(stay.to, hotel.city, home)];
  return out && back ? [out, back] : [];
}

/** The flights of what was bought, looked up once. */
const known = new WeakMap<Bought, readonly Way[]>();

function waysOf(bought: Bought): readonly Way[] {
  const ways = known.get(bought) ?? (isFlight(bought) ? bought.offer.ways : findWays(bought));
  known.set(bought, ways);
  return ways;
}

/** What somebody has bought, as a trip. Its boarding passes come by themselves. */
export function toTrip({ id, language, contact, travellers, bought }: Order): BookedTrip {
  const ways = waysOf(bought);
  const trip = { id, language, contact, travellers, ways, services: { checkIn: ways.length > 0 } };
  if (isFlight(bought)) {
    const { offer, search, hasCheckedBag } = bought;
    return {
      ...trip,
      cabin: cabinName(offer.ways[0].flights[0], search.trip.cabin),
      hasCabinBag: offer.hasCabinBag,
      hasCheckedBag: offer.hasCheckedBag || Boolean(hasCheckedBag),
    };
  }
  const { hotel, mealPlan, roomName, stay, hasCheckedBag } = bought;
  const { from, to, nights, rooms, adults, children } = stay;
  return {
    ...trip,
    cabin: 'Economy',
    hasCabinBag: true,
    hasCheckedBag: Boolean(hasCheckedBag),
    stay: { hotel, mealPlan, roomName, from, to, nights, rooms, adults, children },
  };
}
