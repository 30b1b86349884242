import { type Analytics, AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';

export const HomeAnalyticsHelperKeys = {
  PageShown: 'page_shown',
  ScreenView: 'screen_view',
  HomeScreen: 'home',
} as const;

export const homeAnalyticsHelper = {
  /** The navigation leaves the home out: these are its only view events. */
  logHomeShown(tracker: Pick<Analytics, 'log'> = AnalyticsTrackerApi.getInstance()): void {
    const parameters = { app_screen_name: HomeAnalyticsHelperKeys.HomeScreen };
    void tracker.log(HomeAnalyticsHelperKeys.PageShown, parameters);
    void tracker.log(HomeAnalyticsHelperKeys.ScreenView, parameters);
  },
};
