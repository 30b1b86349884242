/*
 * Registers the hotel card functions with the container as soon as the module is imported. One
 * table drives both the run-time registration and the types of the registry, so the two can't
 * drift apart. Code that resolves one of these keys needs this module to have been loaded before.
 */
import { type Bound, diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { adaptCVProductFromHotel } from './adaptCVProductFromHotel';
import { adaptHotelCardsFromHotelProducts } from './adaptHotelCardsFromHotelProducts';
import { adaptHotelPromotions } from './adaptHotelPromotions';
import { adaptHotelRating, adaptRatingType, adaptRatingTypeFromHotelProduct } from './adaptHotelRating';
import { adaptHotelUsp } from './adaptHotelUsp';
import { getCVAccommodationType } from './getAccommodationType';
import { getCvRating } from './getRatings';
import { getHotelCardsConfiguration } from './hotelCardsConfiguration';
import { getHotelCardsDictionary } from './hotelCardsDictionary';

const services = {
  // Each entry is a function that returns the service, so the imported binding is read when the
  // entry is called and not while this table is built.
  [ServiceKeys.AdaptCVProductFromHotel]: () => adaptCVProductFromHotel,
  [ServiceKeys.AdaptHotelCardsFromHotelProducts]: () => adaptHotelCardsFromHotelProducts,
  [ServiceKeys.AdaptHotelPromotions]: () => adaptHotelPromotions,
  [ServiceKeys.AdaptHotelRating]: () => adaptHotelRating,
  [ServiceKeys.AdaptRatingType]: () => adaptRatingType,
  [ServiceKeys.AdaptRatingTypeFromHotelProduct]: () => adaptRatingTypeFromHotelProduct,
  [ServiceKeys.AdaptHotelUsp]: () => adaptHotelUsp,
  [ServiceKeys.GetCVAccommodationType]: () => getCVAccommodationType,
  [ServiceKeys.GetCvRating]: () => getCvRating,
  [ServiceKeys.GetHotelCardsConfiguration]: () => getHotelCardsConfiguration,
  [ServiceKeys.GetHotelCardsDictionary]: () => getHotelCardsDictionary,
};

/**
 * Merges the keys of the table into the container's interface; a new entry above needs no second
 * declaration here.
 */
declare module '../../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
