import { FeatureFlagKey } from '../../../../core/config/featureFlags/featureFlagKey';
import { useFeatureFlag } from '../../../../core/config/featureFlags/useFeatureFlag';
import type { AnalyticsParameters } from '../../../../core/services/analytics/analyticsTracker';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import { ProfileAreaNavigationHelper } from '../../../../navigation/helpers/profileAreaNavigationHelper';
import type { IconName } from '../../../../ui/components/icons/icons';
import { CommonArrowItem } from '../../../../ui/components/lists/commonArrowItem';
import { BookingProductType } from '../../bookingRecords';
import { BookingTrackingEventAction, type BookingTrackingEventName } from '../../bookingTracking';
import type { TripDetailsItem } from '../../tripRecords';
import { openBookingWebPage } from '../openBookingWebPage';
import { addToCalendar } from './addToCalendar';
import { BookingMoreOptions } from './BookingMoreOptions';

type BookingMoreOptionsListProps = {
  bookingId: number;
  contactEmail?: string;
  /** Taps are logged only when both are given. */
  trackingEventName?: BookingTrackingEventName;
  trackingParams?: AnalyticsParameters;
  tripDetails?: TripDetailsItem;
};

/** What else can be done with a booking. */
export function BookingMoreOptionsList({
  bookingId,
  contactEmail = '',
  trackingEventName,
  trackingParams,
  tripDetails,
}: BookingMoreOptionsListProps) {
  const analytics = useAnalyticsTracker();
  const hasCalendar = useFeatureFlag(FeatureFlagKey.AddToCalendarEnabled);

  const makeItem = (
    titleKey: TranslationKey,
    icon: IconName,
    act: () => void,
    eventAction?: BookingTrackingEventAction,
  ) =>
    new CommonArrowItem(
      getLocalizedValueFor(titleKey),
      () => {
        if (eventAction && trackingEventName && trackingParams) {
          void analytics.log(trackingEventName, { ...trackingParams, event_action: eventAction });
        }
        act();
      },
      false,
      icon,
    );

  const { productType, cancellationPolicy } = tripDetails?.legacy ?? {};
  const isOnAirlinesSite = tripDetails?.itineraries.some(
    ({ checkInInfo }) => checkInInfo.procedures.length > 0,
  );
  const items = [
    makeItem(
      'app.my_bookings.timeline.manage_booking',
      'gear',
      () => openBookingWebPage(bookingId),
      BookingTrackingEventAction.ManageBooking,
    ),
    cancellationPolicy &&
      productType === BookingProductType.Hotel &&
      makeItem(
        'mobile_app.trip_details.more_options.cancellation_policy',
        'cancellation',
        () => BookingNavigationHelper.navigateToBookingCancellationPolicy(cancellationPolicy),
        BookingTrackingEventAction.CancellationPolicy,
      ),
    hasCalendar &&
      tripDetails?.isUpcoming &&
      makeItem('mobile_app.bookings.calendar.add_to_calendar', 'calendarFilled', () =>
        addToCalendar(tripDetails),
      ),
    isOnAirlinesSite &&
      makeItem(
        'mobile_app.trip_details.more_options.find_on_airline',
        'searchDetail',
        () => BookingNavigationHelper.navigateToFindFlightsOnAirline(bookingId),
        BookingTrackingEventAction.FindFlightOnAirlineWebsite,
      ),
    makeItem(
      'app.my_bookings.need_help',
      'assistance_filled',
      () =>
        ProfileAreaNavigationHelper.navigateToNeedHelpScreen([
          { bookingId: String(bookingId), contactEmail },
        ]),
      BookingTrackingEventAction.Assistance,
    ),
  ].filter((item) => item instanceof CommonArrowItem);

  return <BookingMoreOptions title={getLocalizedValueFor('app.my_bookings.more_options')} items={items} />;
}
