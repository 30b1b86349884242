import type { FlightOffer } from '../../flights/flightRecords';
import type { CheckoutFare } from './checkoutFare';

export const CartProductType = { Flight: 'FLIGHT', Fare: 'FLEXIFARE' } as const;

export class FlightCartParameterBuilder {
  build({ mac }: Pick<FlightOffer, 'mac'>) {
    return [{ type: CartProductType.Flight, detail: { cvtId: mac } }];
  }
}

export class CheckoutFaresParameterBuilder {
  build({ externalId, name, farePrice }: Pick<CheckoutFare, 'externalId' | 'name' | 'farePrice'>) {
    const { amountAsNumber: value, decimalDigits: scale, currencyCode: currency } = farePrice;
    return [
      {
        type: CartProductType.Fare,
        detail: { cvtId: externalId, ancillary: { label: name } },
        cost: { amount: { value, scale, currency } },
      },
    ];
  }
}
