import type { Stay } from '../pages/stay';
import type { Hotel } from '../world/hotels';
import { Facility } from '../world/hotelVocabulary';
import { LAST_ROOM, roomsLeft } from './availability';
import { type Rate, ratesOf } from './rates';

/** A kind of room: its pictures are those of the hotel that show one. */
export interface Room {
  readonly id: string;
  readonly name: RoomName;
  /** Square metres. */
  readonly size: number;
  readonly sleeps: number;
  /** What it costs more than the simplest one, as a share. */
  readonly surcharge: number;
  readonly left: number;
}

export type RoomName = 'double' | 'twin' | 'superior' | 'family' | 'suite';

/** What comes with a room for some money more. */
export type AddOn = 'spaAccess' | 'transfer' | 'welcome';

export interface RoomRate extends Rate {
  readonly id: string;
  readonly room: Room;
  /** Fewer than searched for where somebody may book them one by one. */
  readonly rooms: number;
  readonly addOn?: AddOn;
}

const kinds: readonly (Omit<Room, 'id' | 'left'> & { fewestStars: number })[] = [
  { name: 'double', size: 18, sleeps: 2, surcharge: 0, fewestStars: 1 },
  { name: 'twin', size: 20, sleeps: 2, surcharge: 0.05, fewestStars: 1 },
  { name: 'superior', size: 26, sleeps: 3, surcharge: 0.18, fewestStars: 3 },
  { name: 'family', size: 34, sleeps: 5, surcharge: 0.34, fewestStars: 2 },
  { name: 'suite', size: 48, sleeps: 4, surcharge: 0.7, fewestStars: 4 },
];
const MOST_GUESTS = 5;
const FEWER_OF_THE_NEXT = 3;

function roomsFor(hotel: Hotel, stay: Stay): Room[] {
  const guests = Math.min(MOST_GUESTS, Math.ceil((stay.adults + stay.children) / stay.rooms));
  const left = roomsLeft(hotel, stay);
  return kinds
    .filter(
      ({ sleeps, fewestStars }) => sleeps >= guests && (fewestStars <= hotel.stars || sleeps === MOST_GUESTS),
    )
    .slice(0, left === LAST_ROOM ? 1 : undefined)
    .map(({ fewestStars, ...kind }, index) => ({
      ...kind,
      id: `${hotel.id}-${kind.name}`,
      size: kind.size + hotel.stars * 2,
      left: Math.max(stay.rooms, left - index * FEWER_OF_THE_NEXT),
    }));
}

/** Rates are those of a room whose surcharge is included. */
function ratesIn(hotel: Hotel, stay: Stay, rooms: readonly Room[], included: number): RoomRate[] {
  const rates = ratesOf(stay, hotel);
  return rooms.flatMap((room) =>
    rates.map((rate) => {
      const factor = (1 + room.surcharge) / (1 + included);
      return {
        ...rate,
        id: [room.id, rate.mealPlan, rate.lastDayToCancel ? 'flexible' : 'fixed'].join('-'),
        room,
        rooms: stay.rooms,
        price: Math.round(rate.price * factor),
        undiscounted: Math.round(rate.undiscounted * factor),
      };
    }),
  );
}

const addOnPrices: Readonly<Record<AddOn, number>> = { spaAccess: 18, transfer: 24, welcome: 6 };

/** One of a hotel's rates comes with something more, too. */
function addOnsTo(rates: readonly RoomRate[], hotel: Hotel, { adults }: Stay): RoomRate[] {
  const addOn = hotel.facilities.includes(Facility.Spa)
    ? 'spaAccess'
    : hotel.stars >= 4
      ? 'transfer'
      : hotel.stars === 3
        ? 'welcome'
        : undefined;
  const basis = rates.find(({ lastDayToCancel }) => lastDayToCancel);
  if (!addOn || !basis) {
    return [];
  }
  const more = addOnPrices[addOn] * adults;
  const [price, undiscounted] = [basis.price + more, basis.undiscounted + more];
  return [{ ...basis, id: `${basis.id}-${addOn}`, addOn, price, undiscounted }];
}

/** Every room with every rate. Whoever looks for several rooms may find one that holds everybody, too. */
export function roomRatesOf(hotel: Hotel, stay: Stay): RoomRate[] {
  const rooms = roomsFor(hotel, stay);
  // The cheapest room costs what the hotel's card says.
  const regular = ratesIn(hotel, stay, rooms, rooms[0].surcharge);
  const rates = [...regular, ...addOnsTo(regular, hotel, stay)];
  if (stay.rooms === 1 || stay.adults + stay.children > MOST_GUESTS) {
    return rates;
  }
  const together = { ...stay, rooms: 1 };
  const shared = roomsFor(hotel, together)
    .slice(-1)
    .map((room) => ({ ...room, id: `${room.id}-shared` }));
  return [...rates, ...ratesIn(hotel, together, shared, 0)];
}
