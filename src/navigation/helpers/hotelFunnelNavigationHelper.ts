import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

/** Opens the screens between a hotel search and a hotel. */
export class HotelFunnelNavigationHelper {
  static readonly HOTEL_RESULTS_SCREEN_NAVIGATION_NAME = 'HotelResults';
  static readonly HOTEL_OPEN_RESULTS_SCREEN_NAVIGATION_NAME = 'HotelOpenResults';
  static readonly HOTEL_FILTERS_SCREEN_NAVIGATION_NAME = 'HotelFilters';
  static readonly HOTEL_MAP_FILTERS_SCREEN_NAVIGATION_NAME = 'HotelMapFilters';
  static readonly HOTEL_OPEN_FILTERS_SCREEN_NAVIGATION_NAME = 'HotelOpenFilters';
  static readonly HOTEL_MAP_SCREEN_NAVIGATION_NAME = 'HotelMapScreen';

  static navigateToHotelResultsScreen(): void {
    navigation().navigate(HotelFunnelNavigationHelper.HOTEL_RESULTS_SCREEN_NAVIGATION_NAME);
  }

  static replaceHotelResultsScreen(): void {
    navigation().replace(HotelFunnelNavigationHelper.HOTEL_RESULTS_SCREEN_NAVIGATION_NAME);
  }

  static navigateToHotelOpenResultsScreen(): void {
    navigation().navigate(HotelFunnelNavigationHelper.HOTEL_OPEN_RESULTS_SCREEN_NAVIGATION_NAME);
  }

  static replaceHotelOpenResultsScreen(): void {
    navigation().replace(HotelFunnelNavigationHelper.HOTEL_OPEN_RESULTS_SCREEN_NAVIGATION_NAME);
  }

  static navigateToRegularHotelFiltersScreen(): void {
    navigation().navigate(HotelFunnelNavigationHelper.HOTEL_FILTERS_SCREEN_NAVIGATION_NAME);
  }

  static navigateToHotelMapFiltersScreen(): void {
    navigation().navigate(HotelFunnelNavigationHelper.HOTEL_MAP_FILTERS_SCREEN_NAVIGATION_NAME);
  }

  static navigateToOpenHotelFiltersScreen(): void {
    navigation().navigate(HotelFunnelNavigationHelper.HOTEL_OPEN_FILTERS_SCREEN_NAVIGATION_NAME);
  }

  static navigateToHotelMapScreen(): void {
    navigation().navigate(HotelFunnelNavigationHelper.HOTEL_MAP_SCREEN_NAVIGATION_NAME);
  }
}
