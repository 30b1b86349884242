import { BusinessProfileType } from '../../../../core/config/marketVocabulary';
import { adaptHotelRating } from '../../cards/adaptHotelRating';
import { adaptHotelUsp } from '../../cards/adaptHotelUsp';
import { getCVAccommodationType } from '../../cards/getAccommodationType';
import { getHotelCardsConfiguration } from '../../cards/hotelCardsConfiguration';
import { getHotelCardsDictionary } from '../../cards/hotelCardsDictionary';
import { USPType } from '../../cards/uspType';
import type { PartialHotelProduct } from '../../hotelProduct';
import { adaptHostroveProducts } from '../client/adaptHostroveProducts';
import type { CVProduct } from '../client/cvProduct';

export type GetCVProducts = (products: unknown) => CVProduct[] | undefined;
export type AdaptPartialHotelProduct = (product: CVProduct) => PartialHotelProduct;
export type AdaptPartialHotelProducts = (products: unknown) => PartialHotelProduct[] | undefined;

export const getCVProducts: GetCVProducts = adaptHostroveProducts;

/** The texts and rules are looked up once for a list. */
const createAdapter = (
  dictionary = getHotelCardsDictionary(),
  configuration = getHotelCardsConfiguration(BusinessProfileType.hotel),
): AdaptPartialHotelProduct => {
  const getLengthOfStay = (product: CVProduct) =>
    adaptHotelUsp(product, dictionary, configuration).find(({ type }) => type === USPType.LengthOfStay)?.text;
  return (product) => ({
    id: product.accommodation.hotelId,
    // Its photo would give a secret hotel away, as on its card.
    image: product.rate.flags.vmh ? '' : (product.accommodation.image ?? ''),
    name: product.accommodation.name,
    location: getCVAccommodationType(product, dictionary),
    lengthOfStay: getLengthOfStay(product) ?? '',
    rating: adaptHotelRating(product, dictionary),
  });
};

export const adaptPartialHotelProduct: AdaptPartialHotelProduct = (product) => createAdapter()(product);

/** The hotels that a running search has found so far. */
export const adaptPartialHotelProducts: AdaptPartialHotelProducts = (products) =>
  getCVProducts(products)?.map(createAdapter());
