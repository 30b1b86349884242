import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { bookingsStore } from '../../../../core/stores/bookingsStore';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import type { Booking, BookingHotel } from '../../bookingRecords';
import { BookingTrackingEventAction, BookingTrackingEventName } from '../../bookingTracking';
import { getBookingScreenParams } from '../bookingTrackingParameters';
import { tripDetailsSelectorById } from '../tripSelectors';
import { useMapLink } from '../useMapLink';
import { BookingTripHotelCard } from './BookingTripHotelCard';
import { openHotelGallery } from './openHotelGallery';

type Props = { bookingId: number; onCopy?: (text: string) => void };

export function BookingTripHotelCardContainer({ bookingId, onCopy = () => undefined }: Props) {
  const booking = bookingsStore(tripDetailsSelectorById(bookingId))?.legacy;
  return booking?.hotel ? (
    <SafeBookingTripHotelCardContainer
      bookingId={bookingId}
      booking={booking}
      hotel={booking.hotel}
      onCopy={onCopy}
    />
  ) : null;
}

type SafeProps = Required<Props> & { booking: Booking; hotel: BookingHotel };

export function SafeBookingTripHotelCardContainer({ bookingId, booking, hotel, onCopy }: SafeProps) {
  const analytics = useAnalyticsTracker();
  const { latitude, longitude } = hotel.address.coords;
  const openMap = useMapLink(latitude, longitude);
  const logTap = (action: BookingTrackingEventAction) =>
    void analytics.log(BookingTrackingEventName.BookingDetailsCta, {
      ...getBookingScreenParams(bookingId, booking),
      event_action: action,
    });

  const openGallery = () => {
    logTap(BookingTrackingEventAction.HotelGallery);
    openHotelGallery(bookingId, hotel);
  };

  return (
    <BookingTripHotelCard
      hotel={hotel}
      onGalleryPress={openGallery}
      onMapPress={() => {
        logTap(BookingTrackingEventAction.HotelAddress);
        // The failure is recorded already.
        openMap().catch(() => undefined);
      }}
      onMapLongPress={() => onCopy(hotel.address.fullAddress ?? '')}
      onPress={() => {
        logTap(BookingTrackingEventAction.HotelDetails);
        BookingNavigationHelper.navigateToBookingHotelDetails(bookingId);
      }}
    />
  );
}
