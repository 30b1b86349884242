import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { HotelFunnelNavigationHelper } from '../../../../navigation/helpers/hotelFunnelNavigationHelper';
import { NavigationHelper } from '../../../../navigation/helpers/navigationHelper';
import type { setMainSearchPreferences } from '../../../search/actions/searchPreferencesActions';
import { HotelSearchType } from '../../../search/model/hotelSearchType';
import type { HotelSearchPreferences } from '../../../search/model/searchRecords';
import { SearchProductType } from '../../../search/model/searchVocabulary';
import { getHotelSearchType } from '../../getHotelSearchType';
import type { SetOpenHotelSearchPreferences } from '../../setOpenHotelSearchPreferences';
import { type SearchHotel, searchHotel } from './hotelSearchActions';
import type { SetHotelSearchPreferences } from './hotelStateSetters';

const { HOTEL_OPEN_RESULTS_SCREEN_NAVIGATION_NAME, HOTEL_MAP_SCREEN_NAVIGATION_NAME } =
  HotelFunnelNavigationHelper;

export const _onRegularHotelSetSearchPreferences = function onRegularHotelSetSearchPreferences(
  setSearchPreferences: SetHotelSearchPreferences,
  setOpenSearchPreferences: SetOpenHotelSearchPreferences,
  storeMainPreferences: typeof setMainSearchPreferences,
  searchPreferences: HotelSearchPreferences,
): void {
  setSearchPreferences(searchPreferences);
  if (NavigationHelper.isRoutePresent(HOTEL_OPEN_RESULTS_SCREEN_NAVIGATION_NAME)) {
    setOpenSearchPreferences(searchPreferences, true);
  }
  storeMainPreferences(searchPreferences, SearchProductType.hotel);
};

/** A changed search of the hotel results: open results below them follow it, and so does the search form. */
export const onRegularHotelSetSearchPreferences: SetHotelSearchPreferences = withDependencies(
  atomicAction(_onRegularHotelSetSearchPreferences),
  ServiceKeys.SetHotelSearchPreferences,
  ServiceKeys.SetOpenHotelSearchPreferences,
  ServiceKeys.SetMainSearchPreferences,
);

/** A changed search of the map. The list below it follows, and searches again as well. */
export const onHotelMapSetSearchPreferences: SetHotelSearchPreferences = withDependencies(
  atomicAction(function onHotelMapSetSearchPreferences(
    setMapSearchPreferences: SetHotelSearchPreferences,
    setRegularSearchPreferences: SetHotelSearchPreferences,
    searchPreferences: HotelSearchPreferences,
  ): void {
    setMapSearchPreferences(searchPreferences);
    setRegularSearchPreferences(searchPreferences);
  }),
  ServiceKeys.SetHotelMapSearchPreferences,
  ServiceKeys.OnRegularHotelSetSearchPreferences,
);

export const _showHotelOpenResultsFromRegularHotelResults =
  function showHotelOpenResultsFromRegularHotelResults(
    setOpenSearchPreferences: SetOpenHotelSearchPreferences,
    searchPreferences: HotelSearchPreferences,
  ): void {
    setOpenSearchPreferences(searchPreferences);
    // Going back to a screen closes those above it, so that the new results replace them all.
    if (NavigationHelper.isRoutePresent(HOTEL_OPEN_RESULTS_SCREEN_NAVIGATION_NAME)) {
      HotelFunnelNavigationHelper.navigateToHotelOpenResultsScreen();
    } else if (NavigationHelper.isRoutePresent(HOTEL_MAP_SCREEN_NAVIGATION_NAME)) {
      HotelFunnelNavigationHelper.navigateToHotelResultsScreen();
    }
    HotelFunnelNavigationHelper.replaceHotelOpenResultsScreen();
  };

/** The traveller changed to a destination that is searched for places first: a country or a theme. */
export const showHotelOpenResultsFromRegularHotelResults: SetHotelSearchPreferences = withDependencies(
  atomicAction(_showHotelOpenResultsFromRegularHotelResults),
  ServiceKeys.SetOpenHotelSearchPreferences,
);

const isRegular = ({ destinationCity }: HotelSearchPreferences) =>
  getHotelSearchType(destinationCity?.type) === HotelSearchType.Regular;

export const _onHotelSearchPreferencesUpdate = function onHotelSearchPreferencesUpdate(
  showOpenResults: SetHotelSearchPreferences,
  searchPreferences: HotelSearchPreferences,
  search: SearchHotel = searchHotel,
): void {
  if (isRegular(searchPreferences)) {
    void search(searchPreferences);
  } else if (!NavigationHelper.isRoutePresent(HOTEL_MAP_SCREEN_NAVIGATION_NAME)) {
    // With the map above the list, the map leads on.
    showOpenResults(searchPreferences);
  }
};

/** The results search again: at their first drawing and whenever their preferences change. */
export const onHotelSearchPreferencesUpdate: SetHotelSearchPreferences = withDependencies(
  atomicAction(_onHotelSearchPreferencesUpdate),
  ServiceKeys.ShowHotelOpenResultsFromRegularHotelResults,
);

export const _onHotelMapSearchPreferencesUpdate = function onHotelMapSearchPreferencesUpdate(
  search: SearchHotel,
  showOpenResults: SetHotelSearchPreferences,
  searchPreferences: HotelSearchPreferences,
): void {
  if (isRegular(searchPreferences)) {
    void search(searchPreferences);
  } else {
    showOpenResults(searchPreferences);
  }
};

/** The map searches again. */
export const onHotelMapSearchPreferencesUpdate: SetHotelSearchPreferences = withDependencies(
  atomicAction(_onHotelMapSearchPreferencesUpdate),
  ServiceKeys.SearchHotelMap,
  ServiceKeys.ShowHotelOpenResultsFromRegularHotelResults,
);
