import { flightStore } from '../../../core/stores/flightStore';
import type { CheckoutPrice } from '../../flights/checkoutFlight';
import { shouldShowCheckoutFares } from '../shouldShowCheckoutFares';
import { flightFunnelStore } from '../store/flightFunnelStore';
import { timeoutPromise } from '../store/timeoutPromise';

/** Whoever has waited so long is led on: the payment page names the price, too. */
const PRICE_WAIT_MS = 10_000;

/** The last call for a cart's price, which may be under way. */
let priceCall: Promise<void> | undefined;

/** The fares step tells when the flight costs more in the cart than in the results. Without it the others do. */
export async function loadCartPrice(): Promise<void> {
  const { searchId, appSearchId, clickId } = flightStore.getState();
  const { cartId, cartQuotation, loadFlightPrice } = flightFunnelStore.getState();
  if (cartId && cartQuotation.isReady() && !shouldShowCheckoutFares()) {
    priceCall = loadFlightPrice(searchId, clickId, appSearchId);
    await priceCall;
  }
}

/** For a cart whose quotation has failed: the connection may be back. */
export async function quoteAgain(): Promise<void> {
  const { searchId, appSearchId, clickId } = flightStore.getState();
  const { cartQuotation, quoteCart } = flightFunnelStore.getState();
  if (cartQuotation.hasError()) {
    await quoteCart(searchId, appSearchId, clickId);
    void loadCartPrice();
  }
}

/** Before the payment, where no fares step lies between: whether the flight is dearer than it was said to be. */
export async function hasPriceRisen(shownPrice: CheckoutPrice | null): Promise<boolean> {
  if (shouldShowCheckoutFares()) {
    return false;
  }
  await timeoutPromise(settleCartPrice(), PRICE_WAIT_MS).catch(() => undefined);
  const { hasPriceIncreased, flightPrice } = flightFunnelStore.getState();
  return hasPriceIncreased && flightPrice !== shownPrice;
}

/** Asks once more for a price that couldn't be had. */
async function settleCartPrice(): Promise<void> {
  const { cartId } = flightFunnelStore.getState();
  await priceCall;
  const state = flightFunnelStore.getState();
  if (state.cartId === cartId && !state.fares.isReady()) {
    await loadCartPrice();
  }
}
