import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { playAppState } from '../../../../testing/playAppState';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { unixDateFormatter, unixDateGenerator } from '../../../core/services/dates/dateServices';
import { flashSalesStore } from '../../../core/stores/flashSalesStore';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { aHotelProduct } from '../../hotels/hotelBuilders';
import type { DpProduct } from '../../packages/dpProduct';
import type { DpSearchResultsAndFiltersRepository } from '../../packages/search/packageLiveSearch';
import { aPlace } from '../../search/model/searchBuilders';
import { DatesSelectionType } from '../../search/model/searchVocabulary';
import type { CalendarProps } from '../../search/routes';
import FlashSalesFiltersScreen from './FlashSalesFiltersScreen';
import FlashSalesScreen from './FlashSalesScreen';
import { updatePreferences } from './flashSalesPreferences';
import { updateFlashSales } from './flashSalesSearch';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('../../../../testing/measuredLists').measureLists({ screen: 2000, item: 450 }),
);

jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(true as never);
const search = jest.fn<
  ReturnType<DpSearchResultsAndFiltersRepository>,
  Parameters<DpSearchResultsAndFiltersRepository>
>();
diContainer.register(ServiceKeys.FlashSalesSearchResultsAndFiltersRepository, () => search);

const found = (names: string[], totalNumberOfProducts = names.length) => ({
  productsData: {
    items: names.map(
      (name, id): DpProduct => ({ hotel: aHotelProduct({ id, accommodation: { hotelId: id, name } }) }),
    ),
    points: [],
    metadata: { counters: { totalNumberOfProducts } },
    trackingFields: { appSearchId: 'abcdef', searchId: '99' },
  },
  filters: {
    commonFilters: { price: { from: 0, to: 3000, diagram: [] }, freeCancellation: 0 },
    liveSearchFilters: {},
  },
});
const forever = new Promise<never>(() => undefined);

const initialState = flashSalesStore.getState();
beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(() => {
  jest.clearAllMocks();
  flashSalesStore.setState(initialState, true);
});

const show = (component: ComponentType = FlashSalesScreen) =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator screenOptions={{ headerShown: component !== FlashSalesScreen }}>
        <RootStack.Screen name="FlashSalesFiltersScreen" component={component} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );

test('the first visit searches once, from the default departure at any time', async () => {
  search.mockResolvedValue(found(['Hotel Aurora', 'Park Inn'], 312));
  await show();
  expect(await screen.findByText('+300 results for Flash Sale deals')).toBeOnTheScreen();
  expect(screen.getByText('From: London (LON)')).toBeOnTheScreen();
  expect(screen.getByText('Weekend, Any time')).toBeOnTheScreen();
  expect(search.mock.calls.filter(([, { pagination }]) => pagination.offset === 0)).toHaveLength(1);

  await fireEvent.press(screen.getByRole('button', { name: /Park Inn/ }));
  expect(navigate).toHaveBeenLastCalledWith('HotelDetailsWebViewScreen', expect.anything());
});

test('dates that have passed since they were chosen give way to those that are searched', async () => {
  search.mockResolvedValue(found(['Hotel Aurora']));
  await show();
  const describe = (...days: number[]) =>
    days.map((day) => unixDateFormatter.formatToDayMonthInWords(day)).join(' - ');
  const today = unixDateGenerator.now();
  const [departureDate, returnDate] = [-7, -5].map((days) => unixDateGenerator.addDays(today, days));
  await act(async () =>
    updatePreferences({
      datesSelectionType: DatesSelectionType.Calendar,
      regularDates: { departureDate, returnDate },
    }),
  );
  expect(screen.queryByText(describe(departureDate, returnDate))).toBeNull();
  await fireEvent.press(screen.getByText(describe(today, unixDateGenerator.addDays(today, 1))));
  const { calendarProps } = (navigate.mock.lastCall?.[1] ?? {}) as { calendarProps?: CalendarProps };
  expect(unixDateGenerator.isSameInDays(calendarProps?.departureDate, today)).toBe(true);
});

