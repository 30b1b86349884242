import { wait } from '../../../core/networking/toolkit/wait';
import { localNetworkUtility } from '../../../core/services/device/localNetworkUtility';
import { flightStore } from '../../../core/stores/flightStore';
import type { CheckoutPrice } from '../../flights/checkoutFlight';
import { shouldShowCheckoutFares } from '../shouldShowCheckoutFares';
import { flightFunnelStore } from '../store/flightFunnelStore';
import { isSearchExpired } from '../store/isSearchExpired';
import { timeoutPromise } from '../store/timeoutPromise';

/** Whoever has waited so long is led on: the payment page names the price, too. */
const PRICE_WAIT_MS = 10_000;
/** Whoever taps on while waiting hasn't read the higher price that comes in between. */
const READING_MS = 1000;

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

/** Before the payment, where no fares step lies between: whether the flight can be paid, for no more than was shown. */
export async function canBePaid(shownPrice: CheckoutPrice | null): Promise<boolean> {
  if (shouldShowCheckoutFares()) {
    return true;
  }
  await timeoutPromise(settleCartPrice(), PRICE_WAIT_MS).catch(() => undefined);
  const state = flightFunnelStore.getState();
  if (state.hasPriceIncreased && state.flightPrice !== shownPrice) {
    await wait(READING_MS);
    return false;
  }
  // The app has told of a lost connection, without which the payment page would only fail.
  return !isSearchExpired(state) && (state.fares.isReady() || localNetworkUtility.hasNetworkConnection());
}

/** Asks once more for a price that couldn't be had. */
async function settleCartPrice(): Promise<void> {
  const { cartId } = flightFunnelStore.getState();
  await priceCall;
  const state = flightFunnelStore.getState();
  if (state.cartId === cartId && !state.fares.isReady() && !isSearchExpired(state)) {
    await loadCartPrice();
  }
}
