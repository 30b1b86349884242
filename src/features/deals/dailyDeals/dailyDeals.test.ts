import '../../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { NetworkingClientErrorCodes } from '../../../core/networking/client/networkingClientErrorCodes';
import { unixDateFormatter } from '../../../core/services/dates/dateServices';
import { dailyDealsStore, initialState } from '../../../core/stores/dailyDealsStore';
import { searchStore } from '../../../core/stores/searchStore';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { aHotelProduct } from '../../hotels/hotelBuilders';
import type { DpProduct } from '../../packages/dpProduct';
import type { DpSearchResultsAndFiltersRepository } from '../../packages/search/packageLiveSearch';
import { aPlace, aRoom } from '../../search/model/searchBuilders';
import type { SearchMask } from '../../search/model/searchRecords';
import { DatesSelectionType } from '../../search/model/searchVocabulary';
import { adaptDailyDealsImages, adaptDPProductsToDailyDeals } from './adaptDailyDeals';
import { loadDailyDeals } from './loadDailyDeals';
import { navigateToDPResults } from './navigateToDPResults';
import { searchDailyDealsForDp } from './searchDailyDealsForDp';
import { updateDailyDealsOrigin } from './updateDailyDealsOrigin';

jest.mock('./pictures/cityPictures', () => ({ cityPictures: {} }));

const nothing = undefined as unknown as number;

const aDeal = (city: string, cityId: number): DpProduct => ({
  hotel: aHotelProduct({ geo: { cityName: city, cityId, countryName: 'Italy' } }),
});

const search = jest.fn<
  ReturnType<DpSearchResultsAndFiltersRepository>,
  Parameters<DpSearchResultsAndFiltersRepository>
>();
const found = (items: DpProduct[]) =>
  ({
    productsData: { items, trackingFields: { appSearchId: 'app-1' } },
  }) as unknown as Awaited<ReturnType<DpSearchResultsAndFiltersRepository>>;

const rome = { id: { type: 1, value: 7 }, url: 'https://images.example/upload/rome.jpg' };
const adaptWith = (images: (typeof rome)[] | undefined) => (products: readonly DpProduct[]) =>
  adaptDPProductsToDailyDeals(products, (deals) =>
    adaptDailyDealsImages(
      deals,
      async () => images,
      (image) => image?.url,
    ),
  );
const getCities = () =>
  dailyDealsStore.getState().dailyDeals.data?.map(({ destination }) => destination.displayTitle);
const builtIn = ['London', 'Paris', 'Barcelona', 'Amsterdam', 'Lisbon'];

beforeEach(async () => {
  jest.clearAllMocks();
  await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
  dailyDealsStore.setState({ ...initialState, origin: aPlace() }, true);
});

test('live deals keep their order and number, show their cities, and one that can’t be read costs no other', async () => {
  search.mockResolvedValue(
    found([
      aDeal('Rome', 7),
      aDeal('Nowhere', nothing),
      { hotel: aHotelProduct({ geo: { cityName: 'Never' }, dates: { dateFrom: '' } }) },
      aDeal('Milan', 8),
      ...Array.from({ length: 12 }, () => aDeal('Rome', 7)),
    ]),
  );
  await searchDailyDealsForDp(search, adaptWith([rome]));
  const { dailyDeals, ...state } = dailyDealsStore.getState();
  expect(state).toMatchObject({ areStaticResults: false, appSearchId: 'app-1', responseCode: 'OK' });
  expect(dailyDeals.data).toHaveLength(10);
  expect(dailyDeals.data?.[0]).toMatchObject({
    destination: { displayTitle: 'Rome', country: 'Italy', code: '7', type: 'hotelCity' },
    priceFormatted: '€150',
    dateFrom: '2030-06-12',
    dateTo: '2030-06-15',
    monthFormatted: 'June',
    image: rome.url,
  });
  expect(dailyDeals.data?.[1]).toMatchObject({ destination: { code: '8' }, image: undefined });
});

