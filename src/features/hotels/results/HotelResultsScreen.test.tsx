import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { publisherSubscriberService } from '../../../core/services/events/publisherSubscriberService';
import { TOAST_EVENT_SHOW } from '../../../core/services/events/toast';
import { hotelStore, initialState } from '../../../core/stores/hotelStore';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import type { WebViewParameters } from '../../../navigation/webViewParameters';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { keepCalendarDay } from '../../search/model/keepCalendarDay';
import { aPlace, aRoom } from '../../search/model/searchBuilders';
import type { HotelSearchPreferences } from '../../search/model/searchRecords';
import { DatesSelectionType, SearchLocationType } from '../../search/model/searchVocabulary';
import { aHotelProduct } from '../hotelBuilders';
import type { HotelProduct, PartialHotelProduct } from '../hotelProduct';
import type { HotelSearchResultsAndFiltersRepository } from '../search/hotelLiveSearch';
import HotelResultsScreen from './HotelResultsScreen';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('../../../../testing/measuredLists').measureLists({ screen: 2000, item: 450 }),
);

const publish = jest.spyOn(publisherSubscriberService, 'publish');
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const openPage = jest.fn<void, ['HotelDetailsWebViewScreen', { webViewParams: WebViewParameters }]>();
jest.spyOn(navigationService, 'navigate').mockImplementation(openPage as never);
const goBack = jest.spyOn(navigationService, 'goBack').mockImplementation();
const search = jest.fn<
  ReturnType<HotelSearchResultsAndFiltersRepository>,
  Parameters<HotelSearchResultsAndFiltersRepository>
>();
diContainer.register(ServiceKeys.HotelSearchResultsAndFiltersRepository, () => search);

const found = (items: HotelProduct[], totalNumberOfProducts = items.length) => ({
  productsData: {
    items,
    points: [],
    metadata: { counters: { totalNumberOfProducts } },
    trackingFields: { appSearchId: 'abcdef', searchId: '99' },
  },
  filters: {
    commonFilters: { price: { from: 0, to: 3000, diagram: [] }, freeCancellation: 0 },
    liveSearchFilters: {},
  },
});
/** The search runs until it is given its answer. */
function holdAnswer() {
  let finish = (_answer: ReturnType<typeof found>) => {};
  search.mockReturnValue(
    new Promise((resolve) => {
      finish = resolve;
    }),
  );
  return (answer: ReturnType<typeof found>) => finish(answer);
}
const named = (id: number, name: string, dates = {}) =>
  aHotelProduct({ id, accommodation: { hotelId: id, name }, dates });
const preferences: HotelSearchPreferences = {
  destinationCity: aPlace({ code: '1001', type: SearchLocationType.HotelCity, hotelId: '2' }),
  datesSelectionType: DatesSelectionType.FlexibleDates,
  regularDates: {},
  rooms: [aRoom(2)],
  vtSubSource: 'home',
};

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(() => {
  jest.clearAllMocks();
  hotelStore.setState({ ...initialState, searchPreferences: preferences }, true);
});

const show = () =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator screenOptions={{ headerShown: false }}>
        <RootStack.Screen name="HotelResults" component={HotelResultsScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );

