/*
 * Builds the hotels of a city on request and finds them by id. hotelsIn keeps each finished list,
 * so a city is built once; buildHotels takes names and types from hotelNames, and buildHotel works
 * out the rest. Each hotel draws from a generator keyed by its id, so it comes out the same
 * whichever city was asked for first. An id holds the city and the place in it, which lets
 * hotelsById go straight to one city and listHotelNames give ids without building hotels.
 */
import { type City, cities, type Position, type Scenery } from './cities';
import { citiesById, kilometresBetween } from './geography';
import { hotelNames, type NamedHotel, streets } from './hotelNames';
import { Facility, MealPlan, PropertyType } from './hotelVocabulary';
import { type Random, randomFor } from './random';
import { isBuildingLand, type Spot, type Terrain, terrainOf, toPosition } from './terrain';

export interface Hotel {
  readonly id: number;
  /** Counted from 1 in its city, the best known first. */
  readonly number: number;
  readonly name: string;
  readonly city: City;
  readonly type: PropertyType;
  readonly stars: number;
  /** What guests say, out of 10. */
  readonly rating: number;
  readonly reviews: number;
  readonly at: Position;
  readonly address: string;
  readonly kilometresToCentre: number;
  /** For places by the sea. */
  readonly metresToBeach?: number;
  readonly facilities: readonly Facility[];
  readonly mealPlans: readonly MealPlan[];
  /** Euros for a double room in an ordinary night, without the discount. */
  readonly nightlyPrice: number;
  /** The share of the price that is taken off. */
  readonly discount: number;
  /** Why it is; an ordinary discount has no reason. */
  readonly deal?: Deal;
  /** Its cheapest rooms can be cancelled too. */
  readonly isFlexible: boolean;
  readonly pictures: number;
}

/** A secret hotel is sold without its name. */
export type Deal = 'flashSale' | 'secret' | 'member' | 'appOnly' | 'tourOperator';

const byTheSea: readonly Scenery[] = ['beach', 'lagoon', 'whiteVillage', 'harbour'];
/**
 * The hotels of city 12 have ids from 12001 on. The number within a city has to stay below 1000,
 * or the id would be read as one of the next city.
 */
const IDS_PER_CITY = 1000;
const FEWEST = 40;
const MOST = 300;
const ATTEMPTS = 24;

/**
 * Keyed by the City object itself and not by its id, so a copy of a city would get a list of its
 * own.
 */
const known = new Map<City, readonly Hotel[]>();

/** Hotels are made when somebody first asks for those of their city: there are some 20,000. */
export function hotelsIn(city: City): readonly Hotel[] {
  const hotels = known.get(city) ?? buildHotels(city);
  known.set(city, hotels);
  return hotels;
}

/**
 * A lookup builds the whole city if nobody has asked for it yet, and so does has. An unknown city,
 * or a number beyond the hotels it has, gives undefined.
 */
export const hotelsById = {
  get: (id: number): Hotel | undefined => {
    const city = citiesById.get(Math.floor(id / IDS_PER_CITY));
    return city && hotelsIn(city).find((hotel) => hotel.id === id);
  },
  has: (id: number): boolean => hotelsById.get(id) !== undefined,
};

/**
 * 40 hotels up to popularity 45, 300 from 93 on. The exponent holds back the middle: popularity 69
 * gives a fame of 0.5, which becomes 0.33, so 126 hotels and not 170.
 */
function hotelCount({ popularity }: City): number {
  const fame = Math.max(0, Math.min(1, (popularity - 45) / 48));
  return Math.round(FEWEST + fame ** 1.6 * (MOST - FEWEST));
}

/** The names of all hotels that can be found by theirs. */
export function listHotelNames(): { id: number; name: string; city: City }[] {
  // Ids are given before the filter because they count places in the full list; filtered first,
  // the hotels after a secret one would get the ids of others.
  return cities.flatMap((city) =>
    hotelNames(city, hotelCount(city))
      .map(({ name }, index) => ({ id: idOf(city, index), name, city }))
      .filter(({ id }) => dealOf(id) !== 'secret'),
  );
}

const idOf = (city: City, index: number) => city.id * IDS_PER_CITY + index + 1;

