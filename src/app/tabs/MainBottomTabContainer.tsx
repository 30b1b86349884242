import { useEffect } from 'react';
import { FeatureFlagKey } from '../../core/config/featureFlags/featureFlagKey';
import { useFeatureFlag } from '../../core/config/featureFlags/useFeatureFlag';
import { userStore } from '../../core/stores/userStore';
import { followSignOut } from '../../core/user/session/followSignOut';
import { NotificationEntryPoint } from '../../features/consent/notifications/notificationStore';
import { getTrips } from '../../features/trips/data/getTrips';
import { afterArrival } from '../../ui/utilities/afterArrival';
import { LaterToastNotification } from '../toast/laterToastNotification';
import { MainBottomTab } from './MainBottomTab';
import { showNotificationPrompt } from './showNotificationPrompt';
import { preloadOtherTabs } from './tabScreens';

/** The app's main screen, with the tabs that are switched on. */
export function MainBottomTabContainer() {
  useEffect(followSignOut, []);
  useEffect(
    () =>
      afterArrival(() => {
        // What can't be fetched now is fetched when it is opened.
        Promise.all([preloadOtherTabs(), LaterToastNotification.preload()]).catch(() => undefined);
        // From the device, so also without a network: they are there when the traveller opens their tab.
        if (userStore.getState().user.hasData()) {
          void getTrips();
        }
      }),
    [],
  );

  return (
    <MainBottomTab
      user={userStore((state) => state.user)}
      areDealsActive={useFeatureFlag(FeatureFlagKey.FlashSales)}
      areFavouritesActive={useFeatureFlag(FeatureFlagKey.Favourites)}
      showCorvantaDeals={useFeatureFlag(FeatureFlagKey.CorVantaDeals)}
      onShowOnboardingNotificationModal={() => showNotificationPrompt(NotificationEntryPoint.Onboarding)}
      onShowDealsNotificationModal={() => showNotificationPrompt(NotificationEntryPoint.Deals)}
    />
  );
}
