import type { StoreApi } from 'zustand';
import { isRecord } from '../../../core/isRecord';
import { Resource } from '../../../core/resource';
import { RunCounter } from '../../../core/runCounter';
import { aviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { type FlightHelper, flightHelper } from '../../flights/offer/flightHelper';
import { CartProductType } from '../cart/cartProductParameterBuilders';
import { type CheckoutFare, CheckoutFareRank } from '../cart/checkoutFare';
import type { CheckoutFlight } from '../cart/checkoutFlight';
import type { CorvantaFlightCartService } from '../cart/corvantaFlightCartService';
import { createFlightCartService } from '../cart/createFlightCartService';
import { FlightCartFaresAdapter } from '../cart/flightCartFaresAdapter';
import { FlightCartFaresServicesAdapter } from '../cart/flightCartFaresServicesAdapter';
import { FlightPriceType } from '../cart/flightPriceType';
import {
  type FlightCheckoutFaresTrackingHelper,
  flightCheckoutFaresTrackingHelper,
} from './flightCheckoutFaresTrackingHelper';
import { FlightFunnelErrorType, toFlightError } from './flightError';
import type {
  FlightFunnelFaresActions,
  FlightFunnelFaresState,
  FlightFunnelState,
} from './flightFunnelState';
import { type FlightFunnelTrackingHelper, flightFunnelTrackingHelper } from './flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingAppScreen,
  FlightFunnelTrackingEvent,
  FlightFunnelTrackingPageSection,
  FlightFunnelTrackingParam as Param,
} from './flightFunnelTrackingVocabulary';

type FunnelStore = Pick<StoreApi<FlightFunnelState>, 'getState' | 'setState'>;
type CreateActions = (store: FunnelStore) => FlightFunnelFaresActions;

