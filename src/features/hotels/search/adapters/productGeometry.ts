import type { Coordinates, MapBounds } from '../../../../core/stores/searchDefaults';
import type { HotelProduct } from '../../hotelProduct';

export type GetProductsCenterCoordinates = (products: readonly HotelProduct[]) => Coordinates;
export type GetProductsMapBounds = (products: readonly HotelProduct[]) => MapBounds;

/** A hotel that keeps its place secret has none. */
const hasPlace = ({ accommodation }: HotelProduct) =>
  accommodation.latitude !== 0 || accommodation.longitude !== 0;

/** The box around all hotels of a list that isn't empty. */
export const getProductsMapBounds: GetProductsMapBounds = (products) => {
  const placed = products.filter(hasPlace);
  const places = (placed.length > 0 ? placed : products).map(({ accommodation }) => accommodation);
  const latitudes = places.map(({ latitude }) => latitude);
  const longitudes = places.map(({ longitude }) => longitude);
  return {
    ne: { latitude: Math.max(...latitudes), longitude: Math.max(...longitudes) },
    sw: { latitude: Math.min(...latitudes), longitude: Math.min(...longitudes) },
  };
};

/** The middle of that box. */
export const getProductsCenterCoordinates: GetProductsCenterCoordinates = (products) => {
  const { ne, sw } = getProductsMapBounds(products);
  return {
    latitude: (sw.latitude + ne.latitude) / 2,
    longitude: (sw.longitude + ne.longitude) / 2,
  };
};
