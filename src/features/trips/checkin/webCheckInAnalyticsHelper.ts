import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { AnalyticsParameters } from '../../../core/services/analytics/analyticsTracker';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import { HeaderBackType } from '../../../ui/components/header/headerBackType';
import {
  WebCheckInEventAction,
  WebCheckInEventLabel,
  WebCheckInEventName,
  WebCheckInScreenName,
} from './webCheckInTracking';

type EventName = (typeof WebCheckInEventName)[keyof typeof WebCheckInEventName];

/** Doesn't wait for the trackers. */
const log = withDependencies(
  (analytics: Pick<Analytics, 'log'>, event: EventName, parameters: AnalyticsParameters) =>
    void analytics.log(event, parameters),
  ServiceKeys.AnalyticsTrackerApi,
);

/** An operation that logs what `describe` makes of its arguments. */
const logging =
  <A extends unknown[]>(event: EventName, describe: (...args: A) => AnalyticsParameters) =>
  (...args: A): void =>
    log(event, describe(...args));

export const webCheckInAnalyticsHelper = {
  trackWebCheckInCopyValue: logging(WebCheckInEventName.CTA, () => ({
    event_action: WebCheckInEventAction.Copy,
    app_screen_name: WebCheckInScreenName.FlightCheckIn,
  })),

  trackWebCheckInBackButton: logging(
    WebCheckInEventName.CTA,
    (screenName: WebCheckInScreenName, backType?: HeaderBackType) => ({
      event_action: WebCheckInEventAction.Click,
      app_screen_name: screenName,
      event_label:
        backType === HeaderBackType.cross ? WebCheckInEventLabel.Close : WebCheckInEventLabel.Cancel,
    }),
  ),

  trackWebCheckInHopSelection: logging(
    WebCheckInEventName.CTA,
    (hopId: number | undefined, label: string) => ({
      event_action: WebCheckInEventAction.Click,
      app_screen_name: WebCheckInScreenName.AirlineChoice,
      event_label: label,
      ...(hopId === undefined ? {} : { hopId: String(hopId) }),
    }),
  ),

  trackWebCheckInShown: logging(
    WebCheckInEventName.Shown,
    (screenName: WebCheckInScreenName, parameters: AnalyticsParameters = {}) => ({
      ...parameters,
      app_screen_name: screenName,
    }),
  ),

  trackWebCheckOpenSiteCta: logging(
    WebCheckInEventName.OpenSiteCtaTap,
    (screenName: WebCheckInScreenName, parameters: AnalyticsParameters = {}) => ({
      ...parameters,
      app_screen_name: screenName,
    }),
  ),

  trackWebCheckInHelp: logging(WebCheckInEventName.Help, (parameters: AnalyticsParameters = {}) => ({
    ...parameters,
    app_screen_name: WebCheckInScreenName.BookingDetails,
    event_action: WebCheckInEventAction.Closed,
  })),

  trackWebCheckInStart: logging(WebCheckInEventName.Start, (parameters: AnalyticsParameters = {}) => ({
    ...parameters,
    app_screen_name: WebCheckInScreenName.BookingDetails,
    event_action: WebCheckInEventAction.Start,
  })),
};