export function createFlightFunnelFaresActions(
  cartService: Pick<CorvantaFlightCartService, 'getFares' | 'getSummary' | 'addFare' | 'removeFare'>,
  faresAdapter: Pick<FlightCartFaresAdapter, 'adapt' | 'adaptAsDifference'>,
  trackingHelper: Pick<FlightFunnelTrackingHelper, 'logEvent' | 'logError'>,
  { getFlightPriceBasedOnType }: Pick<FlightHelper, 'getFlightPriceBasedOnType'>,
  faresTrackingHelper: Pick<FlightCheckoutFaresTrackingHelper, 'logPriceIncrease'>,
): CreateActions {
  return ({ getState, setState }) => {
    const loads = new RunCounter();
    /** The change of the cart's fare that is under way. */
    let change: Promise<unknown> = Promise.resolve();
    /** The last change of its fare failed: one that got no answer may have been made all the same. */
    let unclearCart: Id;

    /** The classic fare is the flight as it was chosen: what it costs now is what the flight costs. */
    const updateFlight = (classic: CheckoutFare, priceType: string, appSearchId: Id) => {
      const { flight, cartId } = getState();
      const difference = classic.getPriceDifference(flight, priceType);
      if (difference) {
        const hasPriceIncreased = difference.amountAsNumber > 0;
        const priceDifference = faresAdapter.adaptAsDifference(difference);
        setState({ hasPriceIncreased, priceDifference });
        if (hasPriceIncreased) {
          const { displayTotalValue, currencyCode } = classic.totalPrice;
          faresTrackingHelper.logPriceIncrease(
            appSearchId,
            cartId,
            displayTotalValue,
            priceDifference,
            currencyCode,
          );
        }
      }
      if (flight) {
        setState({ flight: withPriceOf(classic, flight) });
      }
    };

    const replaceFare = async (fare: CheckoutFare, cartId: string) => {
      const previous = getState().selectedFare.data;
      const held = previous?.cartProductId ? [previous.cartProductId] : [];
      const inCart = unclearCart === cartId ? readFareProductIds(await cartService.getSummary(cartId)) : held;
      for (const cartProductId of inCart) {
        await cartService.removeFare({ cartProductId }, cartId);
      }
      if (previous?.cartProductId && getState().cartId === cartId) {
        // It is out of the cart, also when the new one can't be added.
        setState({ selectedFare: getState().selectedFare.partial(previous.cloneWithCartId(null)) });
      }
      return fare.externalId === null ? null : readProductId(await cartService.addFare(fare, cartId));
    };

    const addFare: FlightFunnelFaresActions['addFare'] = async (fare, searchId, clickId, appSearchId) => {
      const { selectedFare, cartId } = getState();
      if (unclearCart !== cartId && isInCart(fare, selectedFare.data)) {
        return true;
      }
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
        unclearCart = undefined;
        const { totalPrice } = fare;
        trackingHelper.logEvent(FlightFunnelTrackingEvent.FlightFaresContinue, {
          [Param.ApiName]: 'addFare',
          ...describe(searchId, clickId, appSearchId, cartId),
          [Param.Fares]: fare.name,
          [Param.Price]: totalPrice.displayValue,
          [Param.UserCurrency]: totalPrice.currencyCode,
          [Param.PriceClicked]: totalPrice.typeCode,
          [Param.PageSection]: FlightFunnelTrackingPageSection.FlightFares,
        });
        setState({
          selectedFare: selectedFare.success(fare.cloneWithCartId(productId)),
          flightPrice: totalPrice,
          priceType: getState().priceType ?? FlightPriceType.standard,
        });
        return true;
      } catch (failure) {
        if (isCurrent()) {
          unclearCart = cartId;
          logFailure('addFare', searchId, clickId, appSearchId, cartId);
          setState({ selectedFare: getState().selectedFare.failure(toFlightError(failure)) });
        }
        return false;
      }
    };

    const logFailure = (apiName: string, ...ids: [Id, Id, Id, Id]) =>
      trackingHelper.logError({
        [Param.ApiName]: apiName,
        [Param.Error]: FlightFunnelErrorType.Generic,
        ...describe(...ids),
      });

    const load = async (
      askForFares: (cartId: string) => Promise<unknown>,
      ...[searchId, clickId, appSearchId]: [Id, Id, Id]
    ) => {
      const { cartId, fares } = getState();
      const isNewest = loads.begin();
      const isCurrent = () => isNewest() && getState().cartId === cartId;
      setState({ fares: fares.load(), hasPriceIncreased: false, priceDifference: null });
      try {
        if (!cartId) {
          throw new Error('No cart to load fares for');
        }
        const [reply, summary] = await Promise.all([
          askForFares(cartId),
          cartService.getSummary(cartId),
          // Left while it was sent: what is chosen now depends on how that ends.
          change,
        ]);
        if (!isCurrent()) {
          return;
        }
        const priceType = getState().priceType ?? FlightPriceType.standard;
        const list = faresAdapter.adapt(reply, summary, priceType);
        const classic = list.find(({ rank }) => rank === CheckoutFareRank.classic);
        if (classic) {
          updateFlight(classic, priceType, appSearchId);
        }
        const { selectedFare, flight } = getState();
        const { externalId, cartProductId = null } = selectedFare.data ?? {};
        // What it costs may have changed since it was added.
        const added =
          cartProductId === null ? undefined : list.find((fare) => fare.externalId === externalId);
        const selected = added?.cloneWithCartId(cartProductId) ?? (list.length === 1 ? list[0] : undefined);
        setState({
          selectedFare: selectedFare.success(selected),
          flightPrice: selected?.totalPrice ?? getFlightPriceBasedOnType(priceType, flight) ?? null,
          priceType,
        });
        setState({ fares: fares.success(list) });
      } catch (failure) {
        if (isCurrent()) {
          logFailure('loadFares', searchId, clickId, appSearchId, cartId);
          setState({ fares: fares.failure(toFlightError(failure)) });
        }
      }
    };

    return {
      loadFares: (...ids) => load((cartId) => cartService.getFares(cartId), ...ids),
      loadFlightPrice: (...ids) => load(async () => null, ...ids),

      addFare(...args) {
        const added = addFare(...args);
        change = added;
        return added;
      },
    };
  };
}

type Id = string | null | undefined;

const describe = (searchId: Id, clickId: Id, appSearchId: Id, cartId: Id) => ({
  [Param.AppScreenName]: FlightFunnelTrackingAppScreen.FlightFares,
  [Param.SearchId]: searchId,
  [Param.AppSearchId]: appSearchId,
  [Param.ClickId]: clickId,
  [Param.CartId]: cartId,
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

/** The other prices of the results are out of date with it. */
const withPriceOf = ({ totalPrice }: CheckoutFare, flight: CheckoutFlight): CheckoutFlight => ({
  outbound: flight.outbound,
  inbound: flight.inbound,
  priceToShow: totalPrice,
  otherPrices: [],
  mac: flight.mac,
  requestId: flight.requestId,
  hasDifferentInboundArrivalAirport: flight.hasDifferentInboundArrivalAirport,
  hasDifferentInboundDepartureAirport: flight.hasDifferentInboundDepartureAirport,
});

const initialState: FlightFunnelFaresState = {
  fares: new Resource(),
  selectedFare: new Resource(),
  priceDifference: null,
  hasPriceIncreased: false,
};

const createActions = createFlightFunnelFaresActions(
  createFlightCartService(),
  new FlightCartFaresAdapter(
    localizedTranslationRepository,
    aviqorPriceFormatter,
    new FlightCartFaresServicesAdapter(localizedTranslationRepository, aviqorPriceFormatter),
  ),
  flightFunnelTrackingHelper,
  flightHelper,
  flightCheckoutFaresTrackingHelper,
);

export const createFlightFunnelFaresSlice = (store: FunnelStore) => ({
  ...initialState,
  ...createActions(store),
});
