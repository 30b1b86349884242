import { type Analytics, AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import { BottomTabTypes } from '../../navigation/routeNames';

const taps: Partial<Record<string, { app_screen_name: string; event_action: string }>> = {
  [BottomTabTypes.Home]: { app_screen_name: 'Home', event_action: 'explore' },
  [BottomTabTypes.Trips]: { app_screen_name: 'Bookings', event_action: 'booking' },
  [BottomTabTypes.Profile]: { app_screen_name: 'Account', event_action: 'account' },
  [BottomTabTypes.Deals]: { app_screen_name: 'Deals', event_action: 'deals' },
  [BottomTabTypes.Favourites]: { app_screen_name: 'Favourite', event_action: 'favourite' },
};

export function trackTabPress(
  routeName: string | undefined,
  analytics: Pick<Analytics, 'log'> = AnalyticsTrackerApi.getInstance(),
): void {
  const tap = routeName && taps[routeName];
  if (tap) {
    void analytics.log('tab_bar_click', tap);
  }
}
