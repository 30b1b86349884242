import { FirebaseRemoteConfigKeys as Keys } from '../../config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from './networkingClientDomains';
import { NetworkingClientParameters } from './networkingClientParameter';
import { withEndpointPath } from './withEndpointPath';

const { apiCorvanta, qortiv } = NetworkingClientDomains;
const { CartId } = NetworkingClientParameters;

const cart = (name: string, ...segments: string[]) =>
  withEndpointPath(name, qortiv, Keys.FlightCartGeneral, segments);

/** The endpoints of the flight cart, and of the hotel's quoted one. */
export class CheckoutNetworkingClientServiceProvider {
  static FlightCartCreateEmpty = () => cart('CartCreateEmpty');
  static FlightCartQuote = () => withEndpointPath('CartQuote', qortiv, Keys.FlightCartQuote, [CartId]);
  static FlightCartAddProduct = () => cart('CartAddProduct', CartId, 'products');
  static FlightCartDeleteProduct = () => cart('CartDeleteProduct', CartId, 'products');
  static FlightCartConfiguration = () => cart('CartConfiguration', CartId, 'config');
  static FlightCartAddTravellers = () => cart('CartAddTravellers', CartId, 'travellers');
  static FlightCartAddContact = () => cart('CartAddContact', CartId, 'contact');
  static FlightCartGetProducts = () =>
    withEndpointPath('CartGetProducts', qortiv, Keys.FlightCartGetProducts);
  static FlightCartSummary = () => cart('CartSummary', CartId);
  static NewQuotedCart = () => withEndpointPath('NewQuotedCart', apiCorvanta, Keys.NewQuotedCart);
}
