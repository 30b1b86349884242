import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { FirebaseDefaultRemoteConfig } from '../../config/firebaseDefaultRemoteConfig';
import { BetaFeatureKey } from '../../services/betaFeatures/betaFeature';
import { CheckoutNetworkingClientServiceProvider } from './checkoutNetworkingClientServiceProvider';
import { CorvantaNetworkingClientDomainUrlProvider } from './corvantaNetworkingClientDomainUrlProvider';
import { HintaroNetworkingClientServiceProvider } from './hintaroNetworkingClientServiceProvider';
import { NetworkingClientDomains } from './networkingClientDomains';
import { withEndpointPath } from './withEndpointPath';

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));

test('an endpoint joins its remote path and its segments', () => {
  expect(CheckoutNetworkingClientServiceProvider.FlightCartAddProduct()).toEqual({
    name: 'CartAddProduct',
    domain: 'qortiv',
    path: '/cart-api/carts/v1/:cartId/products',
    group: 'user_group',
  });
  expect(HintaroNetworkingClientServiceProvider.LocationDetails()).toEqual({
    name: 'LocationDetails',
    domain: 'apiCorvanta',
    path: '/hintaro/api/details/geoitems',
    group: 'generic_group',
    cacheExpirationInMinutes: 60,
  });
  const withoutPath = { getConfigurationAsString: () => '' };
  const endpoint = withEndpointPath(
    'CartQuote',
    NetworkingClientDomains.qortiv,
    'flight_cart_quote_path',
    [':cartId'],
    undefined,
    undefined,
    withoutPath,
  );
  expect(endpoint.path).toBe('/:cartId');
});

test('every domain has a base URL, and another one while the QA switch is on', () => {
  let isQa = false;
  const urls = new CorvantaNetworkingClientDomainUrlProvider((key) => key === BetaFeatureKey.QaEnv && isQa);
  expect(urls.get(NetworkingClientDomains.shopping)).toBe('https://mobile-api.corvanta.example/shopping');
  isQa = true;
  expect(urls.get(NetworkingClientDomains.shopping)).toBe('https://services.corvanta.example/shopping');
  for (const domain of Object.values(NetworkingClientDomains)) {
    expect(urls.get(domain)).toMatch(/^https?:\/\//);
  }
});
