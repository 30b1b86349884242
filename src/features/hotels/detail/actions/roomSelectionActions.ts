import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { HotelDetailRoomPricingError } from '../backEnd/hotelDetailRequests';
import type { GoToCheckoutWithRoomSelection } from './goToCheckoutWithRoomSelection';

type DetailStore = Pick<typeof hotelDetailStore, 'getState' | 'setState'>;

/** The error has been shown; the same one shall show again when it comes again. */
export const resetRoomError: () => void = withDependencies(
  atomicAction(function resetRoomError(store: DetailStore): void {
    store.setState({ roomSelection: store.getState().roomSelection.failure(undefined) });
  }),
  ServiceKeys.HotelDetailStore,
);

export const _retryRoomSelection = function retryRoomSelection(
  goToCheckout: GoToCheckoutWithRoomSelection,
  store: DetailStore,
): void {
  const { data } = store.getState().roomSelection;
  if (data) {
    void goToCheckout(data);
  }
};

export const retryRoomSelection: () => void = withDependencies(
  atomicAction(_retryRoomSelection),
  ServiceKeys.GoToCheckoutWithRoomSelection,
  ServiceKeys.HotelDetailStore,
);

/** The last room of the hotel was lost. */
export const setHotelForcedSoldOut: () => void = withDependencies(
  atomicAction(function setHotelForcedSoldOut(store: DetailStore): void {
    store.setState({ rooms: store.getState().rooms.failure(HotelDetailRoomPricingError.ForceSoldOut) });
  }),
  ServiceKeys.HotelDetailStore,
);
