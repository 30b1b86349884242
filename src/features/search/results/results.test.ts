import '../../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { dpOpenSearchStore } from '../../../core/stores/dpOpenSearchStore';
import { dpStore } from '../../../core/stores/dpStore';
import { hotelStore } from '../../../core/stores/hotelStore';
import { navigationService } from '../../../navigation/navigationService';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { aPlace } from '../model/searchBuilders';
import type { SearchMask } from '../model/searchRecords';
import { DatesSelectionType, LengthOfStay, type SearchProductType } from '../model/searchVocabulary';
import { setOpenDpSearchPreferences } from './setOpenDpSearchPreferences';
import { showResults } from './showResults';
import { wyDexHDPService } from './wyDexHDPService';

const navigate = jest.fn();
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
let flagsOn: string[] = [];

diContainer.register(ServiceKeys.NavigationService, () => ({ ...navigationService, navigate }));
diContainer.register(
  ServiceKeys.GetBooleanRemoteFeatureFlag,
  () => (remoteKey) => flagsOn.includes(remoteKey ?? ''),
);

const HOTEL = 'hotel_native_results_enabled';
const PACKAGE = 'dp_native_results_enabled';
const WEB = 'force_hdp_webview';

const rome = aPlace({ code: '1234', type: 'hotelCity', displayTitle: 'Rome' });
const italy = aPlace({ code: 'IT', type: 'country' });
const beach = aPlace({ code: 'L1', type: 'specialDestination', name: 'beach' });
const aSearch = (changes: SearchMask = {}): SearchMask => ({
  origin: aPlace({ code: 'LHR' }),
  destination: rome,
  departureDate: new Date(2027, 4, 14, 9).getTime() / 1000,
  returnDate: new Date(2027, 4, 16, 9).getTime() / 1000,
  datesSelectionType: DatesSelectionType.Calendar,
  travellers: [{ adultsNumber: 2, children: [] }],
  vtSubSource: 'S01HPB30S03RR01',
  ...changes,
});

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(() => {
  flagsOn = [];
  navigate.mockClear();
  log.mockClear();
});
afterEach(() => jest.useRealTimers());

test.each<[SearchProductType, string[], SearchMask, string, string | undefined]>([
  ['flight', [WEB], {}, 'FlightResults', undefined],
  ['hotel', [], {}, 'HdpWebViewScreen', 'hdp_search'],
  ['hotel', [HOTEL], {}, 'HotelResults', 'search_hotel'],
  ['hotel', [HOTEL], { destination: italy }, 'HotelOpenResults', undefined],
  ['hotel', [HOTEL, WEB], {}, 'HdpWebViewScreen', 'hdp_search'],
  ['dp', [HOTEL], {}, 'HdpWebViewScreen', 'hdp_search'],
  ['dp', [PACKAGE], {}, 'DpResults', 'search_dp'],
  ['dp', [PACKAGE], { destination: beach }, 'DpOpenResults', undefined],
  ['french-to', [], {}, 'FrenchToWebViewScreen', undefined],
])('a %s search with the flags %j for %j opens %s', (product, flags, changes, route, event) => {
  flagsOn = flags;
  showResults(product, aSearch(changes));
  expect(navigate.mock.calls.map(([name]) => name)).toEqual([route]);
  expect(log.mock.calls.map(([name]) => name)).toEqual(event ? [event] : []);
});

test('native results open on a search that is stored and loading', () => {
  flagsOn = [HOTEL, PACKAGE];
  showResults('hotel', aSearch());
  showResults('dp', aSearch());
  for (const state of [hotelStore.getState(), dpStore.getState()]) {
    expect(state.searchPreferences?.destinationCity).toBe(rome);
    expect(state.productsResource).toMatchObject({ isLoading: true, data: undefined });
  }
});

test('open results are those of the place that was chosen last', () => {
  flagsOn = [HOTEL, PACKAGE];
  for (const destination of [italy, beach]) {
    showResults('hotel', aSearch({ destination }));
    showResults('dp', aSearch({ destination }));
    for (const store of [diContainer.get(ServiceKeys.OpenSearchStore), dpOpenSearchStore]) {
      expect(store.getState().searchPreferences?.destinationCity).toBe(destination);
    }
  }
});

