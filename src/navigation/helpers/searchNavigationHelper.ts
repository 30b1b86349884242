import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type {
  HandleHotelSearchDeeplinkEventData,
  HotelLinkQuery,
} from '../../features/search/actions/hotelSearchLink';
import { SearchProductType } from '../../features/search/model/searchVocabulary';
import { linkLookups } from '../links/linkLookups';
import type { NavigationService } from '../navigationService';
import { NavigationRouteNames as Routes } from '../routeNames';

export const _searchNavigationHelper = (
  navigation: Pick<NavigationService, 'navigate'>,
  setSearchProductByType: (productType: SearchProductType) => void,
  handleHotelSearchDeeplinkEventData: HandleHotelSearchDeeplinkEventData,
) => {
  const navigateToSearchScreen = () => navigation.navigate(Routes.SearchScreen);
  return {
    navigateToSearchScreen,
    /** Opens the hotel form also when the link holds no search that can be read. */
    handleHotelSearchDeeplink: async ({ params = {} }: { params?: HotelLinkQuery }): Promise<void> => {
      const isAwaited = linkLookups.join();
      const stopWaiting = linkLookups.showWaiting(String(params.destination ?? ''));
      await handleHotelSearchDeeplinkEventData(params);
      stopWaiting();
      if (isAwaited()) {
        setSearchProductByType(SearchProductType.hotel);
        navigateToSearchScreen();
      }
    },
  };
};

export type SearchNavigationHelper = () => ReturnType<typeof _searchNavigationHelper>;

export const searchNavigationHelper: SearchNavigationHelper = withDependencies(
  _searchNavigationHelper,
  ServiceKeys.NavigationService,
  ServiceKeys.SetSearchProductByType,
  ServiceKeys.HandleHotelSearchDeeplinkEventData,
);
