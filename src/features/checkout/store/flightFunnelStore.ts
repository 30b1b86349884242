import { createStore } from '../../../core/stores/createStore';
import type { FlightOffer, FlightOfferPrice } from '../../flights/flightRecords';

export type FlightFunnelState = {
  /** Chosen on the results. */
  flight: FlightOffer | null;
  /** Of the chosen kind of fare. */
  flightPrice: FlightOfferPrice | null;
  priceType: string | null;
};

/** A flight on its way from the results to its payment. */
export const flightFunnelStore = createStore<FlightFunnelState>({
  flight: null,
  flightPrice: null,
  priceType: null,
});