function buildHotels(city: City): Hotel[] {
  const terrain = terrainOf(city);
  return hotelNames(city, hotelCount(city)).map((named, index) => buildHotel(city, terrain, named, index));
}

/**
 * The order of the draws is part of the result. The properties below are evaluated from top to
 * bottom, so a draw that is added or moved changes what is drawn after it.
 */
function buildHotel(city: City, terrain: Terrain, { name, type }: NamedHotel, index: number): Hotel {
  const id = idOf(city, index);
  const random = randomFor('hotel', id);
  const stars = starsOf(random, type);
  const isByTheSea = byTheSea.includes(city.scenery);
  const spot = findSpot(random, terrain, isByTheSea);
  const metresToBeach = isByTheSea ? metresToShore(terrain, spot) : undefined;
  const at = toPosition(city, spot);
  // Moves rating and price together. Four stars and a quality of 0.5 give 6.4 + 1.68 + 0.5,
  // rounded to 8.6; at popularity 80 the price is 168 × 1.25 × 1.11, so 233.
  const quality = random.between(-0.6, 1);
  const rating = Math.round(Math.min(9.8, 6.4 + stars * 0.42 + quality) * 10) / 10;
  const priceOfPlace = 0.75 + city.popularity / 160;
  const deal = dealOf(id);
  return {
    id,
    number: index + 1,
    name,
    type,
    city,
    stars,
    rating,
    reviews: random.whole(24, 3800),
    at,
    address: `${random.pick(streets(city.country))} ${random.whole(1, 180)}`,
    kilometresToCentre: Math.round(kilometresBetween(at, city.at) * 10) / 10,
    metresToBeach,
    facilities: facilitiesOf(random, type, stars, metresToBeach),
    mealPlans: mealPlansOf(random, type, stars, isByTheSea),
    nightlyPrice: Math.round((24 + stars ** 2 * 9) * priceOfPlace * (1 + quality * 0.22)),
    discount: discountOf(random, deal),
    deal,
    isFlexible: random.chance(0.45),
    pictures: random.whole(6, 12),
  };
}

/**
 * Worked out from the id alone and not from the hotel's generator, so listHotelNames gets the same
 * answer as buildHotel. The shares add up to 0.4; the remaining hotels have no deal.
 */
function dealOf(id: number): Deal | undefined {
  const shares: [Deal, number][] = [
    ['flashSale', 0.1],
    ['secret', 0.04],
    ['member', 0.12],
    ['appOnly', 0.1],
    ['tourOperator', 0.04],
  ];
  // Neighbours differ, and every deal comes up in every city.
  let place = (Math.imul(id, 2654435761) >>> 0) / 2 ** 32;
  // Takes off one share after another until place falls below zero: 0.12 becomes 0.02 after
  // flashSale and -0.02 after secret, so the deal is secret. From 0.4 on nothing is found.
  return shares.find(([, share]) => {
    place -= share;
    return place < 0;
  })?.[0];
}

function discountOf(random: Random, deal: Deal | undefined): number {
  const percents = deal ? random.whole(deal === 'flashSale' || deal === 'secret' ? 18 : 8, 35) : 0;
  // Without a deal, about seven hotels in ten have no discount and the others 5 to 15 percent.
  // With a deal this chance is not drawn at all.
  return (deal || random.chance(0.7) ? percents : random.whole(5, 15)) / 100;
}

/** What a kind of house has; all others have any number. */
const starsOfTypes: Partial<Record<PropertyType, readonly number[]>> = {
  [PropertyType.Apartment]: [2, 3, 3, 4],
  [PropertyType.BedAndBreakfast]: [2, 3, 3],
  [PropertyType.Campsite]: [1, 2],
  [PropertyType.CountryHouse]: [3, 3, 4],
  [PropertyType.GuestHouse]: [2, 2, 3],
  [PropertyType.Hostel]: [1, 2],
  [PropertyType.Motel]: [1, 2],
  [PropertyType.Resort]: [4, 5],
  [PropertyType.Ryokan]: [4, 5],
};
/**
 * Repeats are weights: three and four stars each come up three times in eight, two and five once.
 */
