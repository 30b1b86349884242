import { ConsentTouchpoint } from '../services/consent/consentVocabulary';
import { TrackingSubsources } from './trackingSubsources';

const flush = () => new Promise((resolve) => setTimeout(resolve, 0));
const consentDetails = {
  language: 'en',
  country: 'GB',
  brand: 'vantoro',
  bp: 'bp',
  touchpoint: ConsentTouchpoint.App,
  consents: [],
  creation: 1,
};

/** A new start of the app over these stored entries. */
async function start(entries: Record<string, unknown>) {
  jest.resetModules();
  const storage = require('@react-native-async-storage/async-storage');
  for (const [name, entry] of Object.entries(entries)) {
    await storage.setItem(name, typeof entry === 'string' ? entry : JSON.stringify(entry));
  }
  const { diContainer } = require('../di/container') as typeof import('../di/container');
  const { ServiceKeys } = require('../di/serviceKeys') as typeof import('../di/serviceKeys');
  const recreateAnalytics = jest.fn();
  diContainer.register(ServiceKeys.RecreateAnalyticsWithConsents, () => recreateAnalytics);
  const stores = {
    ...(require('./consentStore') as typeof import('./consentStore')),
    ...(require('./dailyDealsStore') as typeof import('./dailyDealsStore')),
    ...(require('./flashSalesStore') as typeof import('./flashSalesStore')),
    ...(require('./searchStore') as typeof import('./searchStore')),
  };
  await flush();
  const stored = async (name: string) => JSON.parse((await storage.getItem(name)) ?? 'null');
  return { ...stores, recreateAnalytics, stored };
}

test('every sub-source has the fifteen characters that the back end expects', () => {
  expect(Object.values(TrackingSubsources).filter((code) => code.length !== 15)).toEqual([]);
});

test('choices stored by an earlier version stay or go as each store says', async () => {
  const { consentStore, flashSalesStore, searchStore, stored } = await start({
    'search-store': { version: 0, state: { mainSearchPreferences: { flight: { vtSubSource: 'old' } } } },
    'consent-store': { version: 2, state: { consentDetails, inSync: true } },
    'flash-sales-store': { version: 2, state: { preferences: { rooms: [{}], vtSubSource: 'old' } } },
  });
  expect(searchStore.getState().mainSearchPreferences.flight).toBeUndefined();
  expect((await stored('search-store')).version).toBe(1);
  expect(consentStore.getState()).toMatchObject({ consentDetails, inSync: false });
  expect(flashSalesStore.getState().preferences).toEqual({
    rooms: [],
    vtSubSource: TrackingSubsources.DPSearch,
  });
});

test('of the daily deals only the departure place outlives the app', async () => {
  const { dailyDealsStore, stored } = await start({});
  dailyDealsStore.setState({ appSearchId: 'id', lengthOfStay: 'Weekend' });
  await flush();
  expect(await stored('daily-deals-store')).toEqual({ version: 0, state: {} });
});

test.each([
  [
    'a stored choice',
    { version: 3, state: { consentDetails, inSync: true } },
    { consentDetails, inSync: true },
  ],
  ['an unreadable entry', '{', { consentDetails: undefined, inSync: false }],
])('analytics follow the consents after %s was read', async (_name, entry, expected) => {
  const { recreateAnalytics } = await start({ 'consent-store': entry });
  expect(recreateAnalytics.mock.calls).toEqual([[expect.objectContaining(expected)]]);
});
