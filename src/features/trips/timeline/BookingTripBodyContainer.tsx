import { StyleSheet } from 'react-native';
import { resourceHelper } from '../../../core/resourceHelper';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { LoadableSectionTitle } from '../../../ui/components/lists/LoadableSectionTitle';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { BookingTrackingEventName } from '../bookingTracking';
import { BookingTripAncillariesCardContainer } from './ancillaries/BookingTripAncillariesCardContainer';
import { BookingScrollView } from './BookingScrollView';
import type { HeaderScrolling } from './BookingTripContent';
import { getBookingScreenParams } from './bookingTrackingParameters';
import { BookingTripFlightCardContainer } from './flights/BookingTripFlightCardContainer';
import { BookingTripNotificationContainer } from './header/BookingTripNotificationContainer';
import { BookingTripHotelCardContainer } from './hotel/BookingTripHotelCardContainer';
import { tripDetailsSelectorById } from './tripSelectors';

type Props = HeaderScrolling & { bookingId: number; onCopy: (text: string) => void };

export function BookingTripBodyContainer({ bookingId, onCopy, ...scrolling }: Props) {
  const tripDetails = bookingsStore(tripDetailsSelectorById(bookingId));
  const isRefreshing = bookingsStore(({ tripsDetails }) => resourceHelper.isRefreshing(tripsDetails));
  return (
    <BookingScrollView
      {...scrolling}
      bookingId={bookingId}
      contactEmail={tripDetails?.legacy.contact.email}
      trackingEventName={BookingTrackingEventName.BookingDetailsCta}
      trackingParams={getBookingScreenParams(bookingId, tripDetails?.legacy)}
      tripDetails={tripDetails}
    >
      <LoadableSectionTitle isRefreshing={isRefreshing} style={styles.title}>
        {getLocalizedValueFor('app.my_bookings.timeline.title')}
      </LoadableSectionTitle>
      <BookingTripNotificationContainer bookingId={bookingId} />
      <BookingTripFlightCardContainer bookingId={bookingId} />
      <BookingTripHotelCardContainer bookingId={bookingId} onCopy={onCopy} />
      <BookingTripAncillariesCardContainer bookingId={bookingId} />
    </BookingScrollView>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: LayoutDimensions.spacing5x, marginBottom: LayoutDimensions.spacing4x },
});
