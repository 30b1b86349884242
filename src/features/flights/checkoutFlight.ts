import type { FlightOffer, FlightOfferPrice } from './flightRecords';

/**
 * The price of one traveller. It comes from the flight results, or from a fare of the cart, which has no rounded texts
 * and gives the net price as a text.
 */
export type CheckoutPrice = Omit<
  FlightOfferPrice,
  'displayTotalValueRounded' | 'displayValueRounded' | 'netPrice'
> & {
  displayTotalValueRounded?: string;
  displayValueRounded?: string;
  netPrice: { amount: number | string; currency: string };
};

/** A flight of the results, with the prices of its cart once these are known. */
export type CheckoutFlight = Omit<FlightOffer, 'priceToShow' | 'otherPrices'> & {
  priceToShow: CheckoutPrice;
  otherPrices: CheckoutPrice[];
};
