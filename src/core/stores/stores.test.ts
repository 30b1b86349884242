import { BetaFeatures } from '../services/betaFeatures/betaFeature';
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
    ...(require('./chosenMonths') as typeof import('./chosenMonths')),
    ...(require('./consentStore') as typeof import('./consentStore')),
    ...(require('./dailyDealsStore') as typeof import('./dailyDealsStore')),
    ...(require('./favouritesStore') as typeof import('./favouritesStore')),
    ...(require('./flashSalesStore') as typeof import('./flashSalesStore')),
    ...(require('./recentSearchesStore') as typeof import('./recentSearchesStore')),
    ...(require('./searchStore') as typeof import('./searchStore')),
    ...(require('../services/betaFeatures/betaFeaturesStore') as typeof import('../services/betaFeatures/betaFeaturesStore')),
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

describe('a search on the device', () => {
  const place = { code: 'FCO', displayTitle: 'Rome (FCO)', children: [] };
  const rooms = [{ adultsNumber: 2, children: [{ age: null }] }];
  const noon = (month: number, day: number) => new Date(2027, month - 1, day, 12).getTime() / 1000;
  const regularDates = { departureDate: noon(1, 31), returnDate: noon(2, 2) };
  const flexibleDates = (...monthsIndexSelection: (number | string)[]) => ({
    lengthOfStay: 'Weekend',
    monthsIndexSelection,
  });
  const aStay = (changes: object = {}) => ({ destinationCity: place, rooms, regularDates, ...changes });
  const aRecentSearch = (id: string, changes: object = {}) => ({
    id,
    searchProductType: 'flight',
    searchMask: { destination: place, travellers: rooms, departureDate: noon(1, 31), ...changes },
  });

  beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 15), doNotFake: ['setTimeout'] }));
  afterEach(() => jest.useRealTimers());

  test('keeps its days and months, whatever the time zone and the month in which it is read again', async () => {
    const first = await start({});
    const search = aStay({ flexibleDates: flexibleDates(1, 2, 3) });
    first.searchStore.setState({ mainSearchPreferences: { hotel: search } as never });
    first.recentSearchesStore.setState({ recentSearches: [aRecentSearch('1')] as never });
    const entries = {
      'search-store': await first.stored('search-store'),
      'recent-searches-store': await first.stored('recent-searches-store'),
    };
    expect(entries['search-store'].state.mainSearchPreferences.hotel).toEqual({
      ...search,
      regularDates: { departureDate: '2027-01-31', returnDate: '2027-02-02' },
      flexibleDates: flexibleDates('2027-01', '2027-02', '2027-03'),
    });

    jest.setSystemTime(new Date(2027, 1, 1));
    const { searchStore, recentSearchesStore } = await start(entries);
    const { hotel } = searchStore.getState().mainSearchPreferences;
    expect(hotel?.regularDates).toEqual(regularDates);
    expect(hotel?.flexibleDates).toEqual(flexibleDates(1, 2));
    const [{ searchMask }] = recentSearchesStore.getState().recentSearches;
    expect(searchMask).toEqual(aRecentSearch('1').searchMask);
  });

  test('keeps its months when the app stays open over the end of one', async () => {
    jest.setSystemTime(new Date(2026, 11, 15));
    const { flashSalesStore, renewChosenMonths } = await start({});
    const months = () => flashSalesStore.getState().preferences.flexibleDates?.monthsIndexSelection;
    flashSalesStore.setState({ preferences: aStay({ flexibleDates: flexibleDates(2, 3) }) as never });
    const days = [new Date(2026, 11, 31), new Date(2027, 0, 1), new Date(2027, 1, 1), new Date(2027, 2, 1)];
    const seen = days.map((day) => {
      jest.setSystemTime(day);
      renewChosenMonths();
      return months();
    });
    expect(seen).toEqual([[2, 3], [1, 2], [1], [0]]);
  });

  test.each([
    [[0], [0]],
    [['2026-12'], [0]],
    [['2026-12', '2027-01'], [1]],
    [['2027-11'], [11]],
    // As earlier versions kept them.
    [
      [2, 3],
      [2, 3],
    ],
    [null, [0]],
  ])('means by the months %j in January the chips %j', async (months, chips) => {
    const preferences = aStay({ flexibleDates: { monthsIndexSelection: months } });
    const { flashSalesStore } = await start({
      'flash-sales-store': { version: 3, state: { preferences } },
    });
    expect(flashSalesStore.getState().preferences).toEqual({
      ...preferences,
      flexibleDates: { monthsIndexSelection: chips },
    });
  });

  test('that is damaged costs itself alone, and what is null counts as not set', async () => {
    const { searchStore, recentSearchesStore, favouritesStore, flashSalesStore } = await start({
      'search-store': {
        version: 1,
        state: {
          mainSearchPreferences: {
            dp: null,
            hotel: aStay({ rooms: [null], regularDates: null, flexibleDates: null, destinationCity: 'Rome' }),
            flight: { origin: null, returnDate: null, adultsNumber: '2', vtSubSource: 'source' },
          },
          inspirationSearchPreferences: null,
        },
      },
      'recent-searches-store': {
        state: {
          recentSearches: [
            null,
            'Rome',
            { id: '1', searchProductType: 'flight' },
            aRecentSearch('2', { destination: {} }),
            aRecentSearch('3', { travellers: [] }),
            aRecentSearch('4', { departureDate: 'soon' }),
            { ...aRecentSearch('5', { origin: null, returnDate: null }), image: {} },
            aRecentSearch('6', { origin: { code: 'ROM', displayTitle: null, children: [null, {}, place] } }),
          ],
        },
      },
      'favourites-store': {
        version: 1,
        state: {
          favourites: { 1: null, 2: { data: { 7: { accommodation: {} }, 8: null } }, 3: { data: { 9: {} } } },
          favouritesPreferences: { 1: null, 2: aStay() },
          cachedSections: [null, { id: 2 }],
        },
      },
      'flash-sales-store': { version: 3, state: { preferences: aStay({ rooms: null }) } },
    });
    expect(searchStore.getState().mainSearchPreferences).toEqual({
      hotel: { regularDates: {} },
      flight: { vtSubSource: 'source' },
    });
    expect(recentSearchesStore.getState().recentSearches).toEqual([
      aRecentSearch('5'),
      aRecentSearch('6', { origin: { code: 'ROM', displayTitle: 'ROM', children: [place] } }),
    ]);
    expect(favouritesStore.getState()).toMatchObject({
      favourites: { 2: { data: { 7: { accommodation: {} } } } },
      favouritesPreferences: { 2: aStay() },
      cachedSections: [{ id: 2 }],
    });
    expect(Object.keys(favouritesStore.getState().favourites)).toEqual(['2']);
    expect(flashSalesStore.getState().preferences.rooms).toEqual([]);
  });
});

