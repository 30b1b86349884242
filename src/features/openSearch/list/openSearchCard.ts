import type { HotelProduct } from '../../hotels/hotelProduct';

/** A destination that an open search has found. */
export type OpenSearchCard = {
  productId: number;
  cityName: string;
  countryName: string;
  image?: string;
};

/** The product stands for its city, whose picture is the only one that it has. */
export const adaptOpenSearchCard = ({ id, geo, accommodation }: HotelProduct): OpenSearchCard => ({
  productId: id,
  cityName: geo.cityName,
  countryName: geo.countryName,
  image: accommodation.gallery[0],
});
