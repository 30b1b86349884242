import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { flightStore } from '../../../core/stores/flightStore';
import { userStore } from '../../../core/stores/userStore';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { notificationPermission } from '../../../platform/notificationPermission';
import { aPlace } from '../../search/model/searchBuilders';
import type { FlightSearchPreferences } from '../../search/model/searchRecords';
import { updateSearchFlight } from '../actions/updateSearchFlight';
import type { FlightAvailabilityRepository } from '../backEnd/flightAvailabilityRepository';
import { aFlightOffer, aFlightPrice, someSearchOptions } from '../flightBuilders';
import { FlightFunnelNavigationHelper } from '../flightFunnelNavigationHelper';
import { FlightAvailability, TripCities } from '../flightRecords';
import type { FlightVoucher } from '../links/flightVoucher';
import FlightSearchResultsScreen, { FlightResultsRehearsal } from './FlightSearchResultsScreen';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('../../../../testing/measuredLists').measureLists({ screen: 2000, item: 250 }),
);

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const search = jest.fn<Promise<string>, unknown[]>();
const service = diContainer.get(ServiceKeys.FlightFunnelService);
diContainer.register(ServiceKeys.FlightFunnelService, () =>
  Object.assign(service, { search, getSearch: () => '' }),
);
const loadPage = jest.fn<
  ReturnType<FlightAvailabilityRepository>,
  Parameters<FlightAvailabilityRepository>
>();
diContainer.register(ServiceKeys.FlightAvailabilityRepository, () => loadPage);

const cities = new TripCities('Rome', 'London');
const flights = ['a', 'b', 'c', 'd'].map((mac, index) =>
  aFlightOffer({ mac, priceToShow: aFlightPrice({ displayValueRounded: `€${100 + index}` }) }),
);
const aPage = (changes = {}, offers = flights) =>
  new FlightAvailability(cities, offers, someSearchOptions(changes), 'search-1');
const preferences: FlightSearchPreferences = {
  origin: aPlace({ code: 'FCO', city: '' }),
  destination: aPlace({ code: 'LON', city: 'London' }),
  adultsNumber: 2,
  children: [{ age: 1 }],
  flightClass: 'A',
  vtSubSource: '',
};

beforeEach(() => {
  jest.clearAllMocks();
  search.mockResolvedValue('search-1');
  loadPage.mockResolvedValue(aPage());
  flightStore.setState({ ...flightStore.getInitialState(), searchPreferences: preferences }, true);
});

