import '../../../app/registrationRoot';
import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { flightStore } from '../../../core/stores/flightStore';
import { navigationService } from '../../../navigation/navigationService';
import { flightFunnelStore } from '../../checkout/store/flightFunnelStore';
import { aFlightOffer, aFlightPrice } from '../flightBuilders';
import { continueToCheckout } from './continueToCheckout';

const navigate = jest.fn();
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const enabled = new Set<string>();
diContainer.register(ServiceKeys.NavigationService, () => ({ ...navigationService, navigate }));
diContainer.register(ServiceKeys.IsFeatureFlagEnabled, () => (flag) => enabled.has(flag));

const plus = aFlightPrice({ typeCode: 'CORVANTA_PLUS' });
const flight = aFlightOffer({ otherPrices: [plus] });
const webPage = { searchId: 'search-1', flight, priceTypeSelected: 'CORVANTA_PLUS' };
const { FlightNativeCheckout, IsCheckoutFareScreenEnabled, FlightWebViewCheckout } = FeatureFlagKey;

beforeEach(() => {
  jest.clearAllMocks();
  enabled.clear();
  flightStore.setState({ searchId: 'search-1', appSearchId: 'app-1', clickId: 'click-1' });
  flightFunnelStore.getState().chooseFlight(flight);
});

test.each([
  ['the web page', [], ['FlightCheckoutWebview', webPage], 'flight_begin_checkout'],
  [
    'the choice of a fare',
    [IsCheckoutFareScreenEnabled],
    ['FlightCartFareScreen', { shouldCreateCart: true }],
    undefined,
  ],
  [
    "the app's own checkout",
    [FlightNativeCheckout, IsCheckoutFareScreenEnabled],
    ['FlightContactInfo'],
    'flight_begin_travellers',
  ],
  [
    'the web page, when testers ask for it',
    [FlightNativeCheckout, FlightWebViewCheckout],
    ['FlightCheckoutWebview', webPage],
    'flight_begin_checkout',
  ],
])('leads to %s', (_, flags, route, event) => {
  for (const flag of flags) {
    enabled.add(flag);
  }
  continueToCheckout('CORVANTA_PLUS');
  expect(navigate.mock.calls).toEqual([route]);
  expect(flightFunnelStore.getState()).toMatchObject({ priceType: 'CORVANTA_PLUS', flightPrice: plus });
  const parameters = { searchID: 'search-1', appSearchID: 'app-1', product_price: 120.5 };
  expect(log.mock.calls).toEqual([
    [
      'flight_detail_continue_tap',
      expect.objectContaining({ ...parameters, click_id: 'click-1', page_section: 'flight.details' }),
    ],
    ...(event ? [[event, { ...parameters, page_category: 'flight' }]] : []),
  ]);
});
