import type { StoreApi } from 'zustand';
import { isRecord } from '../../../core/isRecord';
import type { CheckoutPrice } from '../../flights/checkoutFlight';
import { toFlightError } from '../../flights/flightError';
import { FlightPriceType } from '../../flights/flightPriceType';
import type { FlightFunnelTrackingHelper } from '../../flights/tracking/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingAppScreen,
  FlightFunnelTrackingEvent,
  FlightFunnelTrackingPageSection,
  type FunnelId,
  FlightFunnelTrackingParam as Param,
} from '../../flights/tracking/flightFunnelTrackingVocabulary';
import { CartProductType } from '../cart/cartProductParameterBuilders';
import type { CheckoutFare } from '../cart/checkoutFare';
import type { CorvantaFlightCartService } from '../cart/corvantaFlightCartService';
import { describeFailedCall, describeStep } from './describeFunnelCall';
import type { FlightFunnelFaresActions, FlightFunnelState } from './flightFunnelState';

/** Puts the chosen fare into the cart, in place of the one before. */
export function createAddFare(
  { getState, setState }: Pick<StoreApi<FlightFunnelState>, 'getState' | 'setState'>,
  cartService: Pick<CorvantaFlightCartService, 'getSummary' | 'addFare' | 'removeFare'>,
  trackingHelper: Pick<FlightFunnelTrackingHelper, 'logEvent' | 'logError'>,
): FlightFunnelFaresActions['addFare'] {
  /** What the last change left in its cart. A failure leaves no product id: without an answer it may be made all the same. */
  let lastChange: { cartId: FunnelId; productId?: string | null } | undefined;

  /** Whether the cart may hold another fare than the selected one: also when what it holds isn't on sale any more. */
  const isUnclear = (cartId: FunnelId) =>
    lastChange?.cartId === cartId &&
    lastChange?.productId !== (getState().selectedFare.data?.cartProductId ?? null);

  const replaceFare = async (fare: CheckoutFare, cartId: string) => {
    const previous = getState().selectedFare.data;
    const held = previous?.cartProductId ? [previous.cartProductId] : [];
    const inCart = isUnclear(cartId) ? readFareProductIds(await cartService.getSummary(cartId)) : held;
    for (const cartProductId of inCart) {
      await cartService.removeFare({ cartProductId }, cartId);
    }
    if (previous?.cartProductId && getState().cartId === cartId) {
      // It is out of the cart, also when the new one can't be added.
      setState({ selectedFare: getState().selectedFare.partial(previous.cloneWithCartId(null)) });
    }
    return fare.externalId === null ? null : readProductId(await cartService.addFare(fare, cartId));
  };

  return async (fare, searchId, clickId, appSearchId) => {
    const { selectedFare, cartId } = getState();
    if (!isUnclear(cartId) && isInCart(fare, selectedFare.data)) {
      return true;
    }
    const ids = { searchId, appSearchId, clickId, cartId };
    const isCurrent = () => getState().cartId === cartId;
    setState({ selectedFare: selectedFare.load() });
    try {
      if (!cartId) {
        throw new Error('No cart to put a fare into');
      }
      const productId = await replaceFare(fare, cartId);
      if (!isCurrent()) {
        return false;
      }
      lastChange = { cartId, productId };
      const { totalPrice } = fare;
      trackingHelper.logEvent(FlightFunnelTrackingEvent.FlightFaresContinue, {
        [Param.ApiName]: 'addFare',
        ...describeStep(FlightFunnelTrackingAppScreen.FlightFares, ids),
        [Param.Fares]: fare.name,
        [Param.Price]: totalPrice.displayValue,
        [Param.UserCurrency]: totalPrice.currencyCode,
        [Param.PriceClicked]: totalPrice.typeCode,
        [Param.PageSection]: FlightFunnelTrackingPageSection.FlightFares,
      });
      setState({
        selectedFare: selectedFare.success(fare.cloneWithCartId(productId)),
        flightPrice: withNetPriceOf(getState().flightPrice, totalPrice),
        priceType: getState().priceType ?? FlightPriceType.standard,
      });
      return true;
    } catch (failure) {
      if (isCurrent()) {
        lastChange = { cartId };
        trackingHelper.logError(
          describeFailedCall('addFare', FlightFunnelTrackingAppScreen.FlightFares, ids),
        );
        setState({ selectedFare: getState().selectedFare.failure(toFlightError(failure)) });
      }
      return false;
    }
  };
}

/** Reports count with what the offer costs net: of the cart's own prices that is a text for travellers. */
export const withNetPriceOf = (offered: CheckoutPrice | null, price: CheckoutPrice): CheckoutPrice => ({
  ...price,
  netPrice: offered?.netPrice ?? price.netPrice,
});

/** Once it was added. The only fare of a flight is chosen without that, which will do unless it costs something itself. */
const isInCart = (fare: CheckoutFare, selectedFare: CheckoutFare | undefined): boolean =>
  selectedFare?.externalId === fare.externalId &&
  (fare.externalId === null || selectedFare.cartProductId !== null || fare.farePrice.amountAsNumber === 0);

/** The fares that lie in a cart, from its summary. */
function readFareProductIds(summary: unknown): string[] {
  if (!isRecord(summary) || !Array.isArray(summary.products)) {
    throw new Error('A cart that doesn’t tell what it holds');
  }
  return summary.products
    .filter((product) => isRecord(product) && product.type === CartProductType.Fare)
    .map(readProductId);
}

function readProductId(product: unknown): string {
  if (!isRecord(product) || typeof product.productId !== 'string') {
    throw new Error('The cart names no product for the fare');
  }
  return product.productId;
}
