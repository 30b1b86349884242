import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { favouritesStore } from '../../core/stores/favouritesStore';
import { removeAllFavouritesForCity, setFavouritePreferences, toggleFavourite } from './changeFavourites';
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

const services = {
  [ServiceKeys.GetLabelForFavouriteEvent]: () => getLabelForFavouriteEvent,
  [ServiceKeys.FavouritesStore]: () => favouritesStore,
  [ServiceKeys.ToggleFavourite]: () => toggleFavourite,
  [ServiceKeys.GetFavouriteHotelsForCity]: () => getFavouriteHotelsForCity,
  [ServiceKeys.FavouriteTrackingHelper]: (): FavouriteTrackingHelper => favouriteTrackingHelper,
  [ServiceKeys.GetTotalCountFavourites]: () => getTotalCountFavourites,
  [ServiceKeys.GetCountFavouritesForCity]: () => getCountFavouritesForCity,
  [ServiceKeys.RemoveAllFavouritesForCity]: () => removeAllFavouritesForCity,
  [ServiceKeys.SetFavouritePreferences]: () => setFavouritePreferences,
  [ServiceKeys.IsFavouriteHotel]: () => isFavouriteHotel,
  [ServiceKeys.AreDatesForCityPreferencesInThePast]: () => areDatesForCityPreferencesInThePast,
  // A hook of the screens loads with them, not with the services.
  [ServiceKeys.UseHotelFavouritePress]:
    (): typeof import('./useHotelFavouritePress').useHotelFavouritePress =>
      require('./useHotelFavouritePress').useHotelFavouritePress,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
