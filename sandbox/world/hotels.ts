import { type City, cities, type Position, type Scenery } from './cities';
import { kilometresBetween } from './geography';
import { hotelNames, streets } from './hotelNames';
import { Facility, MealPlan, PropertyType } from './hotelVocabulary';
import { type Random, randomFor } from './random';

export interface Hotel {
  readonly id: number;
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
  /** Euros for a double room in an ordinary night. */
  readonly nightlyPrice: number;
  readonly pictures: number;
}

const byTheSea: readonly Scenery[] = ['beach', 'lagoon', 'whiteVillage', 'harbour'];
const KILOMETRES_PER_DEGREE = 111;

export const hotels: readonly Hotel[] = cities.flatMap(buildHotels);

export const hotelsById: ReadonlyMap<number, Hotel> = new Map(hotels.map((hotel) => [hotel.id, hotel]));

function buildHotels(city: City): Hotel[] {
  const names = hotelNames(city);
  const count = Math.min(names.length, 3 + Math.floor((city.popularity - 40) / 8));
  return names.slice(0, count).map(({ name, type }, index) => {
    const id = city.id * 100 + index + 1;
    return buildHotel(randomFor('hotel', id), { id, name, type, city });
  });
}

function buildHotel(random: Random, basics: Pick<Hotel, 'id' | 'name' | 'type' | 'city'>): Hotel {
  const { city, type } = basics;
  const stars = starsOf(random, type);
  const beach = byTheSea.includes(city.scenery);
  const metresToBeach = beach ? Math.round((random.next() ** 2 * 2400 + 20) / 10) * 10 : undefined;
  const at = near(random, city.at);
  const quality = random.between(-0.6, 1);
  const rating = Math.round(Math.min(9.8, 6.4 + stars * 0.42 + quality) * 10) / 10;
  const priceOfPlace = 0.75 + city.popularity / 160;
  return {
    ...basics,
    stars,
    rating,
    reviews: random.whole(24, 3800),
    at,
    address: `${random.pick(streets(city.country))} ${random.whole(1, 180)}`,
    kilometresToCentre: Math.round(kilometresBetween(at, city.at) * 10) / 10,
    metresToBeach,
    facilities: facilitiesOf(random, type, stars, metresToBeach),
    mealPlans: mealPlansOf(random, type, stars, beach),
    nightlyPrice: Math.round((22 + stars ** 2 * 8.5) * priceOfPlace * (1 + quality * 0.22)),
    pictures: random.whole(6, 12),
  };
}

function starsOf(random: Random, type: PropertyType): number {
  if (type === PropertyType.Hostel) {
    return random.whole(1, 2);
  }
  if (type === PropertyType.Resort || type === PropertyType.Ryokan) {
    return random.whole(4, 5);
  }
  return random.pick([2, 3, 3, 3, 4, 4, 4, 5]);
}

/** Most houses stand close to the centre, a few some way out. */
function near(random: Random, [latitude, longitude]: Position): Position {
  const distance = random.next() ** 1.7 * 6;
  const direction = random.between(0, 2 * Math.PI);
  const degrees = distance / KILOMETRES_PER_DEGREE;
  const round = (value: number) => Math.round(value * 1e5) / 1e5;
  return [
    round(latitude + Math.cos(direction) * degrees),
    round(longitude + (Math.sin(direction) * degrees) / Math.cos((latitude * Math.PI) / 180)),
  ];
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
  return shares.filter(([, share]) => random.chance(share)).map(([facility]) => facility);
}

function mealPlansOf(random: Random, type: PropertyType, stars: number, beach: boolean): MealPlan[] {
  if (type === PropertyType.Apartment || type === PropertyType.Villa) {
    return [MealPlan.RoomOnly];
  }
  const breakfast =
    type === PropertyType.BedAndBreakfast ? [MealPlan.Breakfast] : [MealPlan.RoomOnly, MealPlan.Breakfast];
  const halfBoard = stars >= 3 && random.chance(beach ? 0.7 : 0.25);
  const allInclusive = type === PropertyType.Resort || (beach && stars >= 4 && random.chance(0.25));
  return [
    ...breakfast,
    ...(halfBoard ? [MealPlan.HalfBoard] : []),
    ...(halfBoard && random.chance(0.4) ? [MealPlan.FullBoard] : []),
    ...(allInclusive ? [MealPlan.AllInclusive] : []),
  ];
}
