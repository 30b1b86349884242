import { FirebaseRemoteConfigKeys as Keys } from '../../config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from './networkingClientDomains';
import { NetworkingClientParameters } from './networkingClientParameter';
import { withEndpointPath } from './withEndpointPath';

const { apiCorvanta, qortiv } = NetworkingClientDomains;
const { CartId } = NetworkingClientParameters;

const cart = (name: string, ...segments: string[]) =>
  withEndpointPath(name, qortiv, Keys.FlightCartGeneral, segments);

/** The endpoints of the flight cart, and of the hotel's quoted one. */
export const CheckoutNetworkingClientServiceProvider = {
  FlightCartCreateEmpty: () => cart('CartCreateEmpty'),
  FlightCartQuote: () => withEndpointPath('CartQuote', qortiv, Keys.FlightCartQuote, [CartId]),
  FlightCartAddProduct: () => cart('CartAddProduct', CartId, 'products'),
  FlightCartDeleteProduct: () => cart('CartDeleteProduct', CartId, 'products'),
  FlightCartConfiguration: () => cart('CartConfiguration', CartId, 'config'),
  FlightCartAddTravellers: () => cart('CartAddTravellers', CartId, 'travellers'),
  FlightCartAddContact: () => cart('CartAddContact', CartId, 'contact'),
  FlightCartGetProducts: () => withEndpointPath('CartGetProducts', qortiv, Keys.FlightCartGetProducts),
  FlightCartSummary: () => cart('CartSummary', CartId),
  NewQuotedCart: () => withEndpointPath('NewQuotedCart', apiCorvanta, Keys.NewQuotedCart),
};
