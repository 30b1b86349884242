import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { NativeShareService } from '../../../../core/services/share/nativeShareService';
import type { bookingsStore } from '../../../../core/stores/bookingsStore';
import type { LegacyBookingServiceFactory } from '../../data/backEnd/repositories';
import { tripDetailsSelectorById } from '../../timeline/tripSelectors';
import { empty, loadInto, shareFrom } from './documentFields';

// Every outcome ends in the store: nothing is returned, nothing fails.

type Store = Pick<typeof bookingsStore, 'getState' | 'setState'>;
type ShareService = Pick<NativeShareService, 'sharePdfData'>;

export const MISSING_BOARDING_PASS_ERROR_MESSAGE = 'missing boarding pass';
export const MISSING_TRANSFER_ERROR_MESSAGE = 'missing voucher';
export const MISSING_LONDON_EYE_MESSAGE = 'missing ticket';

function expectLink(link: string | undefined, message: string): string {
  if (!link) {
    throw new Error(message);
  }
  return link;
}

const getAncillaries = (store: Store, bookingId: number) =>
  tripDetailsSelectorById(bookingId)(store.getState())?.legacy.ancillaries;

export const _chooseBoardingPassDoc = function chooseBoardingPassDoc(
  store: Store,
  getService: LegacyBookingServiceFactory,
  url: string,
  skipCache = false,
) {
  return loadInto(store, 'selectedBoardingDoc', async () =>
    getService().getBoardingPassBase64Data(expectLink(url, MISSING_BOARDING_PASS_ERROR_MESSAGE), skipCache),
  );
};

export const _getTransferVoucher = function getTransferVoucher(
  store: Store,
  getService: LegacyBookingServiceFactory,
  bookingId: number,
  skipCache = false,
) {
  return loadInto(store, 'transferVoucher', async () => {
    const link = getAncillaries(store, bookingId)?.transfer?.voucherLink;
    return getService().getTransferVoucherBase64Data(
      expectLink(link, MISSING_TRANSFER_ERROR_MESSAGE),
      skipCache,
    );
  });
};

/** The link only tells that there are tickets: they are had by the booking's id. */
export const _getLondonEyeTicket = function getLondonEyeTicket(
  store: Store,
  getService: LegacyBookingServiceFactory,
  bookingId: number,
  skipCache = false,
) {
  return loadInto(store, 'londonEyeTicket', async () => {
    expectLink(getAncillaries(store, bookingId)?.londonEye?.ticketsUrl, MISSING_LONDON_EYE_MESSAGE);
    return getService().getLondonEyeTicketBase64Data(bookingId, skipCache);
  });
};

export const _resetBoardingPassDoc = function resetBoardingPassDoc(store: Store) {
  empty(store, 'selectedBoardingDoc');
};
export const _resetTransferVoucher = function resetTransferVoucher(store: Store) {
  empty(store, 'transferVoucher');
};
export const _resetLondonEyeTicket = function resetLondonEyeTicket(store: Store) {
  empty(store, 'londonEyeTicket');
};

export const _shareSelectedBoardingPassDoc = function shareSelectedBoardingPassDoc(
  store: Store,
  shareService: ShareService,
) {
  return shareFrom(store, shareService, 'selectedBoardingDoc');
};
export const _shareTransferVoucher = function shareTransferVoucher(store: Store, shareService: ShareService) {
  return shareFrom(store, shareService, 'transferVoucher');
};
export const _shareLondonEyeTicket = function shareLondonEyeTicket(store: Store, shareService: ShareService) {
  return shareFrom(store, shareService, 'londonEyeTicket');
};

const { BookingStore, LegacyBookingServiceFactory: BookingService, NativeShareService: Share } = ServiceKeys;

export const chooseBoardingPassDoc = withDependencies(
  atomicAction(_chooseBoardingPassDoc),
  BookingStore,
  BookingService,
);
export const getTransferVoucher = withDependencies(
  atomicAction(_getTransferVoucher),
  BookingStore,
  BookingService,
);
export const getLondonEyeTicket = withDependencies(
  atomicAction(_getLondonEyeTicket),
  BookingStore,
  BookingService,
);
export const resetBoardingPassDoc = withDependencies(atomicAction(_resetBoardingPassDoc), BookingStore);
export const resetTransferVoucher = withDependencies(atomicAction(_resetTransferVoucher), BookingStore);
export const resetLondonEyeTicket = withDependencies(atomicAction(_resetLondonEyeTicket), BookingStore);
export const shareSelectedBoardingPassDoc = withDependencies(
  atomicAction(_shareSelectedBoardingPassDoc),
  BookingStore,
  Share,
);
export const shareTransferVoucher = withDependencies(
  atomicAction(_shareTransferVoucher),
  BookingStore,
  Share,
);
export const shareLondonEyeTicket = withDependencies(
  atomicAction(_shareLondonEyeTicket),
  BookingStore,
  Share,
);