test('a new departure shows that it is searched, also while a next page was loading', async () => {
  search.mockResolvedValueOnce(found(['Hotel Aurora'], 60)).mockReturnValue(forever);
  await show();
  await screen.findByText('60 results for Flash Sale deals');
  // The end of the short list has asked for the next page, under which the list stays.
  await waitFor(() => expect(search).toHaveBeenCalledTimes(2));
  expect(search.mock.lastCall?.[1].pagination.offset).toBe(20);
  expect(screen.queryByTestId('FlashSalesSkeleton')).toBeNull();

  await act(async () => updatePreferences({ origin: aPlace() }));
  expect(screen.getByTestId('FlashSalesSkeleton')).toBeOnTheScreen();
});

test('nothing found: without filters there is only the advice, with them a way back', async () => {
  search.mockResolvedValue(found([]));
  await show();
  expect(await screen.findByText(/Change your dates or origin airport/)).toBeOnTheScreen();
  expect(screen.queryByText('Reset filters')).toBeNull();
  expect(screen.queryByTestId('FiltersPill')).toBeNull();

  await act(() => updateFlashSales({ appliedFilters: { freeCancellation: true } }));
  expect(screen.getByTestId('FiltersPill')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Reset filters'));
  expect(search.mock.lastCall?.[1].appliedFilters).toEqual({ flashSales: true });
});

test('a chosen order is searched once the sheet is on its way out, with the filters as they are', async () => {
  search.mockResolvedValue(found(['Hotel Aurora']));
  await show();
  await act(() => updateFlashSales({ appliedFilters: { freeCancellation: true } }));
  await fireEvent.press(screen.getByTestId('SortPill'));
  search.mockClear();
  jest.useFakeTimers();
  await fireEvent.press(screen.getByText('Price (lowest first)'));
  await act(() => jest.advanceTimersByTimeAsync(199));
  expect(search).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  jest.useRealTimers();
  expect(search.mock.lastCall?.[1]).toMatchObject({
    sort: 'price_asc',
    pagination: { offset: 0 },
    appliedFilters: { freeCancellation: true, flashSales: true },
  });
});

test('that they are deals is no filter that could be reset', async () => {
  search.mockResolvedValue(found(['Hotel Aurora']));
  diContainer.register(ServiceKeys.DpSearchResultsAndFiltersRepository, () => search);
  await show();
  await fireEvent.press(await screen.findByTestId('FiltersPill'));
  await show(FlashSalesFiltersScreen);
  expect(screen.getByText('Reset all')).toBeDisabled();
  await fireEvent(screen.getAllByRole('switch')[0], 'valueChange', true);
  await waitFor(() => expect(screen.getByText('Reset all')).toBeEnabled());
});

test('a failed first page can be asked for again', async () => {
  search.mockRejectedValueOnce({ status: 500 }).mockResolvedValue(found(['Hotel Aurora']));
  await show();
  await fireEvent.press(await screen.findByText('Retry'));
  expect(await screen.findByText('1 result for Flash Sale deals')).toBeOnTheScreen();
});

test('an offer that has ended while the app was left is replaced on the return', async () => {
  const change = playAppState();
  const comeBack = () => act(async () => change('background', 'active'));
  const { productsData, filters } = found([]);
  const today = unixDateFormatter.formatToYearMonthDayWithDash(unixDateGenerator.now());
  const promotions = { ...aHotelProduct().promotions, flashSale: true, flashSaleExpiration: today };
  const items = [{ hotel: aHotelProduct({ promotions }) }];
  search.mockResolvedValue({ filters, productsData: { ...productsData, items } });
  await show();
  await waitFor(() => expect(flashSalesStore.getState().items.data?.products).toHaveLength(1));
  await act(() => updateFlashSales({ appliedFilters: { freeCancellation: true } }));
  search.mockClear();
  await comeBack();
  expect(search).not.toHaveBeenCalled();

  const tomorrow = unixDateGenerator.addDays(unixDateGenerator.now(), 1);
  jest.spyOn(unixDateGenerator, 'now').mockReturnValue(tomorrow);
  await comeBack();
  expect(search).toHaveBeenCalledTimes(1);
  expect(search.mock.lastCall?.[1].appliedFilters).toMatchObject({ freeCancellation: true });
  // The same offer found once more isn't asked for over and over.
  await comeBack();
  expect(search).toHaveBeenCalledTimes(1);
  jest.mocked(unixDateGenerator.now).mockRestore();
});
