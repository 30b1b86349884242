import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import { useCopyToastOverlay } from '../../../../ui/components/toast/useCopyToastOverlay';
import { BasicStatusBarStyle } from '../../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../../ui/statusBar/useStatusBar';
import { AppUrlsFactory } from '../../../../ui/utilities/appUrlsFactory';
import type { Booking, BookingHotel } from '../../bookingRecords';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventAction,
  BookingTrackingEventName,
} from '../../bookingTracking';
import type { BookingDetailsRoutes } from '../../routes';
import { openHotelGallery } from '../../timeline/hotel/openHotelGallery';
import { useMapLink } from '../../timeline/useMapLink';
import { getDetailsTrackingParameters } from '../getDetailsTrackingParameters';
import { useBookedTrip } from '../useBookedTrip';
import { useOnFirstShow } from '../useOnFirstShow';
import { useUrlNavigation } from '../useUrlNavigation';
import { BookingHotelDetailsContent } from './BookingHotelDetailsContent';

/** The booked hotel. */
export default function BookingHotelDetailsScreen() {
  const { params } = useRoute<RouteProp<BookingDetailsRoutes, 'BookingsHotelDetailsScreen'>>();
  useStatusBar(BasicStatusBarStyle.dark);
  return <BookingHotelDetailsContentContainer bookingId={params.bookingId} />;
}

export function BookingHotelDetailsContentContainer({ bookingId }: { bookingId: number }) {
  const { booking, isRefreshing } = useBookedTrip(bookingId);
  return booking?.hotel ? (
    <SafeBookingHotelDetailsContentContainer
      bookingId={bookingId}
      booking={booking}
      hotel={booking.hotel}
      isRefreshing={isRefreshing}
    />
  ) : null;
}

type SafeBookingHotelDetailsContentContainerProps = {
  bookingId: number;
  booking: Booking;
  hotel: BookingHotel;
  isRefreshing?: boolean;
};

export function SafeBookingHotelDetailsContentContainer({
  bookingId,
  booking,
  hotel,
  isRefreshing,
}: SafeBookingHotelDetailsContentContainerProps) {
  const { address, confirmationCode } = hotel;
  const { phoneNumber, email } = hotel.contact;
  const analytics = useAnalyticsTracker();
  const [copy, toast] = useCopyToastOverlay();
  const [call] = useUrlNavigation(AppUrlsFactory.buildPhoneCallAction(phoneNumber), [hotel]);
  const [writeEmail] = useUrlNavigation(AppUrlsFactory.buildEmailAction(email), [hotel]);
  const showOnMap = useMapLink(address.coords.latitude, address.coords.longitude);

  const trackingParams = getDetailsTrackingParameters(booking, BookingTrackingAppScreen.BookingHotelDetails);
  const logAction = (event_action: BookingTrackingEventAction) =>
    void analytics.log(BookingTrackingEventName.HotelDetailsCta, { ...trackingParams, event_action });
  useOnFirstShow(() => void analytics.log(BookingTrackingEventName.HotelDetailsShown, trackingParams));

  return (
    <>
      <BookingHotelDetailsContent
        bookingId={bookingId}
        isRefreshing={isRefreshing}
        contactEmail={booking.contact.email}
        hotel={hotel}
        trackingParams={trackingParams}
        onEmailPress={writeEmail}
        onEmailLongPress={() => copy(email)}
        onContactPress={call}
        onContactLongPress={() => copy(phoneNumber)}
        onMapsPress={() => {
          logAction(BookingTrackingEventAction.HotelAddress);
          showOnMap().catch(() => undefined);
        }}
        onMapsLongPress={() => copy(address.fullAddress)}
        onDescriptionPress={() => BookingNavigationHelper.navigateToBookingHotelDescription(bookingId)}
        onConfirmationCopyPress={() => copy(confirmationCode)}
        navigateToGallery={() => {
          logAction(BookingTrackingEventAction.HotelGallery);
          openHotelGallery(booking.id, hotel);
        }}
      />
      {toast}
    </>
  );
}
