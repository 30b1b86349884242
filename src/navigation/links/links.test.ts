import '../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import { publisherSubscriberService } from '../../core/services/events/publisherSubscriberService';
import { showHotelResults } from '../../features/search/results/showNativeResults';
import { showResults } from '../../features/search/results/showResults';
import { clock } from '../../platform/clock';
import { remoteConfiguration } from '../../platform/remoteConfiguration';
import { WebViewNavigationHelper } from '../helpers/webViewNavigationHelper';
import { navigationService } from '../navigationService';
import { buildFlightResultParams } from './buildFlightResultParams';
import { forgetInitialLinkAtRestart, getInitialLink, keepEarlyLinks } from './getInitialLink';
import { handleExternalLink } from './handleExternalLink';
import { linkLookups } from './linkLookups';
import { makeUniversalLinkUrl } from './linkPaths';
import type { LinkParameters } from './linkPathTypesKeys';
import { registerNavigationListeners } from './registerNavigationListeners';

const navigate = jest.fn();
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const handleHotelSearch = jest.fn(async (_query: LinkParameters) => undefined);

beforeAll(async () => {
  await remoteConfiguration.setDefaults({
    ...FirebaseDefaultRemoteConfig,
    universal_link_path_types: JSON.stringify({
      damaged: null,
      bookingsDetails: 'account/orders/:bookingId',
    }),
  });
  diContainer.register(ServiceKeys.NavigationService, () => ({ ...navigationService, navigate }));
  diContainer.register(ServiceKeys.HandleHotelSearchDeeplinkEventData, () => handleHotelSearch);
  registerNavigationListeners();
});

let now = Date.now();
beforeEach(() => {
  jest.clearAllMocks();
  // The event bus drops a link that follows another one to the same place.
  now += 10_000;
  jest.spyOn(clock, 'now').mockImplementation(() => now);
});

const opened = () => navigate.mock.calls.map(([route, params]) => (params ? [route, params] : [route]));
const bookings = ['BookingsScreen'];
const booking = (bookingId: number) => [bookings, ['BookingsTimelineScreen', { bookingId }]];

test.each<[string, LinkParameters | undefined, unknown[][]]>([
  ['https://secure.vantoro.example/account/orders/4711?utm=x', undefined, booking(4711)],
  ['https://secure.vantoro-fr.example/account/orders/12', undefined, booking(12)],
  ['https://secure.vantoro.example/account/orders/none', undefined, [bookings]],
  [`https://secure.vantoro.example/account/orders/${'9'.repeat(20)}`, undefined, [bookings]],
  ['https://secure.vantoro.example/account/orders/1/2', undefined, []],
  ['https://secure.vantoro.example', undefined, []],
  ['https://other.example/?next=https://secure.vantoro.example/account/orders/4711', undefined, []],
  ['https://secure.vantoro.example.other.org/account/orders/4711', undefined, []],
  ['https://secure.vantoro.example@other.org/account/orders/4711', undefined, []],
  ['http://secure.vantoro.example/account/orders/4711', undefined, []],
  ['bookings', undefined, [bookings]],
  ['bookings/details', { deep_link_sub1: '4711' }, [bookings]],
  ['account/chat', undefined, [['ChatScreen', { entryPoint: 'Need_Help' }]]],
  ['deals-hub/flash-sales', undefined, [['FlashSalesScreen']]],
  ['nowhere', undefined, []],
  ['cvtwidget://booking?type=flight&bookingId=123', undefined, booking(123)],
  ['cvtwidget://booking?type=flight', undefined, [bookings]],
  ['cvtwidget://search?type=unknown', undefined, [['SearchScreen']]],
  ['', undefined, []],
])('the link "%s" opens what it names', async (link, params, screens) => {
  await handleExternalLink(link, params);
  expect(opened()).toEqual(screens);
  expect(log).toHaveBeenCalledWith('link_open', expect.objectContaining({ deeplink_url: link }));
});

test('another booking opens also right after the first, and once when its link comes twice', async () => {
  for (const id of [1, 2, 2]) {
    await handleExternalLink(`https://secure.vantoro.example/account/orders/${id}`);
  }
  expect(opened()).toEqual([...booking(1), ...booking(2)]);
});

test('a widget link of no known kind is reported whole', async () => {
  await handleExternalLink('cvtwidget://settings');
  expect(opened()).toEqual([]);
  expect(log.mock.calls.map(([name, values]) => [name, values])).toEqual([
    ['dynamic_link_not_recognized', { dynamic_link_source: 'cvtwidget://settings' }],
  ]);
});

test('an inspiration opens the packages of its place', async () => {
  await handleExternalLink(
    'cvtwidget://inspiration?destination=1001%2C1002&originLocationCode=LGW&adults=200&dates=2',
  );
  const [[route, { webViewParams }]] = navigate.mock.calls;
  expect(route).toBe('WebViewScreen');
  expect(webViewParams.initialUrl).toMatch(
    /\/s\/hdp\/search\?.*destination=1001%2C1002&origin=LGW&search_mode=DP/,
  );
  expect(webViewParams.initialUrl).toMatch(/&adults=9(&|$)/);
  expect(webViewParams.closeUrlParameters.urlPartialPath).toBe('checkout/orders');
});

