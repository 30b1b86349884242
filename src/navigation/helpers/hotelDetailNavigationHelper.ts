import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { HotelRoutes } from '../../features/hotels/routes';
import type { NavigationService } from '../navigationService';
import { NavigationRouteNames as Routes } from '../routeNames';

type MealPlan = HotelRoutes['HotelDetailCancellationPolicyModal']['mealPlan'];

export const _hotelDetailNavigationHelper = (navigation: Pick<NavigationService, 'navigate'>) => ({
  navigateToHotelDetailScreen: (shouldTrackHdp: boolean) =>
    navigation.navigate(Routes.HotelDetailScreen, { shouldTrackHdp }),
  navigateToHotelDetailMapViewScreen: () => navigation.navigate(Routes.HotelDetailMap),
  navigateToHotelDetailGeneralInfoScreen: () => navigation.navigate(Routes.HotelDetailGeneralInfo),
  navigateToHotelDetailPropertyFacilitiesScreen: () =>
    navigation.navigate(Routes.HotelDetailPropertyFacilities),
  navigateToChooseRoomScreen: () => navigation.navigate(Routes.HotelDetailChooseRoom),
  navigateToRoomAmenitiesScreen: (roomId: string) =>
    navigation.navigate(Routes.HotelDetailRoomAmenities, { roomId }),
  navigateToHotelDetailCancellationPolicyScreen: (mealPlan: MealPlan) =>
    navigation.navigate(Routes.HotelDetailCancellationPolicyModal, { mealPlan }),
});

export type HotelDetailNavigationHelper = () => ReturnType<typeof _hotelDetailNavigationHelper>;

export const hotelDetailNavigationHelper: HotelDetailNavigationHelper = withDependencies(
  _hotelDetailNavigationHelper,
  ServiceKeys.NavigationService,
);
