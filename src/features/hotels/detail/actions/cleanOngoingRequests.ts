/*
 * Stops requests of the hotel page that nobody needs any longer: pricing, accommodation facts and
 * the booking of a room. Each action first makes the running work outdated and then cancels its
 * request by id. The order matters, since a late answer or a cancellation must find that it no
 * longer counts.
 */
import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { cancelOngoingRequest } from '../../../../core/networking/client/cancelOngoingRequest';
import type { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { HotelDetailRequestId } from '../backEnd/hotelDetailRequests';
import { accommodationRuns, pricingRuns } from './pricingRuns';

type Cancel = typeof cancelOngoingRequest;

export const _cleanOngoingPricingRequest = function cleanOngoingPricingRequest(cancel: Cancel): void {
  pricingRuns.begin();
  // Pricing uses two requests under separate ids, and either may be the one under way, so both are
  // cancelled.
  cancel(HotelDetailRequestId.CreatePricing);
  cancel(HotelDetailRequestId.GetPricing);
};

export const cleanOngoingPricingRequest: () => void = withDependencies(
  atomicAction(_cleanOngoingPricingRequest),
  ServiceKeys.CancelRequest,
);

export const _cleanOngoingAccommodationRequest = function cleanOngoingAccommodationRequest(
  cancel: Cancel,
): void {
  // Outdates the run that loadHotelDynamicData began, so its isCurrent check fails.
  accommodationRuns.begin();
  cancel(HotelDetailRequestId.Accommodation);
};

export const cleanOngoingAccommodationRequest: () => void = withDependencies(
  atomicAction(_cleanOngoingAccommodationRequest),
  ServiceKeys.CancelRequest,
);

export const _cleanOngoingRoomSelectionRequest = function cleanOngoingRoomSelectionRequest(
  cancel: Cancel,
  store: Pick<typeof hotelDetailStore, 'getState' | 'setState'>,
): void {
  const { roomSelection } = store.getState();
  // Only a booking under way is settled. goToCheckoutWithRoomSelection compares the stored
  // resource with its own by identity, so replacing it here ends that booking.
  if (roomSelection.isLoading && roomSelection.data) {
    // An answer that is here already finds that nobody waits for it.
    store.setState({ roomSelection: roomSelection.success(roomSelection.data) });
  }
  cancel(HotelDetailRequestId.CreateCartProductId);
};

/** Gives up the booking of a room. The choice stays. */
export const cleanOngoingRoomSelectionRequest: () => void = withDependencies(
  atomicAction(_cleanOngoingRoomSelectionRequest),
  ServiceKeys.CancelRequest,
  ServiceKeys.HotelDetailStore,
);