test('a hotel search arrives with its days as text and its counts as numbers', async () => {
  await handleExternalLink('hotels', {
    deep_link_sub1: encodeURIComponent('?destination=Rome&datefrom=2027-06-10&adults=2&constructor=x'),
  });
  expect(handleHotelSearch).toHaveBeenCalledWith({ destination: 'Rome', datefrom: '2027-06-10', adults: 2 });
});

test('a flight search that was packed into a parameter comes back as it was', async () => {
  const adaptFlightSearch = jest.fn(async () => undefined);
  diContainer.register(ServiceKeys.AdaptFlightSearchPreferencesFromQuery, () => adaptFlightSearch);
  const query = {
    searchId: '42',
    flexDateDays: 0,
    cabinClass: 'Y',
    itinerary: { type: 'ROUND_TRIP', path: [{ departure: 'FCO', date: 20270610 }, { date: 20270614 }] },
    passengers: { adults: 1, children: 0, infants: 0 },
  } as const;
  const packed = buildFlightResultParams({
    ...query,
    itinerary: { ...query.itinerary, path: [...query.itinerary.path] },
  });
  await handleExternalLink('flights/results', {
    deep_link_sub1: packed,
    deep_link_sub2: '?voucher_code=007%2B5',
  });
  expect(adaptFlightSearch).toHaveBeenCalledWith({ ...query, voucher_code: '007+5' });
});

describe('a link whose places are looked up slowly', () => {
  const aSearch = () => ({
    departureDate: now / 1000 + 1_000_000,
    adultsNumber: 1,
    children: [],
    flightClass: 'A' as const,
    vtSubSource: '',
  });
  const settle = () => new Promise((resolve) => setImmediate(resolve));
  const openPackage = () =>
    WebViewNavigationHelper.navigateToHotelDetailsWebViewScreen('https://www.vantoro.example/s/hdp', 'Rome');

  test.each<[string, () => unknown, string[]]>([
    ['opens its screen', () => undefined, ['FlightResults', 'SearchScreen']],
    ['gives way to another link', () => handleExternalLink('bookings'), ['BookingsScreen']],
    ['gives way to a widget', () => handleExternalLink('cvtwidget://search?type=unknown'), ['SearchScreen']],
    ["gives way to the traveller's own search", () => showResults('flight', aSearch()), ['FlightResults']],
    ['gives way to hotels beside a trip', () => showHotelResults(aSearch()), ['HotelResults']],
    ['gives way to the page of a package', openPackage, ['HotelDetailsWebViewScreen']],
  ])('%s', async (_name, goOn, screens) => {
    const answers: (() => void)[] = [];
    const wait = () => new Promise<void>((resolve) => answers.push(resolve));
    const adaptFlightSearch = () => wait().then(aSearch);
    diContainer.register(ServiceKeys.AdaptFlightSearchPreferencesFromQuery, () => adaptFlightSearch);
    handleHotelSearch.mockImplementationOnce(() => wait().then(() => undefined));

    for (const link of ['flights/results', 'hotels']) {
      navigate.mockClear();
      await handleExternalLink(link);
      await goOn();
      answers.pop()?.();
      await settle();
      expect(screens).toEqual(expect.arrayContaining(navigate.mock.calls.map(([route]) => route)));
      expect(navigate).toHaveBeenCalledTimes(1);
      now += 10_000;
    }
  });

  test('says so until the traveller goes on', () => {
    jest.useFakeTimers();
    const events: string[] = [];
    for (const event of ['toast_show', 'toast_hide'] as const) {
      publisherSubscriberService.subscribe(event, () => events.push(event));
    }
    const stopWaiting = linkLookups.showWaiting('FCO - LHR');
    jest.advanceTimersByTime(1000);
    linkLookups.leaveBehind();
    expect(events).toEqual(['toast_show', 'toast_hide']);
    stopWaiting();
    expect(events).toHaveLength(2);
    jest.useRealTimers();
  });
});

test('the last link that comes before the home is there counts as the one that opened the app', async () => {
  const service = { getInitialAddress: async () => 'hotels' };
  // Whoever chooses a language at once hasn't seen yet where the link leads.
  await forgetInitialLinkAtRestart();
  expect(await getInitialLink(service)).toBe('hotels');

  const endListening = jest.fn();
  const subscribe = jest.fn((_listener: (link: string) => void) => endListening);
  keepEarlyLinks({ subscribe });
  for (const link of ['bookings', 'account/chat']) {
    subscribe.mock.calls[0][0](link);
  }
  expect([await getInitialLink(service), await getInitialLink(service)]).toEqual(['account/chat', 'hotels']);
  expect(endListening).toHaveBeenCalled();

  // The phone tells it again when the app restarts itself, and anew with the next launch.
  await forgetInitialLinkAtRestart();
  expect([await getInitialLink(service), await getInitialLink(service)]).toEqual([undefined, 'hotels']);
});

test('a booking has an address that opens it', () => {
  expect(makeUniversalLinkUrl('bookingsDetails', ['4711'])).toBe(
    'https://secure.vantoro.example/account/orders/4711',
  );
  expect(makeUniversalLinkUrl('perks', [])).toBeUndefined();
});
