import { FeatureFlagKey } from '../../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../../core/config/featureFlags/featureFlags';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { Analytics } from '../../../../core/services/analytics/analyticsTrackerApi';
import type { DateToUnixConverter } from '../../../../core/services/dates/dateToUnixConverter';
import type { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import type { TrackingSubsources } from '../../../../core/stores/trackingSubsources';
import type { getSanitizedHotelSearchPreferences } from '../../../search/model/getSanitizedHotelSearchPreferences';
import type { SearchMask } from '../../../search/model/searchRecords';
import { type Booking, BookingProductType, BookingStatus } from '../../bookingRecords';
import {
  type BookingTrackingAppScreen,
  type BookingTrackingEventLabel,
  BookingTrackingEventName,
} from '../../bookingTracking';
import type { AdaptBookingToHotelPreferences, GetHotelCrossSellingDates } from '../../data/hotelCrossSelling';

// Who booked only a flight is offered a hotel where it leads. A booking's dates hold wall clocks read as UTC, so the
// days are cut in UTC too.

export function _shouldShowCrossSellHotel(
  dateReader: Pick<DateToUnixConverter, 'convertFromFullDate'>,
  dates: Pick<UnixDateGenerator, 'isSameInDays'>,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  { isUpcoming, status, productType, startJourneyDate, endJourneyDate }: Booking,
): boolean {
  return (
    isFeatureFlagEnabled(FeatureFlagKey.CrossSelling) &&
    isUpcoming &&
    status === BookingStatus.Confirmed &&
    productType === BookingProductType.Flight &&
    !dates.isSameInDays(
      dateReader.convertFromFullDate(startJourneyDate),
      dateReader.convertFromFullDate(endJourneyDate),
    )
  );
}

export const shouldShowCrossSellHotel: (booking: Booking) => boolean = withDependencies(
  _shouldShowCrossSellHotel,
  ServiceKeys.DateToUnixConverter,
  ServiceKeys.UnixDateGeneratorUtc,
  ServiceKeys.IsFeatureFlagEnabled,
);

export function _getBookingMaxStayDuration(
  getDates: GetHotelCrossSellingDates,
  dates: Pick<UnixDateGenerator, 'subtractTime' | 'getDaysInBetween'>,
  booking: Booking,
): number {
  const [checkIn, checkOut] = getDates(booking).map((date) => dates.subtractTime(date));
  return dates.getDaysInBetween(checkIn, checkOut);
}

/** The nights between the landing and the flight back. */
export const getBookingMaxStayDuration: (booking: Booking) => number = withDependencies(
  _getBookingMaxStayDuration,
  ServiceKeys.GetHotelCrossSellingDates,
  ServiceKeys.UnixDateGeneratorUtc,
);

export type CrossSellOptions = {
  subsource: (typeof TrackingSubsources)[keyof typeof TrackingSubsources];
  screenName: BookingTrackingAppScreen;
  label: BookingTrackingEventLabel;
};

export function _openCrossSellHotel(
  showResults: (search: SearchMask) => unknown,
  adaptBooking: AdaptBookingToHotelPreferences,
  sanitize: typeof getSanitizedHotelSearchPreferences,
  analytics: Pick<Analytics, 'log'>,
  booking: Booking,
  { subsource, screenName, label }: CrossSellOptions,
): void {
  const search = adaptBooking(booking, subsource);
  if (search) {
    void analytics.log(BookingTrackingEventName.CrossSellingClicked, {
      event_label: label,
      app_screen_name: screenName,
      booking_id: booking.id,
    });
    showResults(sanitize(search));
  }
}

/** Searches hotels for the stay; nothing opens for a booking without a flight. */
export const openCrossSellHotel: (booking: Booking, options: CrossSellOptions) => void = withDependencies(
  _openCrossSellHotel,
  ServiceKeys.ShowHotelResults,
  ServiceKeys.AdaptBookingToHotelPreferences,
  ServiceKeys.GetSanitizedHotelSearchPreferences,
  ServiceKeys.AnalyticsTrackerApi,
);
