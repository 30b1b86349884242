import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCopyToastOverlay } from '../../../../ui/components/toast/useCopyToastOverlay';
import type { BookingParking } from '../../bookingRecords';
import type { BookingDetailsRoutes } from '../../routes';
import { ancillaryEventTracker } from '../../timeline/ancillaries/ancillaryEventTracker';
import { useBookedTrip } from '../useBookedTrip';
import { useOnFirstShow } from '../useOnFirstShow';
import { ParkingDetails } from './ParkingDetails';

/** The booked place in an airport's car park. */
export default function ParkingDetailsScreen() {
  const { params } = useRoute<RouteProp<BookingDetailsRoutes, 'BookingsAncillaryParking'>>();
  const parking = useBookedTrip(params.bookingId).booking?.ancillaries?.parking;
  return parking ? <BookedParking bookingId={params.bookingId} parking={parking} /> : null;
}

function BookedParking({ bookingId, parking }: { bookingId: number; parking: BookingParking }) {
  const { pnr } = parking;
  const [copy, toast] = useCopyToastOverlay();
  useOnFirstShow(() => ancillaryEventTracker('ParkingDetailsShown', bookingId, pnr));
  return (
    <>
      <ParkingDetails
        {...parking}
        onPnrPress={() => {
          ancillaryEventTracker('ParkingPnrCopied', bookingId, pnr);
          copy(pnr);
        }}
      />
      {toast}
    </>
  );
}
