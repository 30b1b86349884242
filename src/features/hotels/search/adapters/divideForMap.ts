import { languageAndCountryHelper } from '../../../../core/config/languageAndCountryHelper';
import { aviqorPriceFormatter } from '../../../../core/services/price/aviqorPriceFormatter';
import type { HotelPoint, HotelProduct } from '../../hotelProduct';

const MARKERS = 20;

export const isSecret = ({ rate }: HotelProduct) => rate.flags.velaMaskHotel;

const toPoint = ({ id, accommodation, dates, rate }: HotelProduct): HotelPoint => ({
  hotelId: id,
  lat: accommodation.latitude,
  lng: accommodation.longitude,
  price: aviqorPriceFormatter.formatPriceWithoutDecimals(
    languageAndCountryHelper.getLanguage(),
    rate.price.currency,
    rate.price.price,
  ),
  nights: dates.accNights,
});

/**
 * Divides what a list holds for its map: the first hotels get a marker with their price, all others a dot. The points of
 * a list are those beyond its last page, and so may name hotels of earlier pages. Secret hotels show on no map.
 */
export function divideForMap<Product>(
  products: readonly Product[],
  points: readonly HotelPoint[],
  getHotel: (product: Product) => HotelProduct,
): { products: Product[]; points: HotelPoint[] } {
  const shown = products.filter((product) => !isSecret(getHotel(product)));
  const held = new Set(products.map((product) => getHotel(product).id));
  return {
    products: shown.slice(0, MARKERS),
    points: [
      ...shown.slice(MARKERS).map((product) => toPoint(getHotel(product))),
      ...points.filter(({ hotelId }) => !held.has(hotelId)),
    ],
  };
}