test('shows the first hotels while the search runs, then their prices, and opens one', async () => {
  const early: PartialHotelProduct = {
    id: 1,
    image: 'https://images.example/upload/a.jpg',
    name: 'Early Inn',
    location: 'HOTEL in Rome, Italy',
    lengthOfStay: '3 nights',
    rating: { hotelReviewTitle: 'Good', hotelRating: 80, hotelReviewCount: 3, stars: 3 },
  };
  const finish = holdAnswer();
  await show();
  await act(async () =>
    hotelStore.setState(({ productsResource }) => ({
      productsResource: productsResource.partial({ products: null, partialProducts: [early] }),
    })),
  );
  expect(screen.getByText('Early Inn')).toBeOnTheScreen();
  expect(screen.queryByTestId('SortPill')).toBeNull();

  await act(async () => finish(found([named(1, 'Early Inn'), named(2, 'Hotel Aurora')], 57)));
  expect(screen.getByText('57 results')).toBeOnTheScreen();
  expect(screen.getByText('You searched for')).toBeOnTheScreen();
  expect(['Sort', 'Filter', 'Map'].map((name) => screen.getByRole('button', { name }))).toHaveLength(3);

  await fireEvent.press(screen.getByRole('button', { name: /Hotel Aurora/ }));
  const { initialUrl, title } = openPage.mock.calls[0][1].webViewParams;
  expect(title).toBe('Hotel Aurora');
  const press = log.mock.calls.find(([event]) => event === 'hdp_result_clicked')?.[1];
  expect(press).toMatchObject({ click_id: expect.stringMatching(/^[\da-f]{8}$/) });
  expect(initialUrl).toContain(`referenceEventId=${press?.click_id}abc`);
});

test('a screen that has closed takes no late answer', async () => {
  const finish = holdAnswer();
  const { unmount } = await show();
  expect(hotelStore.getState().productsResource.isLoading).toBe(true);
  await unmount();
  await act(async () => finish(found([named(1, 'Hotel Aurora')])));
  const { productsResource } = hotelStore.getState();
  expect(productsResource.isLoading).toBe(false);
  expect(productsResource.hasData()).toBe(false);
});

test('a failed search can be repeated, and an empty one leads on', async () => {
  search.mockRejectedValueOnce({ status: 500 }).mockResolvedValueOnce(found([]));
  await show();
  await fireEvent.press(await screen.findByText('Retry'));
  await fireEvent.press(await screen.findByText('Edit search'));
  expect(goBack).toHaveBeenCalledTimes(1);

  await act(async () =>
    hotelStore.setState(({ searchOptions }) => ({
      searchOptions: { ...searchOptions, appliedFilters: { freeCancellation: true } },
      productsResource: hotelStore.getState().productsResource.success({ products: [] }),
    })),
  );
  search.mockRejectedValueOnce({ status: 500 }).mockResolvedValueOnce(found([named(1, 'Hotel Aurora')]));
  await fireEvent.press(screen.getByText('Reset filters'));
  await waitFor(() =>
    expect(publish).toHaveBeenCalledWith(TOAST_EVENT_SHOW, expect.objectContaining({ type: 'error' }), false),
  );
  await fireEvent.press(await screen.findByText('Reset filters'));
  expect(await screen.findByText('Hotel Aurora')).toBeOnTheScreen();
  expect(search.mock.lastCall?.[1].appliedFilters).toEqual({});
});

test('a hotel that is sold out is searched again for its other dates', async () => {
  const alternative = [{ dateFrom: '2030-06-20', dateTo: '2030-06-23', price: 80 }];
  search.mockResolvedValue(found([named(1, 'Hotel Aurora', { soldOut: true, alternative })]));
  await show();
  await fireEvent.press(await screen.findByText('20 Jun - 23 Jun'));
  await waitFor(() => expect(search).toHaveBeenCalledTimes(2));
  expect(search.mock.lastCall?.[0]).toMatchObject({
    vtSubSource: TrackingSubsources.HotelSearchByNameAlternatives,
    datesSelectionType: DatesSelectionType.Calendar,
    regularDates: { departureDate: keepCalendarDay(Date.UTC(2030, 5, 20) / 1000) },
  });
});

test('another order is asked for once its sheet has closed', async () => {
  search.mockResolvedValue(found([named(1, 'Hotel Aurora')]));
  await show();
  await fireEvent.press(await screen.findByTestId('SortPill'));
  await fireEvent.press(screen.getByText('Price (lowest first)'));
  await waitFor(() => expect(search).toHaveBeenCalledTimes(2));
  expect(search.mock.lastCall?.[1].sort).toBe('price_asc');
});
