import '../../../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../../../core/config/firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys } from '../../../../core/config/firebaseRemoteConfigKeys';
import { LanguageAndPlatformBusinessProfileRetriever } from '../../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { Currency } from '../../../../core/config/marketVocabulary';
import { encryptedStorageMPTokenProvider } from '../../../../core/networking/tokens/encryptedStorageMPTokenProvider';
import {
  type DpSearchOptions,
  defaultHotelSearchOptions,
  type HotelSearchOptions,
  HotelSortValue,
} from '../../../../core/stores/searchDefaults';
import { remoteConfiguration } from '../../../../platform/remoteConfiguration';
import { FlightClass } from '../../../flights/flightClass';
import {
  getDailyDealsSearchQueryParameters,
  getFlashSalesSearchQueryParameters,
} from '../../../packages/search/dealsQueryParameters';
import { getDpMarketOptions } from '../../../packages/search/getDpMarketOptions';
import { getDpSearchQueryParameters } from '../../../packages/search/getDpSearchQueryParameters';
import { aPlace, aRoom } from '../../../search/model/searchBuilders';
import type { DpSearchPreferences } from '../../../search/model/searchRecords';
import {
  DatesSelectionType,
  LengthOfStay,
  MonthsIndexTypes,
  SearchLocationType,
} from '../../../search/model/searchVocabulary';
import {
  getDefaultDpSortConfiguration,
  getDefaultHotelSortConfiguration,
} from './getDefaultSortConfiguration';
import { _getHotelMarketOptions } from './getHotelMarketOptions';
import { getHotelSearchQueryParameters } from './getHotelSearchQueryParameters';

const day = (month: number, date: number) => new Date(2030, month - 1, date).getTime() / 1000;
const tokenOf = (claims: object) => `x.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.x`;
const readToken = jest.spyOn(encryptedStorageMPTokenProvider, 'get');

const configure = (values: Record<string, string>) =>
  remoteConfiguration.setDefaults({ ...FirebaseDefaultRemoteConfig, ...values });

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2030, 2, 31, 12), doNotFake: ['nextTick', 'queueMicrotask'] });
  readToken.mockResolvedValue(tokenOf({ uuid: 'user-1' }));
  await configure({});
});
afterAll(() => jest.useRealTimers());

const preferences: DpSearchPreferences = {
  origin: aPlace({ code: 'FCO' }),
  destinationCity: aPlace({ code: '1001', type: SearchLocationType.HotelCity }),
  datesSelectionType: DatesSelectionType.Calendar,
  regularDates: { departureDate: day(6, 12), returnDate: day(6, 15) },
  rooms: [aRoom(2, 4, 9), aRoom(1)],
  flightClass: FlightClass.Any,
  vtSubSource: '',
};

const builders = {
  hotel: getHotelSearchQueryParameters,
  dp: getDpSearchQueryParameters,
  flashSales: getFlashSalesSearchQueryParameters,
  dailyDeals: getDailyDealsSearchQueryParameters,
};

/** What goes out: of a key that comes twice the later value, in the earlier place. */
async function write(
  product: keyof typeof builders,
  changes: Partial<DpSearchPreferences> = {},
  options: Partial<HotelSearchOptions & DpSearchOptions> = {},
) {
  const query = await builders[product](
    { ...preferences, ...changes },
    { ...defaultHotelSearchOptions, ...options },
  );
  return Object.fromEntries(query.map(({ key, value }) => [key, value]));
}

test('a hotel search goes out in its order', async () => {
  expect(Object.entries(await write('hotel')).join(' ')).toBe(
    [
      'destination,1001 datefrom,2030-06-12 dateto,2030-06-15 adults,2;1 ch_ages,4,9; lang,en crn,EUR',
      'bp,APPHOLIDAYSVTRCOM_OSS stateful,1 user_is_authorized,0 user_id,user-1 is_map_search,0 mobile_rates,1',
      'sort,recommended offset,0',
    ].join(' '),
  );
});

test('a package search goes out in its order', async () => {
  expect(Object.keys(await write('dp', { flightClass: FlightClass.Business })).join(' ')).toBe(
    [
      'origin destination datefrom dateto adults ch_ages flight_class lang crn bp stateful',
      'user_is_authorized user_id is_map_search mobile_rates sort offset',
    ].join(' '),
  );
});

const place = (type: SearchLocationType, code: string, hotelId?: string) => ({
  destinationCity: aPlace({ type, code, hotelId }),
});
const flexible = (lengthOfStay: LengthOfStay, ...monthsIndexSelection: MonthsIndexTypes[]) => ({
  datesSelectionType: DatesSelectionType.FlexibleDates,
  flexibleDates: { lengthOfStay, monthsIndexSelection },
  rooms: [aRoom(2)],
});

