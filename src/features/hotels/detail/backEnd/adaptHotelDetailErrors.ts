import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { hasKnownErrorCodesArrayData } from '../../../../core/networking/client/hasKnownErrorCodes';
import { HotelDetailRoomPricingError, HotelDetailRoomSelectionError } from './hotelDetailRequests';

const PROPOSAL_NOT_FOUND = 'PROPOSAL_NOT_FOUND';
const SELECTION_ERROR = 'SELECTION_ERROR';

type HasErrorCodes = typeof hasKnownErrorCodesArrayData;
export type AdaptPricingError = (failure: unknown) => HotelDetailRoomPricingError;
export type AdaptRoomSelectionError = (failure: unknown) => HotelDetailRoomSelectionError;

function hasErrorCode(hasErrorCodes: HasErrorCodes, failure: unknown, code: string): boolean {
  const errors = hasErrorCodes(failure) ? failure.data.errors : undefined;
  return Array.isArray(errors) && errors.includes(code);
}

export const _adaptPricingError = (hasErrorCodes: HasErrorCodes, failure: unknown) =>
  hasErrorCode(hasErrorCodes, failure, PROPOSAL_NOT_FOUND)
    ? HotelDetailRoomPricingError.SoldOut
    : HotelDetailRoomPricingError.Generic;

export const adaptPricingError: AdaptPricingError = withDependencies(
  _adaptPricingError,
  ServiceKeys.HasKnownErrorCodesArrayData,
);

export const _adaptRoomSelectionError = (hasErrorCodes: HasErrorCodes, failure: unknown) =>
  hasErrorCode(hasErrorCodes, failure, SELECTION_ERROR)
    ? HotelDetailRoomSelectionError.SelectionNotAvailable
    : HotelDetailRoomSelectionError.Generic;

export const adaptRoomSelectionError: AdaptRoomSelectionError = withDependencies(
  _adaptRoomSelectionError,
  ServiceKeys.HasKnownErrorCodesArrayData,
);
