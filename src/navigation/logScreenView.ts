/*
 * Sends a route's name to analytics as a screen view, unless the route is on the list of those to
 * skip. navigationService uses the wrapped function as its default logger.
 */
import { atomicAction } from '../core/di/atomicAction';
import { AnalyticsTrackerApi } from '../core/services/analytics/analyticsTrackerApi';
import { NavigationRouteNames } from './routeNames';

/** They log a screen view of their own, with the search that they show. */
const screensWithOwnScreenView: readonly string[] = [
  'FlightResults',
  'FlightContactInfo',
  'FlightCartTravellers',
  'FlightCartFareScreen',
  'HotelResults',
  'HotelOpenResults',
  'DpResults',
  'DpOpenResults',
  NavigationRouteNames.HomeTab,
];

/**
 * The defaults are evaluated at each call that leaves them out, so importing doesn't fetch the
 * tracker.
 */
export const _logScreenView = function logScreenView(
  routeName: string,
  analytics: Pick<AnalyticsTrackerApi, 'logScreenView'> = AnalyticsTrackerApi.getInstance(),
  routesToSkip: readonly string[] = screensWithOwnScreenView,
): void {
  if (!routesToSkip.includes(routeName)) {
    void analytics.logScreenView(routeName, routeName);
  }
};

export const logScreenView = atomicAction(_logScreenView);