test('an open search under its results keeps its destination and sub-source', () => {
  const setState = jest.fn();
  const stored = { regularDates: {}, datesSelectionType: 0, flightClass: 'A', rooms: [] } as const;
  const own = { ...stored, rooms: [], destinationCity: italy, vtSubSource: 'own' };
  const store = {
    getState: () => ({ ...dpStore.getState(), searchPreferences: own }),
    setState,
  };
  setOpenDpSearchPreferences({ ...own, destinationCity: rome, vtSubSource: 'other' }, true, store);
  expect(setState).not.toHaveBeenCalled();
  setOpenDpSearchPreferences({ ...own, destinationCity: rome, flightClass: 'C' }, true, store);
  expect(setState).toHaveBeenCalledWith({ searchPreferences: { ...own, flightClass: 'C' } });
});

describe('the address of the results page', () => {
  const queryOf = (product: SearchProductType, changes?: SearchMask) =>
    wyDexHDPService.buildUrl(product, aSearch(changes)).split('?')[1]?.split('&');

  test('of a hotel search', () => {
    // The form holds idle flexible dates as well.
    const flexibleDates = { lengthOfStay: LengthOfStay.Weekend, monthsIndexSelection: [0] };
    expect(queryOf('hotel', { flightClass: undefined, flexibleDates })).toEqual([
      'appEnableWidget=true',
      expect.stringMatching(/^businessProfileId=./),
      expect.stringMatching(/^utm_source=./),
      'vtSubSource=S01HPB30S03RR01',
      'sort=recommended',
      'source=pods_wydex',
      'destination=1234',
      'search_mode=HO',
      'acntb=hotel',
      'datefrom=2027-05-14',
      'dateto=2027-05-16',
      'adults=2',
    ]);
  });

  test.each(['{}', '{"en":""}', '{"en":7}'])('without a site in %s: on the built-in one', async (sites) => {
    await remoteConfiguration.setDefaults({ ...FirebaseDefaultRemoteConfig, webview_hdp_base_url: sites });
    const address = wyDexHDPService.buildUrl('hotel', aSearch());
    await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
    expect(address).toBe(wyDexHDPService.buildUrl('hotel', aSearch()));
  });

  test('of a package search, with rooms, class, tag and hotel', () => {
    const travellers = [
      { adultsNumber: 2, children: [{ age: 4 }, { age: 7 }] },
      { adultsNumber: 1, children: [] },
    ];
    const destination = aPlace({ code: '12', type: 'tag', hotelId: '99' });
    expect(queryOf('dp', { travellers, destination, flightClass: 'Y' })).toEqual(
      expect.arrayContaining([
        'destination=TAG_12',
        'origin=LHR',
        'search_mode=DP',
        'acntb=dp',
        'flight_class=Y',
        'highlight_hotel_id=99',
        'adults=2;1',
        'ages=4,7;',
      ]),
    );
  });

  test.each([
    [LengthOfStay.TwoThreeNights, [0], 'datefrom=A', 'dateto=T,2,3'],
    [LengthOfStay.Weekend, [1, 2], 'datefrom=M,2025-05,2025-06', 'dateto=W'],
  ])('of flexible dates: %s in the months %j', (lengthOfStay, monthsIndexSelection, from, to) => {
    jest.useFakeTimers({ now: new Date(2025, 4, 31) });
    const flexibleDates = { lengthOfStay, monthsIndexSelection };
    const datesSelectionType = DatesSelectionType.FlexibleDates;
    const query = queryOf('dp', { flexibleDates, datesSelectionType, flightClass: 'A' });
    expect(query).toEqual(expect.arrayContaining([from, to]));
    expect(query?.some((field) => field.startsWith('flight_class'))).toBe(false);
  });

  test('a sub-source that a link brought adds no fields', () => {
    expect(queryOf('hotel', { vtSubSource: 'a&destination=9' })).toContain('vtSubSource=a%26destination%3D9');
  });
});