describe.each(['hotel', 'dp'] as const)('a search for %s', (product) => {
  test.each<[string, Partial<DpSearchPreferences>, Record<string, unknown>]>([
    ['a tag', place(SearchLocationType.Tag, '123'), { destination: 'TAG_123', nocontent: undefined }],
    [
      'a theme',
      place(SearchLocationType.SpecialDestination, 'L3'),
      { destination: 'A', leisure: '3', nocontent: 1, group: 2 },
    ],
    [
      'anywhere',
      place(SearchLocationType.SpecialDestination, 'A'),
      { destination: 'A', leisure: undefined, nocontent: 1 },
    ],
    ['a country', place(SearchLocationType.Country, 'IT'), { destination: 'IT', nocontent: 1, group: 2 }],
    [
      'one hotel',
      place(SearchLocationType.Hotel, '1001', '42'),
      { destination: '1001', enable_alternative_dates: 1, highlight_hotel_id: '42' },
    ],
    ['any month', flexible(LengthOfStay.Weekend, 0, 2), { datefrom: 'A', dateto: 'W' }],
    [
      // Counted from the 31st of March, February and April included.
      'chosen months',
      flexible(LengthOfStay.FourSixNights, MonthsIndexTypes.Month_N, MonthsIndexTypes.Month_N3),
      { datefrom: '2030-03-01,2030-06-30', dateto: 'T,4,6', adults: '2', ch_ages: undefined },
    ],
  ])('in %s', async (_, changes, expected) => {
    const query = await write(product, changes, { mapOptions: { highlightHotelId: '7' }, group: 1 });
    expect(Object.fromEntries(Object.keys(expected).map((key) => [key, query[key]]))).toEqual(expected);
  });

  test('sends what was chosen, and no filter that is off', async () => {
    const query = await write(
      product,
      {},
      {
        sort: HotelSortValue.PriceAsc,
        pagination: { offset: 20, totalNumberOfResults: 57 },
        isUserAuthorized: true,
        mapOptions: {
          mapBounds: { ne: { latitude: 42, longitude: 13 }, sw: { latitude: 41, longitude: 12 } },
          limit: 50,
        },
        appliedFilters: {
          flashSales: false,
          selVane: true,
          budget: [50, 200],
          hotelStars: [4, 5],
          rating: [],
          accommodationFacilities: ['0', '4'],
        },
      },
    );
    expect(query).toMatchObject({
      user_is_authorized: 1,
      is_map_search: 1,
      filter_coordinates: '42,12,41,13',
      limit: 50,
      sort: 'price_asc',
      offset: 20,
      selvane: 1,
      budget: '50,200',
      hotel_stars: '4,5',
      accomodation_facilities: '0,4',
    });
    expect(Object.keys(query)).not.toEqual(expect.arrayContaining(['flash_sales']));
    expect(Object.keys(query)).not.toEqual(expect.arrayContaining(['rating']));
  });

  test('works for a session without a user, and fails without a session', async () => {
    readToken.mockResolvedValue(tokenOf({ sub: 'x' }));
    expect(await write(product)).not.toHaveProperty('user_id');
    readToken.mockResolvedValue(undefined);
    await expect(write(product)).rejects.toThrow();
  });
});

test('flash sales are a destination of their own', async () => {
  expect(await write('flashSales')).toMatchObject({ destination: 'FLASHSALES', dateto: '2030-06-15' });
});

test('daily deals are for the next months, also after a search for exact days', async () => {
  const theme = place(SearchLocationType.SpecialDestination, '');
  const nextMonths = { datefrom: '2030-03-01,2030-05-31', dateto: 'T,2,7', destination: 'A', nocontent: 1 };
  expect(await write('dailyDeals', theme)).toMatchObject(nextMonths);
  await configure({ [FirebaseRemoteConfigKeys.DefaultDailyDealsLengthOfStay]: '' });
  expect(
    await write('dailyDeals', { ...theme, ...flexible(LengthOfStay.TwoThreeNights, 1, 2, 3) }),
  ).toMatchObject({ ...nextMonths, dateto: 'T,2,3' });
});

test('only prices in pounds include taxes, and never those of packages', () => {
  const optionsFor = (currency: 'GBP' | 'EUR') => _getHotelMarketOptions({ getCurrency: () => currency });
  expect([optionsFor('GBP').taxesIncluded, optionsFor('EUR').taxesIncluded]).toEqual([true, false]);
  const market = jest.spyOn(LanguageAndPlatformBusinessProfileRetriever.prototype, 'getCurrency');
  market.mockReturnValue(Currency.GBP);
  expect(getDpMarketOptions()).toEqual({ currency: 'GBP', taxesIncluded: false });
  market.mockRestore();
});

describe('sort orders', () => {
  test('the distance to the centre is offered in a city only', () => {
    expect(getDefaultHotelSortConfiguration(SearchLocationType.HotelCity).sortValues).toContain(
      'distance_city',
    );
    const { sortValues } = getDefaultDpSortConfiguration(SearchLocationType.Region);
    expect(sortValues).toContain('distance_airport');
    expect(sortValues).not.toContain('distance_city');
  });

  test.each(['not json', '{"a":1}', '[1]', '[]', ''])(
    'with a configuration of %j the own orders hold',
    async (value) => {
      await configure({ [FirebaseRemoteConfigKeys.HDPSortValues]: value });
      const { sortValues, defaultSortValue } = getDefaultHotelSortConfiguration(SearchLocationType.HotelCity);
      expect(sortValues).toEqual(Object.values(HotelSortValue));
      expect(defaultSortValue).toBe('recommended');
    },
  );
});
