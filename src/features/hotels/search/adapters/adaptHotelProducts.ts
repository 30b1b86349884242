import type { HotelProduct } from '../../hotelProduct';
import { adaptHotelProduct } from './adaptHotelProduct';
import { adaptProductList } from './adaptProductList';

export type AdaptHotelProducts = (products: unknown) => HotelProduct[] | undefined;

export const adaptHotelProducts: AdaptHotelProducts = (products) =>
  adaptProductList(products, adaptHotelProduct, 'adaptHotelProducts');
