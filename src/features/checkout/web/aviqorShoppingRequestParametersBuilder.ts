import type { FlightOffer, FlightOfferPrice } from '../../flights/flightRecords';

export type ShoppingRequestParameters = {
  searchId: string;
  netPrice: FlightOfferPrice['netPrice'];
  programId: string;
  trip: { id: { mac: string; request: string } };
};

export class AviqorShoppingRequestParametersBuilder {
  /** The net price is that of the fare shown, whichever was chosen: `programId` alone tells the choice. */
  build(
    searchId: string,
    { priceToShow, mac, requestId }: FlightOffer,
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
