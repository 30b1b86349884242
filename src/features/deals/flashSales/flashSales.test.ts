import '../../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { NetworkingClientParameter } from '../../../core/networking/endpoints/networkingClientParameter';
import type { NetworkingClientService } from '../../../core/networking/endpoints/networkingClientService';
import { encryptedStorageMPTokenProvider } from '../../../core/networking/tokens/encryptedStorageMPTokenProvider';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { ErrorMonitoringApi } from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { flashSalesStore } from '../../../core/stores/flashSalesStore';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { aSearchReply, aWireHotel, someWireFilters } from '../../hotels/search/searchReplyBuilders';
import { aPlace } from '../../search/model/searchBuilders';
import { areThereFlashSalesFiltersApplied } from './flashSalesFilters';
import {
  FlashSalesSubSource,
  flashSalesDatesParametersBuilder,
  loadDefaultFlashSalesPreferences,
  updatePreferences,
} from './flashSalesPreferences';
import { searchFlashSales, updateFlashSales } from './flashSalesSearch';
import { formattedSelectedDates } from './formattedSelectedDates';

const token = `x.${Buffer.from(JSON.stringify({ uuid: 'user-1' })).toString('base64url')}.x`;

type Query = Record<string, unknown>;
let answer: (query: Query) => unknown;
const asked: Query[] = [];
const get = async (
  service: NetworkingClientService,
  pathParameters: NetworkingClientParameter[],
  parameters: NetworkingClientParameter[],
) => {
  const query = Object.fromEntries(parameters.map(({ key, value }) => [key, value]));
  const path = pathParameters.reduce(
    (text, { key, value }) => text.replace(key, String(value)),
    service.path,
  );
  if (path.endsWith('searchProgress')) {
    return { status: 'ready' };
  }
  if (path.includes('filtersHotel')) {
    return { status: 'ready', data: { filters: someWireFilters() } };
  }
  asked.push(query);
  return answer(query);
};
jest.spyOn(encryptedStorageMPTokenProvider, 'get').mockResolvedValue(token);
diContainer.registerAll({ [ServiceKeys.NetworkingClientWithCache]: () => ({ get }) });
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const recordError = jest.spyOn(ErrorMonitoringApi.getInstance(), 'recordError').mockResolvedValue();

const initialState = flashSalesStore.getState();
const getHotels = () => flashSalesStore.getState().items.data?.products?.map(({ hotel }) => hotel.id);

beforeEach(async () => {
  asked.length = 0;
  answer = () => aSearchReply();
  await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
  flashSalesStore.setState(initialState, true);
});
afterEach(() => jest.useRealTimers());

test('first the deals are searched from the departure of the language, for a weekend at any time', async () => {
  loadDefaultFlashSalesPreferences();
  const { preferences } = flashSalesStore.getState();
  expect(preferences).toMatchObject({ origin: { code: 'LON' }, vtSubSource: FlashSalesSubSource });
  expect(formattedSelectedDates(preferences)).toBe('Weekend, Any time');
  await searchFlashSales();
  expect(asked).toEqual([
    expect.objectContaining({
      origin: 'LON',
      destination: 'FLASHSALES',
      datefrom: 'A',
      dateto: 'W',
      adults: '2',
      flash_sales: 1,
    }),
  ]);
  updatePreferences({ origin: aPlace() });
  loadDefaultFlashSalesPreferences();
  expect(flashSalesStore.getState().preferences.origin).toEqual(aPlace());
});

test.each([
  { stay: 'TwoThreeNights', months: '1,2', lengthOfStay: '2-3Nights', monthsIndexSelection: [1, 2] },
  { stay: '2-3Nights', months: '', lengthOfStay: undefined, monthsIndexSelection: [0] },
  { stay: 'Weekend', months: 'March', lengthOfStay: 'Weekend', monthsIndexSelection: [0] },
])('the configured stay "$stay" is $lengthOfStay', async ({ stay, months, ...flexibleDates }) => {
  await remoteConfiguration.setDefaults({
    ...FirebaseDefaultRemoteConfig,
    [FirebaseRemoteConfigKeys.FlashSalesLengthOfStay]: stay,
    [FirebaseRemoteConfigKeys.FlashSalesFlexibleMonthIndex]: months,
  });
  const dates = flashSalesDatesParametersBuilder();
  expect(dates?.flexibleDates).toEqual(flexibleDates);
  expect(formattedSelectedDates({ ...dates, regularDates: {} })).not.toContain('undefined');
});

test('sort and next page keep the filters; a new search begins without them', async () => {
  loadDefaultFlashSalesPreferences();
  await searchFlashSales();
  await updateFlashSales({ appliedFilters: { freeCancellation: true } });
  expect(areThereFlashSalesFiltersApplied()).toBe(true);
  answer = () => aSearchReply({ products: [aWireHotel({ id: 5 })] });
  await updateFlashSales({ sort: 'price_asc' });
  answer = () => aSearchReply({ products: [aWireHotel({ id: 6 })] });
  await updateFlashSales({ pagination: { offset: 20, totalNumberOfResults: 21 } });
  expect(getHotels()).toEqual([5, 6]);
  expect(asked.at(-1)).toMatchObject({ sort: 'price_asc', offset: 20, free_cancellation: 1, flash_sales: 1 });

  await searchFlashSales();
  expect(flashSalesStore.getState().searchOptions).toMatchObject({
    sort: 'recommended',
    appliedFilters: { flashSales: true },
  });
  expect(areThereFlashSalesFiltersApplied()).toBe(false);
});

test('a failed update keeps the deals with their order, and is told', async () => {
  loadDefaultFlashSalesPreferences();
  await searchFlashSales();
  const { searchOptions, items } = flashSalesStore.getState();
  log.mockClear();
  answer = () => Promise.reject({ status: 500, errorType: 'NetworkServiceError' });
  await updateFlashSales({ sort: 'price_asc' });
  expect(log.mock.calls.map(([name]) => name)).toEqual(['hdp_page_shown']);
  expect(recordError).not.toHaveBeenCalled();

  answer = () => ({ status: 'ready' });
  await updateFlashSales({ sort: 'price_asc' });
  expect(recordError).toHaveBeenCalledWith(expect.anything(), 'updateFlashSales', expect.anything());
  expect(flashSalesStore.getState().searchOptions).toBe(searchOptions);
  expect(flashSalesStore.getState().items).toMatchObject({ data: items.data, isLoading: false });
});

test('a search that still waits never brings the deals of an earlier departure', async () => {
  jest.useFakeTimers();
  answer = ({ origin }) =>
    origin === 'LON'
      ? aSearchReply({ status: 'wait', products: [aWireHotel({ id: 1 })] })
      : aSearchReply({ products: [aWireHotel({ id: 2 })] });
  loadDefaultFlashSalesPreferences();
  void searchFlashSales();
  await jest.advanceTimersByTimeAsync(100);
  updatePreferences({ origin: aPlace({ code: 'BER' }) });
  void searchFlashSales();
  await jest.advanceTimersByTimeAsync(100);
  expect(getHotels()).toEqual([2]);
  answer = () => aSearchReply({ products: [aWireHotel({ id: 1 })] });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(getHotels()).toEqual([2]);
});
