import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { isRecord } from '../../../core/isRecord';
import type { hasKnownErrorCodesWithArgsArrayData } from '../../../core/networking/client/hasKnownErrorCodes';
import type { NavigationService } from '../../../navigation/navigationService';
import { NavigationRouteNames } from '../../../navigation/routeNames';
import type { HandleRoomSelectionError } from '../../hotels/detail/actions/handleRoomSelectionError';
import { HotelDetailRoomSelectionError } from '../../hotels/detail/backEnd/hotelDetailRequests';

export const HotelCheckoutQuotationError = {
  Generic: 'generic',
  RoomNotAvailable: 'room_not_available',
  AccommodationNotAvailable: 'accommodation_not_available',
} as const;
export type HotelCheckoutQuotationError =
  (typeof HotelCheckoutQuotationError)[keyof typeof HotelCheckoutQuotationError];

/** What the choice of rooms calls it. */
const HotelCheckoutRoomSelectionErrorMap: Record<HotelCheckoutQuotationError, HotelDetailRoomSelectionError> =
  {
    generic: HotelDetailRoomSelectionError.Generic,
    room_not_available: HotelDetailRoomSelectionError.SelectionNotAvailable,
    accommodation_not_available: HotelDetailRoomSelectionError.NoRoomsAvailable,
  };

export type AdaptHotelQuotedCheckoutCartError = (failure: unknown) => HotelCheckoutQuotationError;

export const _adaptHotelQuotedCheckoutCartError = (
  hasErrorCodes: typeof hasKnownErrorCodesWithArgsArrayData,
  failure: unknown,
): HotelCheckoutQuotationError => {
  const errors = hasErrorCodes(failure) ? failure.data.errors : undefined;
  const types = Array.isArray(errors) ? errors.map((error) => isRecord(error) && error.type) : [];
  if (types.includes('QUOTATION_ACCOMMODATION_NOT_AVAILABLE')) {
    return HotelCheckoutQuotationError.AccommodationNotAvailable;
  }
  return types.includes('QUOTATION_ROOM_NOT_AVAILABLE')
    ? HotelCheckoutQuotationError.RoomNotAvailable
    : HotelCheckoutQuotationError.Generic;
};

export const adaptHotelQuotedCheckoutCartError: AdaptHotelQuotedCheckoutCartError = withDependencies(
  _adaptHotelQuotedCheckoutCartError,
  ServiceKeys.HasKnownErrorCodesWithArgsArrayData,
);

export type HandleHotelCheckoutError = (error: HotelCheckoutQuotationError) => void;

export const _handleHotelCheckoutError = function handleHotelCheckoutError(
  handleRoomSelectionError: HandleRoomSelectionError,
  navigation: Pick<NavigationService, 'getState' | 'goBack' | 'reset'>,
  error: HotelCheckoutQuotationError,
): void {
  const state = navigation.getState();
  const isCheckout = ({ name }: { name: string }) => name === NavigationRouteNames.HotelCheckoutScreen;
  if (state && !isCheckout(state.routes[state.index])) {
    // A link has opened another screen over it, which stays.
    const routes = state.routes.filter((route) => !isCheckout(route));
    navigation.reset({ ...state, routes, index: routes.length - 1 });
  } else {
    navigation.goBack();
  }
  handleRoomSelectionError(HotelCheckoutRoomSelectionErrorMap[error]);
};

/** Closes the checkout: the choice of rooms below it says what is wrong. */
export const handleHotelCheckoutError: HandleHotelCheckoutError = withDependencies(
  atomicAction(_handleHotelCheckoutError),
  ServiceKeys.HandleRoomSelectionError,
  ServiceKeys.NavigationService,
);
