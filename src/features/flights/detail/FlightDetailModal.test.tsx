import '../../../app/registrationRoot';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { flightStore } from '../../../core/stores/flightStore';
import { shareSheet } from '../../../platform/shareSheet';
import { aFlightLeg, aFlightOffer, aFlightPrice, aFlightSegment, aReturnLeg } from '../flightBuilders';
import type { FlightOffer } from '../flightRecords';
import { FlightDetailModal } from './FlightDetailModal';

jest.mock('../../../platform/shareSheet', () => ({ shareSheet: { open: jest.fn() } }));

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const enabled = new Set<string>();
diContainer.register(ServiceKeys.IsFeatureFlagEnabled, () => (flag) => enabled.has(flag));
diContainer.register(ServiceKeys.ShouldApplyRyanairLogic, () => () => true);
const onContinue = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  enabled.clear();
  flightStore.setState({ searchId: 'search-1', appSearchId: 'app-1', clickId: 'click-1' });
});

const show = (flight?: FlightOffer, origin = { city: 'Rome', code: 'ROM' }) =>
  renderWithProviders(
    <FlightDetailModal
      isVisible
      height={800}
      flight={flight}
      searchID="search-1"
      locations={[origin, { city: 'London', code: 'LON' }]}
      numberOfTravellers={3}
      shareUrl="https://vantoro.example/search"
      onContinue={onContinue}
      onClose={jest.fn()}
    />,
  );

test('tells both ways, flight by flight, and what everyone pays together', async () => {
  const price = aFlightPrice({ amountAsNumber: 850 });
  const outbound = aFlightLeg({
    segments: [
      aFlightSegment({ arrivalTime: '2027-03-07T12:00:00', flightNumber: 'BW553' }),
      aFlightSegment({ departureTime: '2027-03-07T13:30:00', flightNumber: '12', flightClass: '' }),
    ],
  });
  await show(aFlightOffer({ outbound, inbound: aReturnLeg(), priceToShow: price }));
  expect(screen.getByText('Rome - London')).toBeOnTheScreen();
  expect(screen.getByText('Sunday, 7 March')).toBeOnTheScreen();
  expect(screen.getByText('London - Rome')).toBeOnTheScreen();
  expect(screen.getByText('BW553 • Economy')).toBeOnTheScreen();
  expect(screen.getByText('BW12')).toBeOnTheScreen();
  expect(screen.getByText('Connection time 1h 30m')).toBeOnTheScreen();
  expect(screen.getByText('Need more luggage?')).toBeOnTheScreen();
  expect(screen.getByText('€8.50 / person')).toBeOnTheScreen();
  expect(screen.getByText('€25.50 Total (Taxes & fees incl.)')).toBeOnTheScreen();

  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(onContinue.mock.calls).toEqual([['STD']]);
  const view = expect.objectContaining({ app_screen_name: 'Flight_Details', click_id: 'click-1' });
  expect(log.mock.calls).toEqual([
    ['page_shown', view],
    ['screen_view', view],
  ]);
});

test('warns of a return flight from another airport', async () => {
  const flight = aFlightOffer({ inbound: aReturnLeg(), hasDifferentInboundDepartureAirport: true });
  await show(flight);
  expect(screen.getByTestId('InfoBoxText')).toHaveTextContent(/arrives at \(LHR\) Heathrow/);
});

test('a place without a known city goes by its code', async () => {
  await show(aFlightOffer(), { city: '', code: 'FCO' });
  expect(screen.getByText('FCO - London')).toBeOnTheScreen();
});

test('breaks down the price of two airlines', async () => {
  enabled.add(FeatureFlagKey.RyanairShopping2OW);
  const fee = { currencyCode: 'EUR', amountAsNumber: 900, decimalDigits: 2 };
  const inbound = aReturnLeg({
    segments: [aFlightSegment({ airlineCode: 'S9', airlineName: 'Solanda' })],
    displayValue: '€61.50',
  });
  await show(
    aFlightOffer({ inbound, agencyCommission: { ...fee, displayValue: '€9.00', displayValueRounded: '€9' } }),
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Price details' }));
  expect(screen.getByText('Solanda flight')).toBeOnTheScreen();
  expect(screen.getByText('€61.50 pp')).toBeOnTheScreen();
  expect(log).toHaveBeenLastCalledWith(
    'fee_info_clicked',
    expect.objectContaining({ product_trip_out_provider_id: 'BW', product_trip_ret_provider_id: 'S9' }),
  );
});

test.each([
  ['shared', async () => true, 'flight_detail_share_success'],
  ['closed', async () => false, 'flight_detail_share_fail'],
  ['refused', async () => Promise.reject(new Error('no')), 'flight_detail_share_fail'],
])('tells that an offer was %s', async (_, open, event) => {
  jest.mocked(shareSheet.open).mockImplementation(open);
  await show(aFlightOffer());
  await fireEvent.press(screen.getByTestId('ShareButtonTestID'));
  const message = expect.stringContaining('https://vantoro.example/search');
  expect(shareSheet.open).toHaveBeenCalledWith({ title: 'Flight details', message, copiedTitle: 'Copied!' });
  await waitFor(() => expect(log).toHaveBeenLastCalledWith(event, { message, searchID: 'search-1' }));
});
