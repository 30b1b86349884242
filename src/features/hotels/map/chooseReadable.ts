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

/** The hotels whose price no other one covers. Those that come first in the list go first. */
export function chooseReadable(cards: readonly HotelCardModel[], zoom: number): ReadonlySet<HotelCardModel> {
  const pointsPerDegree = 2 ** zoom;
  const placed: { x: number; y: number; width: number }[] = [];
  const priced = cards.filter(({ soldOut }) => !soldOut);
  const readable = priced.filter(({ accommodation, promotions }) => {
    const hasIcon = getPromotionHotelMapMarkerIconStyle(promotions[0]?.promotionType);
    const marker = {
      x: accommodation.longitude * pointsPerDegree,
      y: stretch(accommodation.latitude) * pointsPerDegree,
      width: hasIcon ? PRICE_WIDTH + ICON_WIDTH : PRICE_WIDTH,
    };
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
