/*
 * Draws the pictures of a hotel, one for each index. The index chooses the view, while id, type
 * and city settle the house, the light and the colours. What the drawings share travels in one
 * `stay` object, and the sky is painted before the view that stands against it.
 */
import type { Scenery } from '../world/cities';
import type { Hotel } from '../world/hotels';
import { Facility, PropertyType } from '../world/hotelVocabulary';
import { randomFor } from '../world/random';
import { chalet, glassIgloos, riad, ryokan, tentedCamp } from './hotels/distantHouses';
import { breakfast, pool, restaurant, terrace } from './hotels/leisure';
import { bathroom, bedroom, lobby, suite } from './hotels/rooms';
import { bungalows, resort, villa, whiteTerraces } from './hotels/southernHouses';
import type { Drawing } from './hotels/stay';
import { cityTower, grandHotel, townHouse } from './hotels/townHouses';
import { moods } from './moods';
import { paint, sky } from './nature';
import { drawPlace } from './scenes';
import { group, SHEET, type Size } from './svg';

/**
 * The id modulo the length picks the house, so one listed twice comes up more often. Each list
 * needs a house outside `southern`, or the filter in `houseOf` could leave nothing to pick from.
 */
const housesOf: Record<Scenery, readonly Drawing[]> = {
  aurora: [glassIgloos, chalet],
  beach: [resort, grandHotel, villa, cityTower, townHouse],
  canal: [townHouse, grandHotel],
  city: [grandHotel, cityTower, townHouse],
  desert: [riad, cityTower, resort],
  harbour: [townHouse, resort, grandHotel, villa],
  lagoon: [bungalows, resort],
  mountains: [chalet, grandHotel, townHouse],
  oldTown: [townHouse, grandHotel, villa],
  savanna: [tentedCamp, villa],
  whiteVillage: [whiteTerraces, resort, whiteTerraces, villa],
};
const housesOfType: Partial<Record<PropertyType, readonly Drawing[]>> = {
  [PropertyType.Apartment]: [townHouse, cityTower],
  [PropertyType.Campsite]: [tentedCamp],
  [PropertyType.Hostel]: [townHouse, cityTower],
  [PropertyType.Motel]: [townHouse],
  [PropertyType.Riad]: [riad],
  [PropertyType.Ryokan]: [ryokan],
  [PropertyType.Villa]: [villa],
};
const southern: readonly Drawing[] = [resort, villa];
/** Degrees of latitude. */
const SOUTH_REACHES_UP_TO = 46;

type Light = keyof typeof moods;
const lights: readonly Light[] = ['noon', 'golden', 'dawn', 'noon', 'dusk', 'golden', 'tropical'];
const lightsOf: Partial<Record<Scenery, readonly Light[]>> = {
  aurora: ['night'],
  lagoon: ['tropical', 'golden', 'noon', 'dusk', 'tropical'],
  savanna: ['golden', 'dawn', 'dusk'],
};
const walls = ['#f4e3c8', '#f0cfae', '#f3d6c6', '#dfe7ea', '#f9f2e6', '#e6d3c0', '#f2bd9f', '#cfdccf'];
const accents = ['#2a7f8f', '#cf5f48', '#43785a', '#82589a', '#d8912f', '#2d5f9e', '#b8476a'];
const woods = ['#b98a5e', '#8f6849', '#cfae84'];

/** The house first, then a room, what guests enjoy, and the place around it. */
export function drawHotel(hotel: Hotel, index: number, size: Size): string {
  const { city, id } = hotel;
  const views: readonly (Drawing | 'place')[] = [
    houseOf(hotel),
    bedroom,
    hotel.facilities.includes(Facility.Pool) ? pool : terrace,
    restaurant,
    bathroom,
    'place',
    suite,
    breakfast,
    lobby,
    terrace,
  ];
  // The views start over after ten, so index 10 shows the house again.
  const view = views[index % views.length];
  if (view === 'place') {
    return drawPlace(`hotel/${id}/${index}`, city.scenery, city.landmark, size);
  }
  // Neighbours in a list have consecutive numbers: they get different houses, each in another light.
  const lightsHere = lightsOf[city.scenery] ?? lights;
  // With the seven common lights, id 10 and index 0 give 10 % 7 = 3, noon, and id 11 gives dusk.
  const mood = moods[lightsHere[(id + index) % lightsHere.length]];
  // Keyed on the id without the index, so that walls, accent, wood and mirroring belong to the
  // hotel and not to one picture. The order of the draws matters: one put in between can change
  // those after it.
  const style = randomFor('hotel style', id);
  const stay = {
    hotel,
    mood,
    random: randomFor('hotel picture', id, index),
    landmark: city.landmark,
    wall: style.pick(walls),
    accent: style.pick(accents),
    wood: style.pick(woods),
  };
  const drawing = sky(stay) + view(stay);
  // Scaling by -1 flips the drawing to the left of zero, and the translation by the sheet's width
  // brings it back into view.
  return paint(
    mood,
    style.chance(0.5) ? drawing : group(`translate(${SHEET.width} 0) scale(-1 1)`, drawing),
    size,
  );
}

/**
 * A type with houses of its own skips both scenery and latitude, so a villa stays a villa in the
 * north. For the others the absolute latitude counts, which treats both hemispheres alike; exactly
 * 46 is no longer southern.
 */
function houseOf({ id, type, city }: Hotel): Drawing {
  const isSouthern = Math.abs(city.at[0]) < SOUTH_REACHES_UP_TO;
  const houses =
    housesOfType[type] ?? housesOf[city.scenery].filter((house) => isSouthern || !southern.includes(house));
  return houses[id % houses.length];
}
