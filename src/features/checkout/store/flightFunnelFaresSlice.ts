import type { StoreApi } from 'zustand';
import { Resource } from '../../../core/resource';
import { RunCounter } from '../../../core/runCounter';
import { aviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import type { CheckoutFlight } from '../../flights/checkoutFlight';
import { toFlightError } from '../../flights/flightError';
import { FlightPriceType } from '../../flights/flightPriceType';
import { type FlightHelper, flightHelper } from '../../flights/offer/flightHelper';
import {
  type FlightFunnelTrackingHelper,
  flightFunnelTrackingHelper,
} from '../../flights/tracking/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingAppScreen,
  type FunnelId,
} from '../../flights/tracking/flightFunnelTrackingVocabulary';
import { type CheckoutFare, CheckoutFareRank } from '../cart/checkoutFare';
import type { CorvantaFlightCartService } from '../cart/corvantaFlightCartService';
import { createFlightCartService } from '../cart/createFlightCartService';
import { FlightCartFaresAdapter } from '../cart/flightCartFaresAdapter';
import { FlightCartFaresServicesAdapter } from '../cart/flightCartFaresServicesAdapter';
import { createAddFare, withNetPriceOf } from './createAddFare';
import { describeFailedCall } from './describeFunnelCall';
import {
  type FlightCheckoutFaresTrackingHelper,
  flightCheckoutFaresTrackingHelper,
} from './flightCheckoutFaresTrackingHelper';
import type {
  FlightFunnelFaresActions,
  FlightFunnelFaresState,
  FlightFunnelState,
} from './flightFunnelState';

type FunnelStore = Pick<StoreApi<FlightFunnelState>, 'getState' | 'setState'>;
type CreateActions = (store: FunnelStore) => FlightFunnelFaresActions;

export function createFlightFunnelFaresActions(
  cartService: Pick<CorvantaFlightCartService, 'getFares' | 'getSummary' | 'addFare' | 'removeFare'>,
  faresAdapter: Pick<FlightCartFaresAdapter, 'adapt' | 'adaptAsDifference'>,
  trackingHelper: Pick<FlightFunnelTrackingHelper, 'logEvent' | 'logError'>,
  { getFlightPriceBasedOnType }: Pick<FlightHelper, 'getFlightPriceBasedOnType'>,
  faresTrackingHelper: Pick<FlightCheckoutFaresTrackingHelper, 'logPriceIncrease'>,
): CreateActions {
  return (store) => {
    const { getState, setState } = store;
    const addFare = createAddFare(store, cartService, trackingHelper);
    const loads = new RunCounter();
    /** The last change of a cart's fare, which may be under way. */
    let change: { cartId: FunnelId; end: Promise<unknown> } | undefined;

    /**
     * The classic fare is the flight as it was chosen: what it costs now is what the flight costs. Fares of a new kind
     * count as classic, too: of several the flight as it is costs nothing extra.
     */
    const updateFlight = (classic: CheckoutFare, priceType: string, appSearchId: FunnelId) => {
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

    const load = async (
      askForFares: (cartId: string) => Promise<unknown>,
      ...[searchId, clickId, appSearchId]: [FunnelId, FunnelId, FunnelId]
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
          change?.cartId === cartId && change?.end,
        ]);
        if (!isCurrent()) {
          return;
        }
        const priceType = getState().priceType ?? FlightPriceType.standard;
        const list = faresAdapter.adapt(reply, summary, priceType);
        const classics = list.filter(({ rank }) => rank === CheckoutFareRank.classic);
        const classic = classics.find(({ farePrice }) => farePrice.amountAsNumber === 0) ?? classics[0];
        if (classic) {
          updateFlight(classic, priceType, appSearchId);
        }
        const { selectedFare, flight, flightPrice } = getState();
        const { externalId, cartProductId = null } = selectedFare.data ?? {};
        // What it costs may have changed since it was added.
        const added =
          cartProductId === null ? undefined : list.find((fare) => fare.externalId === externalId);
        const selected = added?.cloneWithCartId(cartProductId) ?? (list.length === 1 ? list[0] : undefined);
        const price = selected?.totalPrice ?? getFlightPriceBasedOnType(priceType, flight);
        setState({
          selectedFare: selectedFare.success(selected),
          flightPrice: price ? withNetPriceOf(flightPrice, price) : null,
          priceType,
        });
        setState({ fares: fares.success(list) });
      } catch (failure) {
        if (isCurrent()) {
          const ids = { searchId, appSearchId, clickId, cartId };
          trackingHelper.logError(
            describeFailedCall('loadFares', FlightFunnelTrackingAppScreen.FlightFares, ids),
          );
          setState({ fares: fares.failure(toFlightError(failure)) });
        }
      }
    };

    return {
      loadFares: (...ids) => load((cartId) => cartService.getFares(cartId), ...ids),
      loadFlightPrice: (...ids) => load(async () => null, ...ids),

      addFare(...args) {
        const { cartId } = getState();
        const end = addFare(...args);
        change = { cartId, end };
        return end;
      },
    };
  };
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
