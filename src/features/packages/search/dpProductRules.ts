import type { Coordinates, MapBounds } from '../../../core/stores/searchDefaults';
import type { HotelProduct } from '../../hotels/hotelProduct';
import { adaptImages, withCityImage } from '../../hotels/search/adapters/adaptImages';
import {
  getProductsCenterCoordinates,
  getProductsMapBounds,
} from '../../hotels/search/adapters/productGeometry';
import type { DpProduct } from '../dpProduct';

export const getHotel = ({ hotel }: DpProduct): HotelProduct => hotel;

export const getDpProductsCenterCoordinates = (products: readonly DpProduct[]): Coordinates =>
  getProductsCenterCoordinates(products.map(getHotel));

export const getDpProductsMapBounds = (products: readonly DpProduct[]): MapBounds =>
  getProductsMapBounds(products.map(getHotel));

/** For lists of destinations, where each package stands for its city. */
export const adaptDpOpenSearchImages = (products: readonly DpProduct[]): Promise<DpProduct[]> =>
  adaptImages(
    products,
    ({ hotel }) => hotel.geo.cityId,
    (product, image) => ({ ...product, hotel: withCityImage(product.hotel, image) }),
  );
