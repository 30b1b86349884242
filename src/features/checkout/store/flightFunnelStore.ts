import { Resource } from '../../../core/resource';
import { createSlicedStore, forgetAtSignOut } from '../../../core/stores/createStore';
import { createFlightFunnelCartSlice } from './flightFunnelCartSlice';
import { createFlightFunnelFaresSlice } from './flightFunnelFaresSlice';
import type { FlightFunnelState } from './flightFunnelState';
import { createFlightFunnelTravellersSlice } from './flightFunnelTravellersSlice';

/** A flight on its way from the results to its payment, with everything that its cart is told. */
export const flightFunnelStore = forgetAtSignOut(
  createSlicedStore<FlightFunnelState>((store) => ({
    ...createFlightFunnelCartSlice(store),
    ...createFlightFunnelTravellersSlice(store),
    ...createFlightFunnelFaresSlice(store),
  })),
  // The cart stays: a session can end while its checkout is open.
  { contactInfo: new Resource(), travellers: new Resource() },
);
