import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { NavigationRouteNames } from '../routeNames';

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

export class AuthenticationNavigationHelper {
  static readonly AUTHENTICATION_AREA_NAVIGATOR_NAME = 'AuthenticationArea';
  static readonly INCENTIVE_TO_LOG_IN_SCREEN_NAVIGATOR_NAME = 'IncentiveToLogInScreen';
  static readonly ALMOST_DONE_CONFIRMATION_SCREEN_NAVIGATOR_NAME = 'AlmostDoneScreen';

  /** `startingScreen` is the route of the screen that asks. */
  static navigateToIncentiveToLoginScreen(startingScreen: string): void {
    navigation().navigate(AuthenticationNavigationHelper.AUTHENTICATION_AREA_NAVIGATOR_NAME, {
      screen: AuthenticationNavigationHelper.INCENTIVE_TO_LOG_IN_SCREEN_NAVIGATOR_NAME,
      params: { startingScreen },
    });
  }

  static navigateToAlmostDoneConfirmationScreen(): void {
    navigation().navigate(AuthenticationNavigationHelper.ALMOST_DONE_CONFIRMATION_SCREEN_NAVIGATOR_NAME);
  }

  static navigateToRoot(): void {
    navigation().navigate(NavigationRouteNames.MainBottomTab);
  }
}
