/*
 * Fills the invitation shown while there are no favourites and handles its button. A press looks
 * up the hotel search product, logs the click, prepares the search state and then opens the search
 * screen.
 */
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { getLocalizedValueFor } from '../../../localization/localize';
import { searchNavigationHelper } from '../../../navigation/helpers/searchNavigationHelper';
import { NavigationRouteNames } from '../../../navigation/routeNames';
import { setSearchMask } from '../../search/actions/searchPreferencesActions';
import { setSearchProduct } from '../../search/actions/searchProductActions';
import { getSearchProducts } from '../../search/model/getSearchProducts';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { FavouriteEventTypes } from '../favouriteRecords';
import { favouriteTrackingHelper } from '../favouriteTrackingHelper';
import { FavouritesInvitation } from './FavouritesInvitation';

function searchHotels(): void {
  // The products are looked up at the press, not at rendering. Without a hotel product the press
  // does nothing, and no click is logged either.
  const hotels = getSearchProducts().find(({ type }) => type === SearchProductType.hotel);
  if (!hotels) {
    return;
  }
  favouriteTrackingHelper.logFavouriteClicked(
    NavigationRouteNames.FavouritesCitiesScreen,
    FavouriteEventTypes.FindHotels,
  );
  // The product and the tracking source are stored before navigating, so the search screen finds
  // them in place when it opens. In the other order it could open on another product.
  setSearchProduct(hotels);
  setSearchMask({ vtSubSource: TrackingSubsources.FavouritesHotelSearch }, SearchProductType.hotel);
  searchNavigationHelper().navigateToSearchScreen();
}

/** Nothing is kept yet: leads to the hotels. */
export function FavouritesCitiesNoResultsContainer() {
  return (
    <FavouritesInvitation
      picture="favouritesBedWithHeart"
      title={getLocalizedValueFor('mobile_app.favourites.no_results.title')}
      body={getLocalizedValueFor('mobile_app.favourites.no_results.description')}
      button={{ title: getLocalizedValueFor('mobile_app.favourites.no_results.cta'), onPress: searchHotels }}
    />
  );
}
