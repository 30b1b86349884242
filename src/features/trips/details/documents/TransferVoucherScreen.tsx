import { type RouteProp, useRoute } from '@react-navigation/native';
import type { BookingDetailsRoutes } from '../../routes';
import { ancillaryEventTracker } from '../../timeline/ancillaries/ancillaryEventTracker';
import { useBookedTrip } from '../useBookedTrip';
import { getTransferVoucher, resetTransferVoucher, shareTransferVoucher } from './documentActions';
import { AncillaryDocumentErrorBody, TransferVoucherPdfBody } from './documentBodies';
import { getTransferReference } from './getTransferReference';
import { type DocumentKind, useDocument } from './useDocument';

const transferVoucher: DocumentKind<number> = {
  field: 'transferVoucher',
  load: getTransferVoucher,
  reset: resetTransferVoucher,
  share: shareTransferVoucher,
  skipsCacheOnRetry: false,
};

export default function TransferVoucherScreen() {
  const { params } = useRoute<RouteProp<BookingDetailsRoutes, 'TransferVoucherScreen'>>();
  return <TransferVoucher key={params.bookingId} {...params} />;
}

function TransferVoucher({ bookingId }: BookingDetailsRoutes['TransferVoucherScreen']) {
  const transfer = useBookedTrip(bookingId).booking?.ancillaries?.transfer;
  const track = (action: 'VoucherShare' | 'VoucherShownError') =>
    transfer && ancillaryEventTracker(action, bookingId, getTransferReference(transfer));
  const { rawData, hasFailed, onError, retry } = useDocument(
    transferVoucher,
    bookingId,
    transfer !== undefined,
    () => track('VoucherShare'),
  );

  return hasFailed || !transfer ? (
    <AncillaryDocumentErrorBody
      bodyKey="mobile_app.bookings.ancillaries.transfer.voucher.dowload.error.body"
      onPress={retry}
      onMountLogEvent={() => track('VoucherShownError')}
    />
  ) : (
    <TransferVoucherPdfBody
      rawData={rawData}
      bookingId={bookingId}
      pnr={transfer.pnr}
      supplierPnr={transfer.supplierPnr}
      onError={onError}
    />
  );
}
