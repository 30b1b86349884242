import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { NavigationService } from '../navigationService';
import { NavigationRouteNames } from '../routeNames';

export const _checkoutNavigationHelper = (navigation: Pick<NavigationService, 'navigate'>) => ({
  navigateToHotelCheckoutScreen: () => navigation.navigate(NavigationRouteNames.HotelCheckoutScreen),
});

export type CheckoutNavigationHelper = () => ReturnType<typeof _checkoutNavigationHelper>;

export const checkoutNavigationHelper: CheckoutNavigationHelper = withDependencies(
  _checkoutNavigationHelper,
  ServiceKeys.NavigationService,
);