test.each([
  { what: 'nothing found', reply: () => Promise.resolve(found([])), code: 'Static_Results' },
  { what: 'a failed search', reply: () => Promise.reject({ status: 500 }), code: 'KO' },
  {
    what: 'pictures that could not be asked for',
    reply: () => Promise.resolve(found([aDeal('Rome', 7)])),
    code: 'KO',
  },
])('$what brings the built-in deals', async ({ reply, code }) => {
  search.mockImplementation(reply);
  await searchDailyDealsForDp(search, adaptWith(undefined));
  expect(getCities()).toEqual(builtIn);
  expect(dailyDealsStore.getState()).toMatchObject({
    areStaticResults: true,
    appSearchId: undefined,
    responseCode: code,
  });
});

test('where no deals are wanted, none are shown, and nobody asks for their pictures', async () => {
  await remoteConfiguration.setDefaults({
    ...FirebaseDefaultRemoteConfig,
    [FirebaseRemoteConfigKeys.DefaultDailyDealsMaxOffers]: 0,
  });
  search.mockResolvedValue(found([aDeal('Rome', 7)]));
  await searchDailyDealsForDp(search, adaptWith(undefined));
  expect(getCities()).toEqual([]);
  expect(dailyDealsStore.getState()).toMatchObject({ areStaticResults: false, responseCode: 'OK' });
});

test('from London, no built-in deal leads to London', async () => {
  dailyDealsStore.setState({ origin: aPlace({ city: 'London', code: 'LHR' }) });
  search.mockResolvedValue(found([]));
  await searchDailyDealsForDp(search);
  expect(getCities()).toEqual(builtIn.slice(1));
});

test('a search that a newer one has replaced writes nothing', async () => {
  search.mockRejectedValue({ status: NetworkingClientErrorCodes.RequestCanceled });
  await searchDailyDealsForDp(search);
  expect(dailyDealsStore.getState().dailyDeals.isLoading).toBe(true);
});

test('a departure that is chosen while deals load is loaded after them', async () => {
  const origins: (string | undefined)[] = [];
  await loadDailyDeals(async () => {
    origins.push(dailyDealsStore.getState().origin?.code);
    if (origins.length === 1) {
      updateDailyDealsOrigin(aPlace({ code: 'BER' }));
    }
  });
  expect(origins).toEqual(['FCO', 'BER']);
});

// Holds in every time zone. Run it with TZ set to America/Los_Angeles, too.
test('a tap searches the days of the deal, for the travellers of the last search', () => {
  searchStore.setState({
    mainSearchPreferences: { dp: { rooms: [aRoom(2, 5)] } as never },
  });
  const show = jest.fn<void, [string, SearchMask]>();
  const deal = { destination: aPlace({ code: '7' }), dateFrom: '2030-06-12', dateTo: '2030-06-15' };
  navigateToDPResults(deal, false, dailyDealsStore, show);
  const [product, mask] = show.mock.calls[0];
  expect(product).toBe('dp');
  expect(mask).toMatchObject({
    origin: { code: 'FCO' },
    destination: { code: '7' },
    datesSelectionType: DatesSelectionType.Calendar,
    travellers: [aRoom(2, 5)],
    vtSubSource: 'S01HPCS0S07RR01',
  });
  expect(
    [mask.departureDate, mask.returnDate].map((day) =>
      unixDateFormatter.formatToYearMonthDayWithDash(day ?? undefined),
    ),
  ).toEqual(['2030-06-12', '2030-06-15']);

  navigateToDPResults({ destination: deal.destination }, true, dailyDealsStore, show);
  expect(show.mock.lastCall?.[1]).toMatchObject({
    datesSelectionType: DatesSelectionType.FlexibleDates,
    flexibleDates: { lengthOfStay: '2-3Nights', monthsIndexSelection: [1, 2, 3] },
  });
});
