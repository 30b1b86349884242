import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { NavigationService } from '../navigationService';
import { NavigationRouteNames } from '../routeNames';

export const _favouritesNavigationHelper = (
  navigation: Pick<NavigationService, 'navigate' | 'popToTop'>,
) => ({
  navigateToFavouritesMainScreen: () => {
    navigation.popToTop();
    navigation.navigate(NavigationRouteNames.FavouritesCitiesScreen);
  },
  navigateToFavouritesListScreen: (internalCityId: number, cityName: string) =>
    navigation.navigate(NavigationRouteNames.FavouritesHotelsScreen, { internalCityId, cityName }),
});

export type FavouritesNavigationHelper = () => ReturnType<typeof _favouritesNavigationHelper>;

export const favouritesNavigationHelper: FavouritesNavigationHelper = withDependencies(
  _favouritesNavigationHelper,
  ServiceKeys.NavigationService,
);
