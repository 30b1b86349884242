import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { favouritesStore } from '../../core/stores/favouritesStore';
import { removeAllFavouritesForCity, setFavouritePreferences, toggleFavourite } from './changeFavourites';
import {
  getFavouritesAdaptedSections,
  loadFavouritesSectionsDetails,
  onNewFavouriteListener,
  persistSections,
} from './cities/citySections';
import { getFavouritesDynamicCardSizes } from './cities/getFavouritesDynamicCardSizes';
import {
  areDatesForCityPreferencesInThePast,
  getCountFavouritesForCity,
  getFavouriteHotelsForCity,
  getTotalCountFavourites,
  isFavouriteHotel,
} from './favouriteQueries';
import {
  type FavouriteTrackingHelper,
  favouriteTrackingHelper,
  getLabelForFavouriteEvent,
} from './favouriteTrackingHelper';
import {
  cleanOngoingFavouritesRequests,
  getHotelPricing,
  getHotelsWithPrices,
} from './hotels/priceFavouriteHotels';

const services = {
  [ServiceKeys.GetFavouritesAdaptedSections]: () => getFavouritesAdaptedSections,
  [ServiceKeys.GetLabelForFavouriteEvent]: () => getLabelForFavouriteEvent,
  [ServiceKeys.FavouritesStore]: () => favouritesStore,
  [ServiceKeys.ToggleFavourite]: () => toggleFavourite,
  [ServiceKeys.LoadFavouritesSectionsDetails]: () => loadFavouritesSectionsDetails,
  [ServiceKeys.GetFavouriteHotelsForCity]: () => getFavouriteHotelsForCity,
  [ServiceKeys.PersistSections]: () => persistSections,
  [ServiceKeys.FavouriteTrackingHelper]: (): FavouriteTrackingHelper => favouriteTrackingHelper,
  [ServiceKeys.GetTotalCountFavourites]: () => getTotalCountFavourites,
  [ServiceKeys.GetCountFavouritesForCity]: () => getCountFavouritesForCity,
  [ServiceKeys.RemoveAllFavouritesForCity]: () => removeAllFavouritesForCity,
  [ServiceKeys.OnNewFavouriteListener]: () => onNewFavouriteListener,
  [ServiceKeys.SetFavouritePreferences]: () => setFavouritePreferences,
  [ServiceKeys.GetHotelPricing]: () => getHotelPricing,
  [ServiceKeys.IsFavouriteHotel]: () => isFavouriteHotel,
  [ServiceKeys.GetHotelsWithPrices]: () => getHotelsWithPrices,
  [ServiceKeys.CleanOngoingFavouritesRequests]: () => cleanOngoingFavouritesRequests,
  [ServiceKeys.AreDatesForCityPreferencesInThePast]: () => areDatesForCityPreferencesInThePast,
  [ServiceKeys.GetFavouritesDynamicCardSizes]: () => getFavouritesDynamicCardSizes,
  // A hook of the screens loads with them, not with the services.
  [ServiceKeys.UseHotelFavouritePress]:
    (): typeof import('./useHotelFavouritePress').useHotelFavouritePress =>
      require('./useHotelFavouritePress').useHotelFavouritePress,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
