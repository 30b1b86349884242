import type { FlightOffer } from '../../flights/flightRecords';
import { flightHelper } from '../../flights/offer/flightHelper';
import { flightFunnelStore } from './flightFunnelStore';

export function chooseFlight(flight: FlightOffer): void {
  flightFunnelStore.setState({ flight });
}

/** A kind of fare that the flight isn't sold at leaves no price. */
export function chooseFlightPriceType(priceType: string): void {
  const { flight } = flightFunnelStore.getState();
  flightFunnelStore.setState({
    priceType,
    flightPrice: flightHelper.getFlightPriceBasedOnType(priceType, flight) ?? null,
  });
}