const Search = () => null;
const show = (voucher?: FlightVoucher) =>
  renderWithProviders(
    <NavigationContainer
      ref={navigationService.navigationRef}
      initialState={{
        index: 1,
        routes: [{ name: 'SearchScreen' }, { name: 'FlightResults', params: { voucher } }],
      }}
    >
      <RootStack.Navigator screenOptions={{ headerShown: false }}>
        <RootStack.Screen name="SearchScreen" component={Search} />
        <RootStack.Screen name="FlightResults" component={FlightSearchResultsScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
const eventsOf = (event: string) =>
  log.mock.calls.filter(([name]) => name === event).map(([, values]) => values);

test('searches, shows the offers and opens one', async () => {
  userStore.setState({ userSubscription: 'PROSPECT' });
  await show();
  const card = await screen.findByRole('button', { name: /€102\/person/ });
  expect(loadPage.mock.calls[0][1]?.filters).toMatchObject({
    sortingStrategy: 'best_trip.asc',
    showPlusPrices: true,
  });
  expect(screen.getByText('40 results')).toBeOnTheScreen();
  expect(eventsOf('page_shown')).toEqual([
    expect.objectContaining({ totalResults: 40, totalFlightsShownQty: 4 }),
  ]);

  await fireEvent.press(card);
  expect(screen.getByText('FCO - London')).toBeOnTheScreen();
  expect(screen.getByText('€370.50 Total (Taxes & fees incl.)')).toBeOnTheScreen();
  expect(eventsOf('flight_detail_open')).toEqual([
    expect.objectContaining({
      product_id: 'c',
      result_position: 3,
      result_page_number: 1,
      click_id: expect.stringMatching(/^search-1[\da-f]{6}$/),
      luggageType: 'outbound:0,1',
    }),
  ]);
  expect(flightStore.getState().clickId).toBe(eventsOf('flight_detail_open')[0]?.click_id);
});

test('offers push messages above the fourth card, unless the phone has none to allow', async () => {
  await show();
  await screen.findByText('€103');
  expect(screen.queryByTestId('NotificationAlertBox')).toBeNull();

  jest.spyOn(notificationPermission, 'check').mockResolvedValue('denied');
  await show();
  expect(await screen.findByTestId('NotificationAlertBox')).toBeOnTheScreen();
});

test('searches again after a failure, and goes back when there is nothing to find', async () => {
  search.mockRejectedValueOnce(500).mockRejectedValueOnce(404);
  await show();
  await fireEvent.press(await screen.findByRole('button', { name: 'Search again' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'Back to search' }));
  await waitFor(() => expect(screen.queryByText('Back to search')).toBeNull());
  expect(search).toHaveBeenCalledTimes(2);
});

test('keeps the list when its next page or another order can’t be had, and asks again', async () => {
  loadPage.mockResolvedValueOnce(aPage({ currentPage: 1, numberOfPages: 3 }));
  await show();
  await screen.findByRole('button', { name: /€102/ });

  loadPage.mockRejectedValueOnce(500);
  await fireEvent.press(screen.getByText('View more results'));
  expect(await screen.findByText('Something went wrong. Please try again.')).toBeOnTheScreen();
  expect(screen.queryByText('Retry')).toBeNull();
  expect(screen.getByRole('button', { name: /€102/ })).toBeOnTheScreen();

  loadPage.mockImplementationOnce(() => new Promise((_, reject) => setTimeout(() => reject(500), 20)));
  await act(async () => void updateSearchFlight(someSearchOptions({ numberOfPages: 3 })));
  const retry = await screen.findByText('Retry');
  // The next page would be one of another list.
  expect(screen.queryByText('View more results')).toBeNull();
  await fireEvent.press(retry);
  await waitFor(() => expect(screen.queryByTestId('FlightResultsFailure')).toBeNull());
  expect(search).toHaveBeenCalledTimes(1);
  expect(loadPage).toHaveBeenCalledTimes(4);
});

test('a filter that fails while the next page is on its way can be asked for again', async () => {
  loadPage.mockResolvedValueOnce(aPage({ numberOfPages: 3 }));
  await show();
  loadPage.mockReturnValueOnce(new Promise(() => undefined)).mockRejectedValueOnce(500);
  await fireEvent.press(await screen.findByText('View more results'));
  await act(async () => void updateSearchFlight(someSearchOptions({ numberOfPages: 3 })));
  expect(await screen.findByText('Retry')).toBeOnTheScreen();
  expect(screen.queryByText('View more results')).toBeNull();
});

test('another search closes the details of a flight of the one before', async () => {
  await show();
  await fireEvent.press(await screen.findByRole('button', { name: /€102\/person/ }));
  expect(screen.getByText('Flight details')).toBeOnTheScreen();
  await act(async () => flightStore.setState({ searchPreferences: { ...preferences } }));
  await waitFor(() => expect(screen.queryByText('Flight details')).toBeNull());
});

test.each([
  ['filters', () => screen.getByText('Filter'), 'Filters'],
  ['search form', () => screen.getByLabelText(/ - London, /), 'Edit your search'],
])('a link to other flights closes the %s', async (_name, getOpener, title) => {
  await show();
  // Neither can be opened before the search has ended.
  await waitFor(async () => {
    await fireEvent.press(getOpener());
    expect(screen.getByText(title)).toBeOnTheScreen();
  });
  await act(async () => FlightFunnelNavigationHelper.navigateToFlightResultsScreen());
  expect(screen.queryByText(title)).toBeNull();
});

test('filters that leave nothing can be cleared', async () => {
  // The count may be wrong, the empty list isn't.
  loadPage.mockResolvedValueOnce(aPage({ resultsAfterFiltering: 40 }, []));
  await show();
  expect(await screen.findByText('0 of 40 results')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'Reset filters' }));
  expect(await screen.findByRole('button', { name: /€100\/person/ })).toBeOnTheScreen();
});

test('greets with the voucher of the link', async () => {
  await show({ amount: 10, code: 123, currency: 'EUR', expirationDate: 20271231, threshold: 100 });
  expect(await screen.findByText('Welcome to the app!')).toBeOnTheScreen();
  expect(eventsOf('web2app_banner')).toEqual([
    { event_action: 'voucher', event_label: 'shown', web2app_searchID: undefined },
  ]);
});

test('rehearses a card that nobody sees, and takes it away again', async () => {
  renderWithProviders(<FlightResultsRehearsal />);
  const findCard = () =>
    screen.queryByTestId('#0FlightResultsPressableTestID', { includeHiddenElements: true });
  await waitFor(() => expect(findCard()).toBeOnTheScreen());
  expect(screen.queryByRole('button')).toBeNull();
  await waitFor(() => expect(findCard()).toBeNull());
});
