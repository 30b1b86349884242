/*
 * Tests the campaign banners from the configured list to the tap, with the real store and a faked
 * configuration, navigation and analytics log. The first two tests render the container and read
 * what was logged, as that tells which banners count as shown. The last one calls the repository
 * alone and checks which list it picks for a language.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import '../../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { firebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { JSONConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { searchStore } from '../../../core/stores/searchStore';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { nativeSearchProductsFactory } from '../../search/model/nativeSearchProductsFactory';
import { SearchProductViewModel } from '../../search/model/searchProductViewModel';
import { DynamicCampaignsEntryBannerContainer } from './DynamicCampaignsEntryBannerContainer';
import { dynamicCampaignsRepository } from './loadDynamicCampaign';

// Flights and packages are the products on offer, so a campaign for holidays has nothing to open.
jest
  .spyOn(nativeSearchProductsFactory, 'make')
  .mockReturnValue([
    SearchProductViewModel.getFlightSearchProduct(),
    SearchProductViewModel.getDPSearchProduct(),
  ]);
// Each entry stands for one case: a product on offer, a disabled campaign, a tab, a product that
// isn't on offer, and a tab that may be missing.
jest.spyOn(firebaseRemoteConfiguration, 'getConfigurationAsJson').mockReturnValue({
  en: [
    { type: 'city', enabled: true, product: 'dp', subSource: 'S1', height: 116 },
    { type: 'old', enabled: false, product: 'dp' },
    { type: 'trips', enabled: true, product: 'BookingsScreen' },
    { type: 'sun', enabled: true, product: 'holiday' },
    { type: 'sale', enabled: true, product: 'FlashSalesScreen' },
  ],
});

const navigate = jest.fn();
diContainer.register(ServiceKeys.NavigationService, () => ({ navigate }) as never);
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue(undefined);
/**
 * Joins the parameter values of each event into a short text such as "city shown", so the order of
 * the events is checked as well.
 */
const logged = () => log.mock.calls.map(([, parameters]) => Object.values(parameters ?? {}).join(' '));

test('enabled campaigns show, and open the search for their product or a tab', async () => {
  await renderWithProviders(<DynamicCampaignsEntryBannerContainer />);
  // Holidays aren't on offer here, and there is no tab for deals.
  expect(logged()).toEqual(['city shown', 'trips shown']);

  // Drops the shown events, so that the check at the end sees the clicks alone.
  log.mockClear();
  const [city, trips] = screen.getAllByRole('button');
  await fireEvent.press(city);
  // The tap on the city banner has chosen the product and passed the campaign's S1 on to the
  // search preferences.
  expect(searchStore.getState()).toMatchObject({
    selectedProduct: { type: 'dp' },
    mainSearchPreferences: { dp: { vtSubSource: 'S1' } },
  });
  await fireEvent.press(trips);
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(['SearchScreen', 'BookingsScreen']);
  expect(logged()).toEqual(['city click', 'trips click']);
});

// The flag and the tab are told apart here: the flag is on in both renders, and just the tab
// differs.
test('deals that are switched on after the start have no banner while their tab is missing', async () => {
  await remoteConfiguration.setDefaults({
    ...FirebaseDefaultRemoteConfig,
    [FirebaseRemoteConfigKeys.FlashSalesEnabled]: true,
  });
  const Tab = createBottomTabNavigator();
  // The container sits inside a real tab navigator, since it takes the names of the open tabs from
  // the navigation context.
  const show = (hasDeals: boolean) =>
    renderWithProviders(
      <NavigationContainer>
        <Tab.Navigator screenOptions={{ headerShown: false }}>
          <Tab.Screen name="Home">{() => <DynamicCampaignsEntryBannerContainer />}</Tab.Screen>
          <Tab.Screen name="BookingsScreen">{() => null}</Tab.Screen>
          {hasDeals && <Tab.Screen name="FlashSalesScreen">{() => null}</Tab.Screen>}
        </Tab.Navigator>
      </NavigationContainer>,
    );
  log.mockClear();
  await show(false);
  expect(logged()).toEqual(['city shown', 'trips shown']);
  // The spy is shared by the whole file and keeps its calls, so without this the second render
  // would add to the events of the first.
  log.mockClear();
  await show(true);
  expect(logged()).toEqual(['city shown', 'trips shown', 'sale shown']);
});

// The displayed language is German in each case. An empty German list wins over the English one,
// so a language can be left without campaigns. Without a German list the English one serves, and
// its null entry is dropped.
test.each<[string, unknown, string[] | undefined, number]>([
  ['the displayed language has its own list', { en: [{ type: 'a' }], de: [{ type: 'b' }] }, ['b'], 0],
  ['an empty list counts', { en: [{ type: 'a' }], de: [] }, [], 0],
  ['otherwise the first one serves', { en: [{ type: 'a' }, null] }, ['a'], 0],
  ['what is no record is recorded', 7, undefined, 1],
])('%s', (_name, value, expected, failures) => {
  // Counts the failures: 7 is no record, so it is reported once and gives no list, while the
  // usable values report nothing.
  const recordErrorByName = jest.fn();
  const result = dynamicCampaignsRepository(
    { getConfigurationAsJson: () => value },
    new JSONConfigDeviceLanguageExtractor({ getCurrentDisplayedLanguageKey: () => 'de' }),
    { recordErrorByName },
  );
  expect(result?.map(({ type }) => type)).toEqual(expected);
  expect(recordErrorByName).toHaveBeenCalledTimes(failures);
});
