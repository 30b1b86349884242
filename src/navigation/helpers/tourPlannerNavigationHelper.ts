import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

export class TourPlannerNavigationHelper {
  /** The tours, or an invitation to make one. */
  static readonly TOUR_PLANNER_SCREEN = 'TourPlannerName';
  static readonly TOUR_DETAILS_SCREEN = 'TourDetailsName';
  static readonly TOUR_SEARCH_SCREEN = 'TourSearchName';
  static readonly TOUR_DISCLAIMER_SCREEN = 'TourDisclaimerName';

  static navigateToTourPlanner(): void {
    navigation().navigate(TourPlannerNavigationHelper.TOUR_PLANNER_SCREEN);
  }

  static navigateToTourSearch(): void {
    navigation().navigate(TourPlannerNavigationHelper.TOUR_SEARCH_SCREEN);
  }

  static navigateToTourDisclaimer(): void {
    navigation().navigate(TourPlannerNavigationHelper.TOUR_DISCLAIMER_SCREEN);
  }

  /** Going back then leads past the screen that was replaced. */
  static navigateToTourDetails(tourId: string, replace: boolean): void {
    if (replace) {
      TourPlannerNavigationHelper.replaceToTourDetails(tourId);
    } else {
      TourPlannerNavigationHelper.goToTourDetails(tourId);
    }
  }

  static goToTourDetails(tourId: string): void {
    navigation().navigate(TourPlannerNavigationHelper.TOUR_DETAILS_SCREEN, { tourId });
  }

  static replaceToTourDetails(tourId: string): void {
    navigation().replace(TourPlannerNavigationHelper.TOUR_DETAILS_SCREEN, { tourId });
  }
}
