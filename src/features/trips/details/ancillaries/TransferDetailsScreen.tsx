import { type RouteProp, useRoute } from '@react-navigation/native';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import { useCopyToastOverlay } from '../../../../ui/components/toast/useCopyToastOverlay';
import { AppUrlsFactory } from '../../../../ui/utilities/appUrlsFactory';
import type { BookingFlight, BookingTransfer } from '../../bookingRecords';
import { getArrival } from '../../data/bookingFlightLegHelpers';
import type { BookingDetailsRoutes } from '../../routes';
import { ancillaryEventTracker } from '../../timeline/ancillaries/ancillaryEventTracker';
import { getTransferReference } from '../documents/getTransferReference';
import { useBookedTrip } from '../useBookedTrip';
import { useOnFirstShow } from '../useOnFirstShow';
import { useUrlNavigation } from '../useUrlNavigation';
import { TransferDetails } from './TransferDetails';
import { useTransferDuration } from './useTransferDuration';

/** The ride between airport and hotel, and back. */
export default function TransferDetailsScreen() {
  const { params } = useRoute<RouteProp<BookingDetailsRoutes, 'BookingsAncillaryTransferScreen'>>();
  const { booking } = useBookedTrip(params.bookingId);
  const transfer = booking?.ancillaries?.transfer;
  return transfer ? (
    <BookedTransfer bookingId={params.bookingId} transfer={transfer} flight={booking.flight} />
  ) : null;
}

type BookedTransferProps = { bookingId: number; transfer: BookingTransfer; flight?: BookingFlight };

function BookedTransfer({ bookingId, transfer, flight }: BookedTransferProps) {
  const { reconfirmationPhoneNumber, emergencyPhoneNumber, destination, transferTime } = transfer;
  const [outbound, inbound] = flight?.legs ?? [];
  const duration = useTransferDuration(transferTime);
  const [copy, toast] = useCopyToastOverlay();
  const [callContact] = useUrlNavigation(AppUrlsFactory.buildPhoneCallAction(reconfirmationPhoneNumber), [
    reconfirmationPhoneNumber,
  ]);
  const [callEmergency] = useUrlNavigation(AppUrlsFactory.buildPhoneCallAction(emergencyPhoneNumber), [
    emergencyPhoneNumber,
  ]);
  const track = (action: 'TransferDetailsShown' | 'CopyLocation' | 'VoucherClicked') =>
    ancillaryEventTracker(action, bookingId, getTransferReference(transfer));
  useOnFirstShow(() => track('TransferDetailsShown'));

  return (
    <>
      <TransferDetails
        destination={destination}
        outBoundDate={outbound?.arrivalTime}
        inBoundDate={inbound?.departureTime}
        // The ride begins where the traveller lands, even when the way back leaves from another airport.
        outBoundLocation={outbound && getArrival(outbound).airport.name}
        duration={duration}
        supplier={transfer.supplier}
        transferDescription={transfer.transferDescription}
        voucherLink={transfer.voucherLink}
        emergencyPhoneNumber={emergencyPhoneNumber}
        reconfirmationPhoneNumber={reconfirmationPhoneNumber}
        onReconfirmationPhoneNumberPress={callContact}
        onReconfirmationPhoneNumberLongPress={() => copy(reconfirmationPhoneNumber)}
        onEmergencyPhoneNumberPress={callEmergency}
        onEmergencyPhoneNumberLongPress={() => copy(emergencyPhoneNumber)}
        onDestinationAddressPress={() => {
          copy(destination?.address);
          track('CopyLocation');
        }}
        onViewVoucherPress={() => {
          BookingNavigationHelper.navigateToTransferVoucher(bookingId);
          track('VoucherClicked');
        }}
      />
      {toast}
    </>
  );
}
