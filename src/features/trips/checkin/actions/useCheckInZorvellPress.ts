/*
 * Gives the bought check-in its press handler. The hook builds the tracking parameters for the
 * pressed leg, then looks the action up in a map and runs the function found there with trip, leg,
 * parameters and tracker. Depending on the action, that function opens the boarding documents, the
 * form for missing data or the airline's check-in.
 */
import { useCallback } from 'react';
import type { AnalyticsParameters } from '../../../../core/services/analytics/analyticsTracker';
import type { Analytics } from '../../../../core/services/analytics/analyticsTrackerApi';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import { WebViewAuthRequirement } from '../../../../navigation/webViewParameters';
import type { BookingFlightLeg } from '../../bookingRecords';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventAction,
  BookingTrackingEventName,
} from '../../bookingTracking';
import { getBookingFlightCheckInDefaultParams } from '../../timeline/bookingTrackingParameters';
import type { TripDetailsItem } from '../../tripRecords';
import { CheckInZorvellAction } from './checkInZorvellAction';
import { goToWebcheckInOrFindWebcheckInScreenUsing } from './openCheckIn';

type PressContext = {
  tripDetails: TripDetailsItem;
  leg: BookingFlightLeg;
  trackingParams: AnalyticsParameters;
  tracker: Pick<Analytics, 'log'>;
};

/**
 * Logs no event itself, so the tracking parameters stay unused on this path.
 */
function onBoardingPassPress({ tripDetails, leg }: PressContext): void {
  BookingNavigationHelper.navigateToBookingBoardingDocs(tripDetails.legacy.id, leg.legId);
}

function onSubmitInfoPress({ leg, trackingParams, tracker }: PressContext): void {
  // `void` marks the result as deliberately not awaited: navigation starts without waiting for the
  // log call.
  void tracker.log(BookingTrackingEventName.FlightFillDocsCtaTap, trackingParams);
  BookingNavigationHelper.navigateToBookingFlightFillDocuments(
    leg.checkIn,
    WebViewAuthRequirement.Authenticated,
  );
}

/** The service failed: the traveller checks in with the airline. */
function onDefaultToCheckInInfoPress({ tripDetails, leg, trackingParams, tracker }: PressContext): void {
  // event_action comes after the spread so that it wins over a value of the same name in the
  // shared parameters. It tells this start, after a failure, from an ordinary one.
  void tracker.log(BookingTrackingEventName.FlightCheckInCtaTap, {
    ...trackingParams,
    event_action: BookingTrackingEventAction.CheckInZorvellFailed,
  });
  goToWebcheckInOrFindWebcheckInScreenUsing(leg.legId, tripDetails);
}

/**
 * The Record type demands an entry for each enum member, so a new action doesn't compile until its
 * press is decided here.
 */
export const checkInZorvellCallbackActionMap: Readonly<
  Record<CheckInZorvellAction, (context: PressContext) => void>
> = {
  [CheckInZorvellAction.BoardingPass]: onBoardingPassPress,
  [CheckInZorvellAction.SubmitInfo]: onSubmitInfoPress,
  [CheckInZorvellAction.DefaultToManualCheckIn]: onDefaultToCheckInInfoPress,
  // Keeps the lookup total: a press with None does nothing instead of calling undefined.
  [CheckInZorvellAction.None]: () => undefined,
};

export function useCheckInZorvellPress(tripDetails: TripDetailsItem | undefined) {
  const tracker = useAnalyticsTracker();
  // The callback keeps its identity until the tracker or the trip changes. Leg and action are
  // arguments, so one callback serves different legs.
  return useCallback(
    (leg: BookingFlightLeg, action: CheckInZorvellAction) => {
      // The hook accepts an undefined trip, since it can't be called conditionally; until there is
      // one, presses are ignored.
      if (tripDetails) {
        const trackingParams = {
          ...getBookingFlightCheckInDefaultParams(tripDetails.legacy, leg),
          app_screen_name: BookingTrackingAppScreen.BookingFlightCheckInGroup,
        };
        checkInZorvellCallbackActionMap[action]({ tripDetails, leg, trackingParams, tracker });
      }
    },
    [tracker, tripDetails],
  );
}
