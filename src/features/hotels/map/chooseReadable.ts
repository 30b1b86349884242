import type { Bounds } from '../../../platform/map/mapTypes';
import type { HotelCardModel } from '../cards/hotelCard';
import { getPromotionHotelMapMarkerIconStyle } from './markerStyles';

/** Of a marker, in points. What sticks out may lie under another one: the price can be read. */
const HEIGHT = 28;
const PRICE_WIDTH = 50;
const ICON_WIDTH = 22;

/** The zoom of a map of that width, in steps: a pan leaves it as it is. */
export const getZoom = ([west, , east]: Bounds, width: number): number =>
  Math.round(10 * Math.log2(width / (east - west))) / 10;

/** Degrees, stretched towards the poles as the map is. */
const stretch = (latitude: number) =>
  (180 / Math.PI) * Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360));

/** In points from the edge of the world. */
const toPlace = ({ accommodation }: HotelCardModel, zoom: number) => ({
  x: accommodation.longitude * 2 ** zoom,
  y: stretch(accommodation.latitude) * 2 ** zoom,
});

/** The hotels whose price no other one covers. Those that come first in the list go first. */
export function chooseReadable(cards: readonly HotelCardModel[], zoom: number): ReadonlySet<HotelCardModel> {
  const placed: { x: number; y: number; width: number }[] = [];
  const priced = cards.filter(({ soldOut }) => !soldOut);
  const readable = priced.filter((card) => {
    const hasIcon = getPromotionHotelMapMarkerIconStyle(card.promotions[0]?.promotionType);
    const marker = { ...toPlace(card, zoom), width: hasIcon ? PRICE_WIDTH + ICON_WIDTH : PRICE_WIDTH };
    const isCovered = placed.some(
      ({ x, y, width }) =>
        Math.abs(x - marker.x) < (width + marker.width) / 2 && Math.abs(y - marker.y) < HEIGHT,
    );
    if (!isCovered) {
      placed.push(marker);
    }
    return !isCovered;
  });
  return new Set(readable);
}

/** Half the side of the square in which a finger finds a dot: as large as it needs, unless another dot is near. */
const REACH = 22;
const SMALLEST_REACH = 7;

export function getReaches(
  dots: readonly HotelCardModel[],
  zoom: number,
): ReadonlyMap<HotelCardModel, number> {
  const places = dots.map((card) => toPlace(card, zoom));
  return new Map(
    dots.map((card, index) => {
      const { x, y } = places[index];
      const distances = places
        .filter((_, other) => other !== index)
        .map((other) => Math.max(Math.abs(other.x - x), Math.abs(other.y - y)));
      return [card, Math.max(SMALLEST_REACH, Math.min(REACH, ...distances.map((distance) => distance / 2)))];
    }),
  );
}