test.each([
  ['a sound one comes back', { key: 'qaEnv', accepted: true }, true],
  ['one with a damaged entry gives way to the beginning', null, false],
])('of lists that serve only whole, %s', async (_name, entry, isKept) => {
  const choice = { ...consentDetails, consents: [entry] };
  const { betaFeaturesStore, consentStore } = await start({
    'beta-features-store': { version: 27, state: { betaFeatures: [entry] } },
    'consent-store': { version: 3, state: { consentDetails: choice } },
  });
  expect(betaFeaturesStore.getState().betaFeatures).toEqual(isKept ? [entry] : BetaFeatures);
  expect(consentStore.getState().consentDetails).toEqual(isKept ? choice : undefined);
});

test('favourite hotels outlive the app, and of the daily deals only the departure place', async () => {
  const kept = {
    favourites: { 2: { data: { 7: { accommodation: {} } } } },
    favouritesPreferences: { 2: { vtSubSource: 'source' } },
    cachedSections: [{ id: 2 }],
  };
  const origin = { code: 'FCO', displayTitle: 'Rome (FCO)', children: [] };
  const first = await start({});
  first.favouritesStore.setState(kept as never);
  first.dailyDealsStore.setState({ appSearchId: 'id', lengthOfStay: 'Weekend', origin } as never);
  const { favouritesStore, dailyDealsStore } = await start({
    'favourites-store': await first.stored('favourites-store'),
    'daily-deals-store': await first.stored('daily-deals-store'),
  });
  expect(favouritesStore.getState()).toMatchObject(kept);
  expect(dailyDealsStore.getState()).toEqual({ ...dailyDealsStore.getInitialState(), origin });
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
