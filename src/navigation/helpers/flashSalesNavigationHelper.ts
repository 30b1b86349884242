import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

export class FlashSalesNavigationHelper {
  /** The deals tab. */
  static readonly FLASH_SALES_SCREEN_NAME = 'FlashSalesScreen';
  static readonly FLASH_SALES_FILTERS_SCREEN_NAVIGATION_NAME = 'FlashSalesFiltersScreen';
  static readonly DEALS_PUSH_NOTIFICATIONS_SCREEN_NAME = 'DealsPushNotificationsScreen';

  static navigateToFiltersScreen(): void {
    navigation().navigate(FlashSalesNavigationHelper.FLASH_SALES_FILTERS_SCREEN_NAVIGATION_NAME);
  }

  static navigateToDealsPushNotifications(): void {
    navigation().navigate(FlashSalesNavigationHelper.DEALS_PUSH_NOTIFICATIONS_SCREEN_NAME);
  }

  static navigateToDealsHub(): void {
    navigation().navigate(FlashSalesNavigationHelper.FLASH_SALES_SCREEN_NAME);
  }
}
