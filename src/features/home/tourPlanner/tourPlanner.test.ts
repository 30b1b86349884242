import AsyncStorage from '@react-native-async-storage/async-storage';
import { JSONConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { findAccommodation } from './details/findAccommodation';
import { getEnabledStateTourPlanner } from './getEnabledStateTourPlanner';
import { plenVioAnalyticsHelper } from './plenVioAnalyticsHelper';
import { aTour } from './tourBuilders';
import { deleteTour, saveNetworkingClientCancelToken, saveTour, tourPlannerStore } from './tourPlannerStore';

test.each([
  ['{}', false, false],
  ['{}', true, true],
  ['{"en":true}', false, true],
  ['{"en":true,"de":false}', false, true],
  ['{"en":false}', false, false],
  ['no json', true, false],
])('remote value %s, own switch %s: the planner is on is %s', (json, isBetaFeatureOn, expected) => {
  const recordErrorByName = jest.fn();
  const isOn = getEnabledStateTourPlanner(
    { getConfigurationAsJson: () => JSON.parse(json) },
    new JSONConfigDeviceLanguageExtractor({ getCurrentDisplayedLanguageKey: () => 'de' }),
    { recordErrorByName },
    () => isBetaFeatureOn,
  );
  expect(isOn).toBe(expected);
  expect(recordErrorByName).toHaveBeenCalledTimes(json === 'no json' ? 1 : 0);
});

test('tours stay on the device, the newest first; the token of a request doesn’t', async () => {
  await tourPlannerStore.restored;
  saveNetworkingClientCancelToken({ token: {} as never, cancel: () => undefined });
  for (const id of ['1', '2', '3']) {
    saveTour(aTour({ id }));
  }
  deleteTour('2');
  deleteTour('unknown');
  const stored = JSON.parse((await AsyncStorage.getItem('tour-store')) ?? '');
  expect(stored.state.tours.map(({ id }: { id: string }) => id)).toEqual(['3', '1']);
  expect(Object.keys(stored.state)).toEqual(['tours']);
});

test('a damaged tour on the device costs itself alone', async () => {
  const tours = [null, { ...aTour(), days: null }, aTour({ id: '2' })];
  const getItem = async () => JSON.stringify({ state: { tours }, version: 0 });
  await jest.isolateModulesAsync(async () => {
    jest.doMock('../../../platform/keyValueStorage', () => ({
      keyValueStorage: { getItem, setItem: async () => undefined },
    }));
    const restarted: typeof import('./tourPlannerStore') = require('./tourPlannerStore');
    await restarted.tourPlannerStore.restored;
    expect(restarted.tourPlannerStore.getState().tours).toEqual([aTour({ id: '2' })]);
  });
});

test('a tour leads to hotels in its city, for its length at any time', () => {
  const openResults = jest.fn();
  const log = jest.fn();
  const tour = aTour();
  findAccommodation(tour, openResults, {
    logSearchPlanClick: (one) => plenVioAnalyticsHelper.logSearchPlanClick(one, { log }),
  });
  expect(openResults).toHaveBeenCalledWith(
    'hotel',
    expect.objectContaining({
      destination: tour.city,
      flexibleDates: { lengthOfStay: 'Weekend', monthsIndexSelection: [0] },
      datesSelectionType: 1,
      vtSubSource: 'S10CGB30S03RR01',
    }),
  );
  expect(log).toHaveBeenCalledWith('chatGPT_search_trip_click', {
    searchDestinationName: 'Rome',
    searchDestinationCode: '2007',
    art_culture: 0,
    food_drink: 0,
    family: 1,
    nightlife: 0,
    shopping: 1,
    product_category: 'hotel',
  });
});
