import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { NavigationService } from '../navigationService';
import { NavigationRouteNames } from '../routeNames';

export const _mainNavigatorHelper = (navigation: Pick<NavigationService, 'navigate'>) => ({
  navigateToHomeScreen: () => navigation.navigate(NavigationRouteNames.HomeTab),
});

export type MainNavigatorHelper = () => ReturnType<typeof _mainNavigatorHelper>;

export const mainNavigatorHelper: MainNavigatorHelper = withDependencies(
  _mainNavigatorHelper,
  ServiceKeys.NavigationService,
);
