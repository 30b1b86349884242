/*
 * Handles the presses on the airline's check-in: the event is logged first, then the matching
 * screen opens. The choice between the two check-in screens is a function of its own, because the
 * failed bought check-in uses it too.
 */
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import { HeaderBackType } from '../../../../ui/components/header/headerBackType';
import type { TripDetailsItem, TripItinerary } from '../../tripRecords';
import { getTripDetailCheckInDefaultParams } from '../getTripDetailCheckInDefaultParams';
import type { webCheckInAnalyticsHelper } from '../webCheckInAnalyticsHelper';

type CheckInAnalytics = typeof webCheckInAnalyticsHelper;

/** A leg with several procedures lets the traveller choose an airline first. */
export function goToWebcheckInOrFindWebcheckInScreenUsing(
  legId: string,
  { itineraries, orderId }: TripDetailsItem,
): void {
  // An unknown leg or one without check-in info yields an empty list and is treated like a single
  // procedure: lengths 0 and 1 open the check-in directly, 2 or more open the choice.
  const procedures = itineraries.find(({ id }) => id === legId)?.checkInInfo?.procedures ?? [];
  if (procedures.length > 1) {
    BookingNavigationHelper.navigateToFindFlightCheckIn(orderId, legId);
  } else {
    BookingNavigationHelper.navigateToBookingCheckIn(orderId, legId, HeaderBackType.cross);
  }
}

/**
 * Asks for just the one tracking method it calls, so a small object is enough in its place.
 */
export function onCheckInInfoPress(
  tripDetails: TripDetailsItem,
  { id }: TripItinerary,
  analytics: Pick<CheckInAnalytics, 'trackWebCheckInStart'>,
): void {
  analytics.trackWebCheckInStart(getTripDetailCheckInDefaultParams(tripDetails, id));
  goToWebcheckInOrFindWebcheckInScreenUsing(id, tripDetails);
}

export function onWindowClosePress(
  tripDetails: TripDetailsItem,
  { id }: TripItinerary,
  analytics: Pick<CheckInAnalytics, 'trackWebCheckInHelp'>,
): void {
  analytics.trackWebCheckInHelp(getTripDetailCheckInDefaultParams(tripDetails, id));
  BookingNavigationHelper.navigateToBookingCheckInClosed();
}
