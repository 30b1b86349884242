import '../../../core/config/registration';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { networkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { aFlightOffer } from '../../flights/flightBuilders';
import { AviqorFlightCheckoutService } from './aviqorFlightCheckoutService';
import { AviqorShoppingRequestParametersBuilder } from './aviqorShoppingRequestParametersBuilder';
import { FlightCheckoutPresenter } from './flightCheckoutPresenter';

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));

const post = jest.fn();
const view = { showWebview: jest.fn(), showError: jest.fn() };
const presenter = new FlightCheckoutPresenter(
  view,
  new AviqorFlightCheckoutService(
    { post },
    new AviqorShoppingRequestParametersBuilder(),
    networkingClientOptionsBuilder,
  ),
);
const open = () => presenter.getInitialUrl('search-1', aFlightOffer(), 'CORVANTA_PLUS');
const page = { location: 'https://secure.example/pay?flight=1' };
const failure = (status?: number) => ({ status, errorType: 'NetworkServiceError' });
beforeEach(() => jest.clearAllMocks());

test('opens the page that the back end makes for the flight', async () => {
  post.mockResolvedValue({ status: 201, headers: page });
  await open();
  expect(view.showWebview.mock.calls).toEqual([[page.location]]);
  const [endpoint, , , options, body] = post.mock.calls[0];
  expect(endpoint).toMatchObject({ domain: 'aviqor', path: '/v1/shopping' });
  expect(options.rawResponse).toBe(true);
  expect(body).toEqual({
    searchId: 'search-1',
    netPrice: { amount: 120.5, currency: 'EUR' },
    programId: 'CORVANTA_PLUS',
    trip: { id: { mac: 'offer-1', request: 'request-1' } },
  });
});

test.each([
  ['another status', async () => ({ status: 200, headers: page }), 500],
  ['no page', async () => ({ status: 201, headers: {} }), 500],
  ['an expired search', async () => Promise.reject(failure(410)), 410],
  ['a broken back end', async () => Promise.reject(failure(502)), 500],
  ['no connection', async () => Promise.reject(failure()), 500],
  ['a request that was given up', async () => Promise.reject(failure(1001)), 500],
])('%s is an error', async (_, answer, error) => {
  post.mockImplementation(answer);
  await open();
  expect(view.showError.mock.calls).toEqual([[error]]);
  expect(view.showWebview).not.toHaveBeenCalled();
});
