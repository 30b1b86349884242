import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { bookingsStore } from '../../../../core/stores/bookingsStore';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import { buildGalleryImages } from '../../../gallery/buildGalleryImages';
import { GalleryNavigationHelper } from '../../../gallery/galleryNavigationHelper';
import type { Booking, BookingHotel } from '../../bookingRecords';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventAction,
  BookingTrackingEventLabel,
  BookingTrackingEventName,
} from '../../bookingTracking';
import { getBookingScreenParams } from '../bookingTrackingParameters';
import { tripDetailsSelectorById } from '../tripSelectors';
import { useMapLink } from '../useMapLink';
import { BookingTripHotelCard } from './BookingTripHotelCard';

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
    const eventParams = {
      booking_id: String(bookingId),
      app_screen_name: BookingTrackingAppScreen.BookingHotelImageGallery,
    };
    GalleryNavigationHelper.navigateToGalleryScreen(
      buildGalleryImages(hotel.images.flatMap(({ url }) => url ?? [])),
      hotel.name ?? '',
      undefined,
      undefined,
      {
        mountEvent: { eventName: BookingTrackingEventName.HotelGalleryShown, eventParams },
        closeEvent: {
          eventName: BookingTrackingEventName.HotelGalleryCta,
          eventParams: {
            ...eventParams,
            event_action: BookingTrackingEventAction.Click,
            event_label: BookingTrackingEventLabel.Close,
          },
        },
      },
    );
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
