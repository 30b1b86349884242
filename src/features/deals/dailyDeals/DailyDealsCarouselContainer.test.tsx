import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { playAppState } from '../../../../testing/playAppState';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { unixDateGenerator } from '../../../core/services/dates/dateServices';
import { dailyDealsStore, initialState } from '../../../core/stores/dailyDealsStore';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { HomeContext } from '../../home/HomeContext';
import { aPlace } from '../../search/model/searchBuilders';
import { showResults } from '../../search/results/showResults';
import type { SearchRoutes } from '../../search/routes';
import { DailyDealsCarouselContainer } from './DailyDealsCarouselContainer';
import { searchDailyDealsForDp } from './searchDailyDealsForDp';

jest.mock('../../search/results/showResults', () => ({ showResults: jest.fn() }));
jest.mock('./searchDailyDealsForDp', () => ({ searchDailyDealsForDp: jest.fn() }));
const search = jest.mocked(searchDailyDealsForDp);
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log');
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(true as never);

const deal = {
  destination: aPlace({ displayTitle: 'Rome', country: 'Italy' }),
  price: 160,
  priceFormatted: '£160',
  nights: 2,
  monthFormatted: 'June',
  dateFrom: '2030-06-12',
  dateTo: '2030-06-14',
};

let home: { isRefreshing: boolean; setIsRefreshing: (isRefreshing: boolean) => void };

function Home() {
  const [isRefreshing, setIsRefreshing] = useState(false);
  home = { isRefreshing, setIsRefreshing };
  return (
    <HomeContext.Provider value={home}>
      <DailyDealsCarouselContainer height={500} />
    </HomeContext.Provider>
  );
}
const show = () =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator>
        <RootStack.Screen name="SearchScreen" component={Home} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );

let endSearch: () => void;

beforeEach(async () => {
  jest.clearAllMocks();
  await remoteConfiguration.setDefaults({
    ...FirebaseDefaultRemoteConfig,
    [FirebaseRemoteConfigKeys.DailyDealsShowPrices]: true,
  });
  dailyDealsStore.setState(initialState, true);
  // No event is needed for what the traveller sees.
  log.mockRejectedValue(new Error('No analytics'));
  search.mockImplementation(async () => {
    const loading = dailyDealsStore.getState().dailyDeals.load();
    dailyDealsStore.setState({ dailyDeals: loading });
    await new Promise<void>((resolve) => {
      endSearch = resolve;
    });
    dailyDealsStore.setState({ dailyDeals: loading.success([deal]), responseCode: 'OK' });
  });
});

test('loads from the default departure, shows the deals and leads to their packages', async () => {
  await show();
  expect(screen.getByTestId('DailyDealsSkeleton', { includeHiddenElements: true })).toBeOnTheScreen();
  await act(async () => endSearch());
  expect(search).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledWith(
    'daily_offer_carousel_page_shown',
    expect.objectContaining({ originName: 'London', period: '2030-06', pos: 0, total_offers: 1 }),
  );
  await fireEvent.press(
    screen.getByRole('button', { name: 'Rome, Italy, Flight + Hotel, 2 nights in June, from £160 pp' }),
  );
  expect(showResults).toHaveBeenCalledWith('dp', expect.objectContaining({ destination: deal.destination }));
});

test('a pull loads anew and ends with the deals; so does another departure', async () => {
  await show();
  await act(async () => endSearch());
  await act(async () => home.setIsRefreshing(true));
  expect(search).toHaveBeenCalledTimes(2);
  await act(async () => endSearch());
  expect(home.isRefreshing).toBe(false);

  await fireEvent.press(screen.getByRole('button', { name: 'From: London' }));
  const { onSearchLocationSave } = (navigate.mock.lastCall?.[1] ?? {}) as Partial<
    SearchRoutes['OriginDestinationSelector']
  >;
  await act(async () => onSearchLocationSave?.(aPlace(), true));
  expect(search).toHaveBeenCalledTimes(3);
  await act(async () => endSearch());
  expect(screen.getByRole('button', { name: 'From: Rome' })).toBeOnTheScreen();
});

test('an app that stays open for days shows the deals of the day', async () => {
  const change = playAppState();
  const comeBack = () => act(async () => change('background', 'active'));
  await show();
  await act(async () => endSearch());
  await comeBack();
  expect(search).toHaveBeenCalledTimes(1);
  const tomorrow = unixDateGenerator.addDays(unixDateGenerator.now(), 1);
  const now = jest.spyOn(unixDateGenerator, 'now').mockReturnValue(tomorrow);
  await comeBack();
  await act(async () => endSearch());
  await comeBack();
  expect(search).toHaveBeenCalledTimes(2);
  now.mockRestore();
});
