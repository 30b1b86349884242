import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

/** Opens the screens between a package search and a package. */
export class DpFunnelNavigationHelper {
  static readonly DP_RESULTS_SCREEN_NAVIGATION_NAME = 'DpResults';
  static readonly DP_FILTERS_SCREEN_NAVIGATION_NAME = 'DpFilters';
  static readonly DP_OPEN_RESULTS_SCREEN_NAVIGATION_NAME = 'DpOpenResults';
  static readonly DP_OPEN_FILTERS_SCREEN_NAVIGATION_NAME = 'DpOpenFilters';
  static readonly DP_MAP_SCREEN_NAVIGATION_NAME = 'DpMapScreen';
  static readonly DP_MAP_FILTERS_SCREEN_NAVIGATION_NAME = 'DpMapFiltersScreen';

  static navigateToDpResultsScreen(): void {
    navigation().navigate(DpFunnelNavigationHelper.DP_RESULTS_SCREEN_NAVIGATION_NAME);
  }

  static replaceDpResultsScreen(): void {
    navigation().replace(DpFunnelNavigationHelper.DP_RESULTS_SCREEN_NAVIGATION_NAME);
  }

  static navigateToRegularDpFiltersScreen(): void {
    navigation().navigate(DpFunnelNavigationHelper.DP_FILTERS_SCREEN_NAVIGATION_NAME);
  }

  static navigateToDpMapFiltersScreen(): void {
    navigation().navigate(DpFunnelNavigationHelper.DP_MAP_FILTERS_SCREEN_NAVIGATION_NAME);
  }

  static navigateToDpOpenResultsScreen(): void {
    navigation().navigate(DpFunnelNavigationHelper.DP_OPEN_RESULTS_SCREEN_NAVIGATION_NAME);
  }

  static replaceDpOpenResultsScreen(): void {
    navigation().replace(DpFunnelNavigationHelper.DP_OPEN_RESULTS_SCREEN_NAVIGATION_NAME);
  }

  static navigateToOpenDpFiltersScreen(): void {
    navigation().navigate(DpFunnelNavigationHelper.DP_OPEN_FILTERS_SCREEN_NAVIGATION_NAME);
  }

  static navigateToMapScreen(): void {
    navigation().navigate(DpFunnelNavigationHelper.DP_MAP_SCREEN_NAVIGATION_NAME);
  }
}
