import type { StoreApi } from 'zustand';
import { languageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { isUnanswered } from '../../../core/networking/client/networkFailure';
import { readField } from '../../../core/readField';
import { Resource } from '../../../core/resource';
import { RunCounter } from '../../../core/runCounter';
import { NO_ANSWER, toFlightError } from '../../flights/flightError';
import { FlightPriceType } from '../../flights/flightPriceType';
import { type FlightHelper, flightHelper } from '../../flights/offer/flightHelper';
import {
  type FlightFunnelTrackingHelper,
  flightFunnelTrackingHelper,
} from '../../flights/tracking/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingAppScreen,
  FlightFunnelTrackingEvent,
  FlightFunnelTrackingParam as Param,
} from '../../flights/tracking/flightFunnelTrackingVocabulary';
import { SearchProductType } from '../../search/model/searchVocabulary';
import type { CorvantaFlightCartService } from '../cart/corvantaFlightCartService';
import { createFlightCartService } from '../cart/createFlightCartService';
import { FlightCartConfigurationAdapter } from '../cart/flightCartConfigurationAdapter';
import { describeFailedCall, type FunnelIds } from './describeFunnelCall';
import type { FlightFunnelCartActions, FlightFunnelCartState, FlightFunnelState } from './flightFunnelState';
import { getWebviewCheckoutUrl } from './getWebviewCheckoutUrl';

type CreateActions = (
  store: Pick<StoreApi<FlightFunnelState>, 'getState' | 'setState'>,
) => FlightFunnelCartActions;

export function createFlightFunnelCartActions(
  cartService: Pick<CorvantaFlightCartService, 'createEmpty' | 'addFlight' | 'getConfig' | 'quote'>,
  configurationAdapter: FlightCartConfigurationAdapter,
  trackingHelper: Pick<FlightFunnelTrackingHelper, 'logEvent' | 'logError'>,
  { getFlightPriceBasedOnType }: Pick<FlightHelper, 'getFlightPriceBasedOnType'>,
  businessProfileRetriever: Pick<typeof languageAndPlatformBusinessProfileRetriever, 'getBusinessProfile'>,
  getCheckoutUrl: typeof getWebviewCheckoutUrl,
): CreateActions {
  /** Whoever goes back and takes another flight must not find the first one's cart under the second. */
  const carts = new RunCounter();
  const logFailure = (apiName: string, ids: FunnelIds) =>
    trackingHelper.logError(
      describeFailedCall(apiName, FlightFunnelTrackingAppScreen.FlightContactInfo, ids),
    );

  return ({ getState, setState }) => ({
    chooseFlight: (flight) => setState({ flight }),

    chooseFlightPriceType(priceType) {
      const flightPrice = getFlightPriceBasedOnType(priceType, getState().flight) ?? null;
      setState({ priceType, flightPrice });
    },

    async createCart(searchPreferences, searchId, appSearchId, clickId) {
      const isCurrent = carts.begin();
      const before = getState();
      const { flight, flightPrice, priceType } = before;
      setState({ cartConfiguration: before.cartConfiguration.load(true), cartId: null, checkoutUrl: null });
      let cartId: string | undefined;
      try {
        if (!searchPreferences || !searchId || !flight || !flightPrice) {
          throw new Error('No flight to put into a cart');
        }
        cartId = await cartService.createEmpty(
          searchPreferences,
          flightPrice.currencyCode,
          searchId,
          priceType ?? FlightPriceType.standard,
        );
        if (!isCurrent()) {
          return;
        }
        setState({ cartId, checkoutUrl: getCheckoutUrl(cartId) });
        await cartService.addFlight(flight, cartId);
        const configuration = configurationAdapter.adapt(await cartService.getConfig(cartId));
        if (!isCurrent()) {
          return;
        }
        setState({
          cartConfiguration: before.cartConfiguration.success(configuration),
          cartQuotation: before.cartQuotation.load(true),
          contactInfo: before.contactInfo.reset(),
          travellers: before.travellers.reset(),
          fares: before.fares.reset(),
          selectedFare: before.selectedFare.reset(),
        });
        trackingHelper.logEvent(FlightFunnelTrackingEvent.FlightCartCreated, {
          [Param.AppSearchId]: appSearchId,
          [Param.CartId]: cartId,
          [Param.ProductCategory]: SearchProductType.flight,
          [Param.BusinessProfile]: businessProfileRetriever.getBusinessProfile(),
        });
      } catch (failure) {
        if (!isCurrent()) {
          return;
        }
        logFailure('createCart', { searchId, appSearchId, clickId, cartId });
        setState({ cartConfiguration: before.cartConfiguration.failure(toFlightError(failure), true) });
      }
      await getState().quoteCart(searchId, appSearchId, clickId);
    },

    async quoteCart(searchId, appSearchId, clickId) {
      const isCurrent = carts.join();
      const { cartId, cartQuotation } = getState();
      setState({ cartQuotation: cartQuotation.load(true) });
      try {
        if (!cartId) {
          throw new Error('No cart to quote');
        }
        await cartService.quote(cartId);
        if (isCurrent()) {
          setState({ cartQuotation: cartQuotation.success(true) });
        }
      } catch (failure) {
        if (isCurrent()) {
          logFailure('quoteCart', { searchId, appSearchId, clickId, cartId });
          const error = mayBeAnsweredLater(failure) ? NO_ANSWER : toFlightError(failure);
          setState({ cartQuotation: cartQuotation.failure(error, true) });
        }
      }
    },

    clearCartId() {
      carts.begin();
      setState({ cartId: undefined });
    },
  });
}

/** What stands before the cart tells that it is overloaded or being started. */
const UNAVAILABLE: readonly unknown[] = [502, 503, 504];

const mayBeAnsweredLater = (failure: unknown): boolean =>
  isUnanswered(failure) || UNAVAILABLE.includes(readField(failure, 'status'));

const initialState: FlightFunnelCartState = {
  flight: null,
  flightPrice: null,
  priceType: null,
  cartId: null,
  checkoutUrl: null,
  cartConfiguration: new Resource(),
  cartQuotation: new Resource(),
};

const createActions = createFlightFunnelCartActions(
  createFlightCartService(),
  new FlightCartConfigurationAdapter(),
  flightFunnelTrackingHelper,
  flightHelper,
  languageAndPlatformBusinessProfileRetriever,
  getWebviewCheckoutUrl,
);

export const createFlightFunnelCartSlice = (store: StoreApi<FlightFunnelState>) => ({
  ...initialState,
  ...createActions(store),
});
