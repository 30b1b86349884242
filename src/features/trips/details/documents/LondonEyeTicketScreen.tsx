import { type RouteProp, useRoute } from '@react-navigation/native';
import type { BookingDetailsRoutes } from '../../routes';
import { ancillaryEventTracker } from '../../timeline/ancillaries/ancillaryEventTracker';
import { useBookedTrip } from '../useBookedTrip';
import { getLondonEyeTicket, resetLondonEyeTicket, shareLondonEyeTicket } from './documentActions';
import { AncillaryDocumentErrorBody, LondonEyeTicketPdfBody } from './documentBodies';
import { type DocumentKind, useDocument } from './useDocument';

const londonEyeTicket: DocumentKind<number> = {
  field: 'londonEyeTicket',
  load: getLondonEyeTicket,
  reset: resetLondonEyeTicket,
  share: shareLondonEyeTicket,
  skipsCacheOnRetry: false,
};

export default function LondonEyeTicketScreen() {
  const { params } = useRoute<RouteProp<BookingDetailsRoutes, 'LondonEyeTicketScreen'>>();
  return <LondonEyeTicket key={params.bookingId} {...params} />;
}

function LondonEyeTicket({ bookingId }: BookingDetailsRoutes['LondonEyeTicketScreen']) {
  const isBooked = useBookedTrip(bookingId).booking?.ancillaries?.londonEye !== undefined;
  const track = (action: 'LondonEyeShare' | 'LondonEyeShownError') =>
    isBooked && ancillaryEventTracker(action, bookingId);
  const { rawData, hasFailed, onError, retry } = useDocument(londonEyeTicket, bookingId, isBooked, () =>
    track('LondonEyeShare'),
  );

  return hasFailed || !isBooked ? (
    <AncillaryDocumentErrorBody
      bodyKey="mobile_app.bookings.ancillaries.london_eye.download.error.body"
      onPress={retry}
      onMountLogEvent={() => track('LondonEyeShownError')}
    />
  ) : (
    <LondonEyeTicketPdfBody rawData={rawData} bookingId={bookingId} onError={onError} />
  );
}