const anyStars = [2, 3, 3, 3, 4, 4, 4, 5];

const starsOf = (random: Random, type: PropertyType) => random.pick(starsOfTypes[type] ?? anyStars);

/** Most houses stand close to the centre or along the beach, a few some way out; none in a river or a park. */
function findSpot(random: Random, terrain: Terrain, isByTheSea: boolean): Spot {
  const { coast, island } = terrain;
  const farthest = island ? island.radius : 6;
  for (let attempt = 0; attempt < ATTEMPTS; attempt += 1) {
    const direction = random.between(0, 2 * Math.PI);
    const distance = 0.12 + random.next() ** 1.2 * (farthest - 0.12);
    const spot: Spot =
      coast && isByTheSea && random.chance(0.6)
        ? coast.spotAt(Math.cos(direction) * distance, 0.06 + random.next() ** 2 * 1.2)
        : [Math.sin(direction) * distance, Math.cos(direction) * distance];
    if (isBuildingLand(terrain, spot)) {
      return spot;
    }
  }
  // Reached when every attempt was refused, so that the caller gets a spot in any case.
  return [0, 0];
}

function metresToShore({ coast, island }: Terrain, spot: Spot): number | undefined {
  // The coast goes first; an island without one measures from its edge, as radius less distance
  // from the centre. With neither there is no distance.
  const kilometres = coast?.landBefore(spot) ?? (island && island.radius - Math.hypot(...spot));
  // Rounded to ten metres and at least 20: 0.137 kilometres become 140 metres.
  return kilometres === undefined ? undefined : Math.max(20, Math.round(kilometres * 100) * 10);
}

function facilitiesOf(
  random: Random,
  type: PropertyType,
  stars: number,
  metresToBeach: number | undefined,
): Facility[] {
  const resort = type === PropertyType.Resort;
  const ownKitchen =
    type === PropertyType.Apartment || type === PropertyType.Villa || type === PropertyType.Aparthotel;
  // Settled before the table because two rows depend on it: it takes Children down to 0 and
  // AdultsOnly up to 1, so no hotel has both.
  const adultsOnly = stars >= 4 && random.chance(0.1);
  const shares: [Facility, number][] = [
    [Facility.FreeWifi, 0.92],
    [Facility.Pets, 0.35],
    [Facility.Accessibility, 0.2 + stars * 0.12],
    [Facility.Parking, 0.55],
    [Facility.Pool, resort ? 1 : stars * 0.14],
    [Facility.Children, adultsOnly ? 0 : 0.6],
    [Facility.Spa, stars >= 4 ? 0.6 : 0.06],
    [Facility.AdultsOnly, adultsOnly ? 1 : 0],
    [Facility.Entertainment, resort ? 0.9 : 0.12],
    [Facility.Seafront, metresToBeach !== undefined && metresToBeach <= 150 ? 1 : 0],
    [Facility.HealthSafety, 0.7],
    [Facility.Kitchen, ownKitchen ? 1 : 0.03],
  ];
  // A share of 1 always passes and a share of 0 never does, because the draw lies from 0 to below
  // 1.
  return shares.filter(([, share]) => random.chance(share)).map(([facility]) => facility);
}

function mealPlansOf(random: Random, type: PropertyType, stars: number, beach: boolean): MealPlan[] {
  if (type === PropertyType.Apartment || type === PropertyType.Villa) {
    return [MealPlan.RoomOnly];
  }
  const breakfast =
    type === PropertyType.BedAndBreakfast ? [MealPlan.Breakfast] : [MealPlan.RoomOnly, MealPlan.Breakfast];
  // Also the condition for full board below, which is never offered without half board.
  const halfBoard = stars >= 3 && random.chance(beach ? 0.7 : 0.25);
  const allInclusive = type === PropertyType.Resort || (beach && stars >= 4 && random.chance(0.25));
  return [
    ...breakfast,
    ...(halfBoard ? [MealPlan.HalfBoard] : []),
    ...(halfBoard && random.chance(0.4) ? [MealPlan.FullBoard] : []),
    ...(allInclusive ? [MealPlan.AllInclusive] : []),
  ];
}
