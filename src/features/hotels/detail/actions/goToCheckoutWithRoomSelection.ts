/*
 * Books a chosen room and meal plan by creating a cart product for the rate, then opens the native
 * checkout with the id it got. While the request runs, the choice sits in the store as a loading
 * resource, and that very object marks the booking as the current one. Failures go through
 * adaptError to handleError, except cancellations.
 */
import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { isCancelled } from '../../../../core/networking/client/isCancelled';
import { Resource } from '../../../../core/resource';
import type { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import type { ShowHotelNativeCheckout } from '../../../checkout/hotel/hotelCheckoutActions';
import type { RoomSelection } from '../../hotelDetailRecords';
import type { AdaptRoomSelectionError } from '../backEnd/adaptHotelDetailErrors';
import type { CreateCartProductIdRepository } from '../backEnd/createCartProductId';
import { HotelDetailRequestId } from '../backEnd/hotelDetailRequests';
import type { HandleRoomSelectionError } from './handleRoomSelectionError';

export type GoToCheckoutWithRoomSelection = (selection: RoomSelection) => Promise<void>;

export const _goToCheckoutWithRoomSelection = async function goToCheckoutWithRoomSelection(
  createCartProductId: CreateCartProductIdRepository,
  adaptError: AdaptRoomSelectionError,
  handleError: HandleRoomSelectionError,
  showCheckout: ShowHotelNativeCheckout,
  store: Pick<typeof hotelDetailStore, 'getState' | 'setState'>,
  selection: RoomSelection,
): Promise<void> {
  const { pricingId = '', searchPreferences, trackingIds } = store.getState();
  const { room, mealPlan } = selection;
  // A new resource for each attempt, so an error of the previous one is gone and the object can
  // identify this attempt.
  const loading = new Resource(selection, true);
  store.setState({ roomSelection: loading });
  // Compares by identity, not by content: choosing the same room twice makes two resources, and
  // the first attempt finds itself outdated.
  const isCurrent = () => store.getState().roomSelection === loading;
  try {
    const shoppingId = await createCartProductId(
      pricingId,
      mealPlan.rateId,
      HotelDetailRequestId.CreateCartProductId,
    );
    // If the user has given up or chosen again during the request, the id is dropped and no
    // checkout opens.
    if (isCurrent()) {
      store.setState({ roomSelection: loading.success(selection) });
      // The raw price and its scale travel together, as the number can't be read without the
      // scale.
      const { totalPriceDiscountedRaw: price, rawPriceScale: priceScale } = mealPlan.priceInfo;
      showCheckout({ roomId: room.id, price, priceScale, shoppingId }, searchPreferences.rooms, {
        actionId: trackingIds.actionId,
        appSearchId: trackingIds.appSearchId,
      });
    }
  } catch (failure) {
    // A failure of an outdated attempt must not overwrite the state of a newer one.
    if (!isCurrent()) {
      return;
    }
    if (isCancelled(failure)) {
      // Otherwise every room would stay disabled at the next visit.
      store.setState({ roomSelection: loading.success(selection) });
    } else {
      // The handler reads the selection from the store, so it relies on the check above that this
      // attempt's resource is still there.
      handleError(adaptError(failure));
    }
  }
};

/** Books the chosen rate: hands it to the checkout, or says why it can't be booked. */
export const goToCheckoutWithRoomSelection: GoToCheckoutWithRoomSelection = withDependencies(
  atomicAction(_goToCheckoutWithRoomSelection),
  ServiceKeys.CreateCartProductIdRepository,
  ServiceKeys.AdaptRoomSelectionError,
  ServiceKeys.HandleRoomSelectionError,
  ServiceKeys.ShowHotelNativeCheckout,
  ServiceKeys.HotelDetailStore,
);
