import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { cancelOngoingRequest } from '../../../../core/networking/client/cancelOngoingRequest';
import { HotelDetailRequestId } from '../backEnd/hotelDetailRequests';
import { accommodationRuns, pricingRuns } from './pricingRuns';

type Cancel = typeof cancelOngoingRequest;

export const _cleanOngoingPricingRequest = function cleanOngoingPricingRequest(cancel: Cancel): void {
  pricingRuns.begin();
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
  accommodationRuns.begin();
  cancel(HotelDetailRequestId.Accommodation);
};

export const cleanOngoingAccommodationRequest: () => void = withDependencies(
  atomicAction(_cleanOngoingAccommodationRequest),
  ServiceKeys.CancelRequest,
);

export const cleanOngoingRoomSelectionRequest: () => void = withDependencies(
  atomicAction(function cleanOngoingRoomSelectionRequest(cancel: Cancel): void {
    cancel(HotelDetailRequestId.CreateCartProductId);
  }),
  ServiceKeys.CancelRequest,
);
