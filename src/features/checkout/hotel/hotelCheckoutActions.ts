import { BusinessProfileType } from '../../../core/config/marketVocabulary';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { cancelOngoingRequest } from '../../../core/networking/client/cancelOngoingRequest';
import { isCancelled } from '../../../core/networking/client/isCancelled';
import { RunCounter } from '../../../core/runCounter';
import type { CheckoutNavigationHelper } from '../../../navigation/helpers/checkoutNavigationHelper';
import { linkLookups } from '../../../navigation/links/linkLookups';
import { SearchProductType } from '../../search/model/searchVocabulary';
import type { CheckoutCreateQuotedCartRepository } from './checkoutCreateQuotedCart';
import type { CreateHotelCheckoutWebviewParams } from './createHotelCheckoutWebviewParams';
import type { AdaptHotelQuotedCheckoutCartError, HandleHotelCheckoutError } from './hotelCheckoutErrors';
import type { HotelCheckoutState, hotelCheckoutStore } from './hotelCheckoutStore';
import { CheckoutProductCategory } from './quotedCartVocabulary';

type Store = Pick<typeof hotelCheckoutStore, 'getState' | 'setState'>;

export const HotelCheckoutRequestId = { QuoteCheckoutCart: 'quoted_checkout_cart' } as const;

export type ShowHotelNativeCheckout = (
  roomSelection: HotelCheckoutState['roomSelection'],
  travellers: HotelCheckoutState['travellers'],
  trackingIds: HotelCheckoutState['trackingIds'],
) => void;

export const _showHotelNativeCheckout = function showHotelNativeCheckout(
  checkoutNavigationHelper: CheckoutNavigationHelper,
  store: Store,
  ...[roomSelection, travellers, trackingIds]: Parameters<ShowHotelNativeCheckout>
): void {
  linkLookups.leaveBehind();
  store.setState({ roomSelection, travellers, trackingIds });
  checkoutNavigationHelper().navigateToHotelCheckoutScreen();
};

/** Takes a chosen room to its payment. */
export const showHotelNativeCheckout: ShowHotelNativeCheckout = withDependencies(
  atomicAction(_showHotelNativeCheckout),
  ServiceKeys.CheckoutNavigationHelper,
  ServiceKeys.HotelCheckoutStore,
);

/** A checkout that was closed neither shows a page nor closes another screen. */
const runs = new RunCounter();

export const _createHotelQuotedCheckoutCart = async function createHotelQuotedCheckoutCart(
  createQuotedCart: CheckoutCreateQuotedCartRepository,
  getWebviewCheckoutUrl: (cartId: string) => string,
  createWebviewParams: CreateHotelCheckoutWebviewParams,
  adaptError: AdaptHotelQuotedCheckoutCartError,
  handleError: HandleHotelCheckoutError,
  store: Store,
): Promise<void> {
  const isCurrent = runs.begin();
  const { roomSelection, travellers, trackingIds, ...state } = store.getState();
  const webViewParameters = state.webViewParameters.load();
  store.setState({ webViewParameters });
  try {
    const cartId = await createQuotedCart(
      SearchProductType.hotel,
      BusinessProfileType.hotel,
      travellers,
      roomSelection.price,
      roomSelection.priceScale,
      roomSelection.shoppingId,
      trackingIds.actionId,
      trackingIds.appSearchId,
      CheckoutProductCategory.Hotel,
      HotelCheckoutRequestId.QuoteCheckoutCart,
    );
    if (isCurrent()) {
      const page = createWebviewParams(getWebviewCheckoutUrl(cartId));
      store.setState({ webViewParameters: webViewParameters.success(page) });
    }
  } catch (failure) {
    if (isCurrent() && !isCancelled(failure)) {
      handleError(adaptError(failure));
    }
  }
};

/** Puts the chosen room into a cart, and leads to the page on which it is paid. */
export const createHotelQuotedCheckoutCart = withDependencies(
  atomicAction(_createHotelQuotedCheckoutCart),
  ServiceKeys.CheckoutCreateQuotedCartRepository,
  ServiceKeys.GetWebviewCheckoutUrl,
  ServiceKeys.CreateHotelCheckoutWebviewParams,
  ServiceKeys.AdaptHotelQuotedCheckoutCartError,
  ServiceKeys.HandleHotelCheckoutError,
  ServiceKeys.HotelCheckoutStore,
);

export const _cleanOngoingCreateHotelQuoteCheckoutCartRequest =
  function cleanOngoingCreateHotelQuoteCheckoutCartRequest(cancelRequest: typeof cancelOngoingRequest): void {
    runs.begin();
    cancelRequest(HotelCheckoutRequestId.QuoteCheckoutCart);
  };

export const cleanOngoingCreateHotelQuoteCheckoutCartRequest = withDependencies(
  atomicAction(_cleanOngoingCreateHotelQuoteCheckoutCartRequest),
  ServiceKeys.CancelRequest,
);
