import type { CheckoutFlight, CheckoutPrice } from '../../flights/checkoutFlight';

export type ShoppingRequestID = { mac: string; request: string };
export type ShoppingRequestTrip = { id: ShoppingRequestID };

export type ShoppingRequestParameters = {
  searchId: string;
  netPrice: CheckoutPrice['netPrice'];
  programId: string;
  trip: ShoppingRequestTrip;
};

export class AviqorShoppingRequestParametersBuilder {
  /** The net price is that of the fare shown, whichever was chosen: `programId` alone tells the choice. */
  build(
    searchId: string,
    { priceToShow, mac, requestId }: CheckoutFlight,
    priceType: string,
  ): ShoppingRequestParameters {
    return {
      searchId,
      netPrice: priceToShow.netPrice,
      programId: priceType,
      trip: { id: { mac, request: requestId } },
    };
  }
}
