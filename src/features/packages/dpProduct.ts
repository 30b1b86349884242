import type { FlightOffer } from '../flights/flightRecords';
import type { HotelPoint, HotelProduct, PartialHotelProduct } from '../hotels/hotelProduct';

/** The flight of a package has no price of its own, and its return leg may be missing. */
export type DpFlight = Omit<FlightOffer, 'priceToShow' | 'otherPrices' | 'inbound'> &
  Partial<Pick<FlightOffer, 'inbound'>>;

/** A hotel with the flight that was chosen for it. */
export type DpProduct = { hotel: HotelProduct; transport?: DpFlight };

/** A package that a search has found before all prices are in. */
export type PartialDpProduct = { hotel: PartialHotelProduct };

/** What a package search found. `products` is null while there are only partial ones. */
export type DpProducts = {
  products: DpProduct[] | null;
  points?: HotelPoint[];
  partialProducts?: PartialDpProduct[];
};
