import { flightStore } from '../../../core/stores/flightStore';
import { shouldShowCheckoutFares } from '../shouldShowCheckoutFares';
import { flightFunnelStore } from '../store/flightFunnelStore';

/** The fares step tells when the flight costs more in the cart than in the results. Without it the others do. */
export function loadCartPrice(): void {
  const { searchId, appSearchId, clickId } = flightStore.getState();
  const { cartId, cartQuotation, loadFlightPrice } = flightFunnelStore.getState();
  if (cartId && cartQuotation.isReady() && !shouldShowCheckoutFares()) {
    void loadFlightPrice(searchId, clickId, appSearchId);
  }
}

/** For a cart whose quotation has failed: the connection may be back. */
export async function quoteAgain(): Promise<void> {
  const { searchId, appSearchId, clickId } = flightStore.getState();
  const { cartQuotation, quoteCart } = flightFunnelStore.getState();
  if (cartQuotation.hasError()) {
    await quoteCart(searchId, appSearchId, clickId);
    loadCartPrice();
  }
}
