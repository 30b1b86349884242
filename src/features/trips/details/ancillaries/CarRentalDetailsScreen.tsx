import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCopyToastOverlay } from '../../../../ui/components/toast/useCopyToastOverlay';
import type { BookingCarRental } from '../../bookingRecords';
import type { BookingDetailsRoutes } from '../../routes';
import { ancillaryEventTracker } from '../../timeline/ancillaries/ancillaryEventTracker';
import { useBookedTrip } from '../useBookedTrip';
import { useOnFirstShow } from '../useOnFirstShow';
import { CarRentalDetails } from './CarRentalDetails';

/** The booked hire car. */
export default function CarRentalDetailsScreen() {
  const { params } = useRoute<RouteProp<BookingDetailsRoutes, 'BookingsAncillaryRentalCar'>>();
  const carRental = useBookedTrip(params.bookingId).booking?.ancillaries?.carRental;
  return carRental ? <BookedCarRental bookingId={params.bookingId} carRental={carRental} /> : null;
}

function BookedCarRental({ bookingId, carRental }: { bookingId: number; carRental: BookingCarRental }) {
  const { pickup, dropoff, pnr } = carRental;
  const [copy, toast] = useCopyToastOverlay();
  useOnFirstShow(() => ancillaryEventTracker('CarRentalDetailsShown', bookingId, pnr));
  return (
    <>
      <CarRentalDetails
        {...carRental}
        pickupDate={pickup.date}
        pickupLocationName={pickup.locationName}
        dropoffDate={dropoff.date}
        dropoffLocationName={dropoff.locationName}
        onPnrPress={() => {
          ancillaryEventTracker('CarRentalPnrCopied', bookingId, pnr);
          copy(pnr);
        }}
      />
      {toast}
    </>
  );
}
