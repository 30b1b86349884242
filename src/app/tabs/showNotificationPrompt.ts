import {
  consumeNotificationModalFor,
  shouldShowNotificationModalFor,
} from '../../features/consent/notifications/notificationModal';
import { NotificationEntryPoint } from '../../features/consent/notifications/notificationStore';
import { FlashSalesNavigationHelper } from '../../navigation/helpers/flashSalesNavigationHelper';
import { navigationService } from '../../navigation/navigationService';
import { NavigationRouteNames } from '../../navigation/routeNames';

/** Lets the screen that the traveller comes to settle first. */
const PROMPT_DELAY_MS = 300;

const routes = {
  [NotificationEntryPoint.Onboarding]: NavigationRouteNames.OnboardingNotificationScreen,
  [NotificationEntryPoint.Deals]: FlashSalesNavigationHelper.DEALS_PUSH_NOTIFICATIONS_SCREEN_NAME,
} as const;

/** Offers push notifications where that is due. */
export async function showNotificationPrompt(entryPoint: NotificationEntryPoint): Promise<void> {
  if (await shouldShowNotificationModalFor(entryPoint)) {
    setTimeout(() => {
      // Only what the traveller has seen counts.
      if (navigationService.navigate(routes[entryPoint])) {
        consumeNotificationModalFor(entryPoint);
      }
    }, PROMPT_DELAY_MS);
  }
}
