import { addDays, type Stay, today } from '../pages/stay';
import type { Hotel } from '../world/hotels';
import { randomFor } from '../world/random';

export const LAST_ROOM = 1;
/** Of the hotels, for a stay that begins soon. */
const SOLD_OUT = 0.06;
const SOON_DAYS = 28;
const MOST_LEFT = 14;

/** The hotel of each city, by its number there, that behaves as real ones do now and then. */
export const Oddity = {
  /** Has a single room left. */
  lastRoom: 11,
  /** Is there at the first look at its rooms, and sold out from the second on. */
  sellsOut: 12,
  /** Costs more from the second look on. */
  getsDearer: 13,
} as const;

export const PRICE_RISE = 0.08;

/** Rooms of a kind that are for sale on the days of a stay; 0 when the hotel is full. */
export function roomsLeft({ id, number }: Hotel, { from, to, rooms }: Stay): number {
  if (number === Oddity.lastRoom) {
    return rooms > LAST_ROOM ? 0 : LAST_ROOM;
  }
  const random = randomFor('rooms left', id, from, to);
  const isOdd = number === Oddity.sellsOut || number === Oddity.getsDearer;
  const canBeFull = !isOdd && from < addDays(today(), SOON_DAYS);
  return canBeFull && random.chance(SOLD_OUT) ? 0 : random.whole(rooms + 1, MOST_LEFT);
}
