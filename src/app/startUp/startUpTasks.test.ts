import '../registrationRoot';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Resource } from '../../core/resource';
import { versionCompare } from '../../core/services/tools/versionCompare';
import { networkStore } from '../connectivity/networkStore';
import { createStartUpTasks } from './createStartUpTasks';
import { prefetchTripsInTime } from './prefetchTripsInTime';
import {
  hasLanguageAndCountryChanged,
  resetSessionIfLanguageAndCountryChanged,
} from './resetSessionIfLanguageAndCountryChanged';
import { SessionLoader } from './sessionLoader';
import { setUniqueIdentifier } from './setUniqueIdentifier';
import { _trackABTestingConfiguration } from './trackABTestingConfiguration';
import { UserSessionRefresher } from './userSessionRefresher';

beforeEach(() => AsyncStorage.clear());

test('the start has 18 steps', () => {
  const steps = createStartUpTasks().map((task) => task.stepCount());
  expect(steps).toEqual([5, 1, 1, 4, 4, 3]);
});

test('an installation keeps the id of its first start', async () => {
  const read = () => AsyncStorage.getItem('DEVICE_UNIQUE_IDENTIFIER');
  await setUniqueIdentifier();
  const id = await read();
  expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4/);
  await setUniqueIdentifier();
  expect(await read()).toBe(id);
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('busy'));
  await setUniqueIdentifier();
  expect(await read()).toBe(id);
});

test('a change of language or country ends the shared session and is logged; the first start is none', async () => {
  const logChange = jest.fn();
  const removeSession = jest.fn(async () => undefined);
  const start = (locale: string) =>
    resetSessionIfLanguageAndCountryChanged(
      () => hasLanguageAndCountryChanged({ getLocale: () => locale }, undefined, { logChange }),
      { removeSession },
    );
  await start('en-GB');
  await start('en-GB');
  expect(removeSession).not.toHaveBeenCalled();
  await start('de-DE');
  expect(logChange).toHaveBeenCalledWith('de-DE', 'en-GB');
  expect(removeSession).toHaveBeenCalledTimes(1);
  await start('de-DE');
  expect(removeSession).toHaveBeenCalledTimes(1);
});

test.each([
  { case: 'a stored session counts even when it can’t be renewed now', token: 'abc', restored: true },
  { case: 'without a token nobody is signed in', token: undefined, restored: false },
  { case: 'a session without a traveller ends', token: 'abc', isEmpty: async () => true, restored: false },
  {
    case: 'a storage that can’t be read ends no session',
    token: 'abc',
    isEmpty: () => Promise.reject(new Error('locked')),
    restored: true,
  },
])('$case', async ({ token, isEmpty = async () => false, restored }) => {
  const setState = jest.fn();
  const prefetchTrips = jest.fn(async () => undefined);
  let storedToken = token;
  const refresher = new UserSessionRefresher(
    { get: async () => storedToken },
    { get: async () => undefined, isEmpty },
    { setState },
    async () => undefined,
    prefetchTrips,
    () => Promise.reject(new Error('no connection')),
    async () => {
      storedToken = undefined;
    },
  );
  await refresher.init();
  await refresher.synchronise();
  expect(setState.mock.calls).toEqual(
    restored ? [[{ user: new Resource(), authToken: new Resource(token) }]] : [],
  );
  expect(prefetchTrips).toHaveBeenCalledTimes(restored ? 1 : 0);
});

test('trips are loaded ahead each time that the connection is back, everything else once', async () => {
  const synchronise = jest.fn(async () => undefined);
  const once = jest.fn(async () => undefined);
  let isOnline = true;
  const loader = new SessionLoader(
    { synchronise },
    { verifyVersion: once, refreshSession: once },
    { synchronise: once },
    once,
    { hasNetworkConnection: () => isOnline },
    { recordError: async () => undefined },
  );
  await loader.run();
  await loader.run();
  isOnline = false;
  await loader.run();
  expect(synchronise).toHaveBeenCalledTimes(2);
  expect(once).toHaveBeenCalledTimes(4);
});

test('at the start the trips wait for the first screen, later for nothing', async () => {
  jest.useFakeTimers();
  const prefetch = jest.fn(async () => undefined);
  void prefetchTripsInTime(prefetch);
  await jest.advanceTimersByTimeAsync(5_000);
  expect(prefetch).not.toHaveBeenCalled();
  networkStore.setState({ isReadyToShowNetworkAlert: true });
  await jest.advanceTimersByTimeAsync(1_000);
  expect(prefetch).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
  await prefetchTripsInTime(prefetch);
  expect(prefetch).toHaveBeenCalledTimes(2);
});

test('analytics learn the variants of the experiments that this version takes part in', () => {
  const log = jest.fn();
  _trackABTestingConfiguration(
    {
      getConfigurationAsJson: () => [
        { key: 'flash_sales_enabled', version: '5.2.0', name: 'running' },
        { key: 'flash_sales_enabled', version: '5.10.0', name: 'for newer versions' },
        { key: 'flash_sales_enabled', name: 'for all' },
        { key: 'no_such_value', version: '1.0.0', name: 'of another app' },
      ],
      getConfigurationAsString: () => 'B',
    },
    { getBusinessProfile: () => 'BP' },
    { log },
    { getAppVersion: () => '5.9.0' },
    versionCompare,
  );
  expect(log.mock.calls).toEqual(
    ['running', 'for all'].map((name) => [
      'ab_testing_assignation',
      { experiment_name: name, experiment_variant: 'B', businessProfile: 'BP' },
    ]),
  );
});
