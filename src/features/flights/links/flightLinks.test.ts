import {
  dateToUnixConverter,
  unixDateFormatter,
  unixDateGenerator,
} from '../../../core/services/dates/dateServices';
import { buildFlightResultParams } from '../../../navigation/links/buildFlightResultParams';
import { clock } from '../../../platform/clock';
import { defaultSearchParametersRetriever } from '../../search/model/defaultSearchParametersRetriever';
import { aPlace } from '../../search/model/searchBuilders';
import type { FlightSearchPreferences } from '../../search/model/searchRecords';
import { travellerHelper } from '../../search/model/travellerHelper';
import type { GetAirportDetails } from '../airports/getAirportDetails';
import { _trackCrmFlightSearchEvent } from '../tracking/trackCrmFlightSearchEvent';
import { _adaptFlightSearchPreferencesFromQuery } from './adaptFlightSearchPreferencesFromQuery';
import { _adaptQueryFromFlightSearchPreferences } from './adaptQueryFromFlightSearchPreferences';
import { _onHandleFlightResultsDeepLinkData, type LinkQuery } from './onHandleFlightResultsDeepLinkData';

const rome = aPlace({ code: 'FCO' });
const getAirportDetails = jest.fn<ReturnType<GetAirportDetails>, Parameters<GetAirportDetails>>(async () => ({
  FCO: rome,
}));

const read = (query: LinkQuery) =>
  _adaptFlightSearchPreferencesFromQuery(
    getAirportDetails,
    dateToUnixConverter,
    defaultSearchParametersRetriever,
    query,
  );
const write = (preferences: FlightSearchPreferences) =>
  _adaptQueryFromFlightSearchPreferences(travellerHelper, unixDateFormatter, 'search-1', preferences);

const aLink = (changes: LinkQuery = {}): LinkQuery => ({
  itinerary: {
    type: 'ONE_WAY',
    path: [{ departure: 'FCO', arrival: 'XXX', date: 20270307 }, { date: 20270314 }],
  },
  passengers: { adults: 2, children: 2, infants: 1 },
  ...changes,
});

describe('a link to flight results', () => {
  test('becomes a search on the same days in every time zone', async () => {
    const search = await read(aLink());
    const days = [search.departureDate, search.returnDate].map((date) =>
      new Date((date ?? 0) * 1000).toDateString(),
    );
    expect(days).toEqual(['Sun Mar 07 2027', 'Sun Mar 14 2027']);
    expect(search).toMatchObject({
      origin: rome,
      adultsNumber: 2,
      children: [{ age: 5 }, { age: 5 }, { age: 1 }],
      flightClass: 'A',
      vtSubSource: 'S01HPB30S02RR01',
    });
    expect(getAirportDetails).toHaveBeenCalledWith({ airports: ['FCO', 'XXX'] });
  });

  test('keeps an airport that nobody knows by its code', async () => {
    getAirportDetails.mockResolvedValueOnce(undefined);
    const { origin, destination } = await read(aLink());
    expect([origin, destination]).toMatchObject([
      { code: 'FCO', city: '' },
      { code: 'XXX', city: '' },
    ]);
  });

  test('has two adults, one way and any class unless it says otherwise', async () => {
    const path = [{ departure: 'FCO', arrival: 'LHR', date: 20270307 }, {}];
    const search = await read({ itinerary: { path }, passengers: {}, cabinClass: 'first' });
    expect(search).toMatchObject({ adultsNumber: 2, children: [], returnDate: undefined, flightClass: 'A' });
  });

  test('that names no adult is for one, as the search is', async () => {
    expect(await read(aLink({ passengers: { adults: 0, children: 1 } }))).toMatchObject({ adultsNumber: 1 });
  });

  test.each([
    { passengers: { adults: 1, children: 1, infants: 3 }, found: [1, 1, 1] },
    { passengers: { adults: 5, children: 5 }, found: [5, 4, 0] },
    { passengers: { adults: 0, children: 9 }, found: [1, 8, 0] },
    { passengers: { children: 500000000, infants: 1 }, found: [2, 7, 0] },
  ])('holds no more travellers than the search form: $passengers', async ({ passengers, found }) => {
    const { adultsNumber, children } = await read(aLink({ passengers }));
    const infants = children.filter(({ age }) => age === 1);
    expect([adultsNumber, children.length - infants.length, infants.length]).toEqual(found);
  });

  const leg = { departure: 'FCO', arrival: 'LHR' };
  test.each<[string, LinkQuery]>([
    ['no flight', { itinerary: undefined }],
    ['no date', { itinerary: { path: [leg] } }],
    ['a day that no calendar has', { itinerary: { path: [{ ...leg, date: 20270231 }] } }],
    ['a date in words', { itinerary: { path: [{ ...leg, date: 'soon' }] } }],
    ['no travellers', { passengers: undefined }],
    ['half a traveller', { passengers: { adults: 1.5 } }],
    ['fewer than none', { passengers: { adults: 2, infants: -1 } }],
  ])('with %s is refused', async (_name, changes) => {
    await expect(read(aLink(changes))).rejects.toThrow();
  });

  test.each([
    ['the evening before its flight opens', new Date(2027, 2, 6, 23, 30), 1],
    ['the day itself is outdated', new Date(2027, 2, 7, 0, 30), 0],
  ])('on %s', async (_name, now, times) => {
    const today = jest.spyOn(clock, 'now').mockReturnValue(now.getTime());
    const setSearch = jest.fn();
    const event = { pathName: 'flightResults', params: aLink() };
    await _onHandleFlightResultsDeepLinkData(
      read,
      () => undefined,
      setSearch,
      jest.fn(),
      unixDateGenerator,
      event,
    ).catch(() => undefined);
    expect(setSearch).toHaveBeenCalledTimes(times);
    today.mockRestore();
  });
});

const noon = (day: number) => new Date(2027, 2, day, 12).getTime() / 1000;
const aSearch = (changes: Partial<FlightSearchPreferences> = {}): FlightSearchPreferences => ({
  origin: rome,
  destination: aPlace({ code: 'LHR', city: 'London' }),
  departureDate: noon(7),
  returnDate: noon(14),
  adultsNumber: 2,
  children: [{ age: 1 }, { age: 7 }, { age: null }],
  flightClass: 'Y',
  vtSubSource: '',
  ...changes,
});

test('a search becomes a link that reads as the same search', async () => {
  const query = write(aSearch());
  expect(query).toEqual({
    searchId: 'search-1',
    flexDateDays: 0,
    cabinClass: 'Y',
    itinerary: {
      type: 'ROUND_TRIP',
      path: [
        { departure: 'FCO', arrival: 'LHR', date: 20270307 },
        { departure: 'LHR', arrival: 'FCO', date: 20270314 },
      ],
    },
    passengers: { adults: 2, children: 1, infants: 2 },
  });
  expect(await read({ ...query })).toMatchObject({
    children: [{ age: 5 }, { age: 1 }, { age: 1 }],
    flightClass: 'Y',
  });
  expect(write(aSearch({ returnDate: null }))?.itinerary).toMatchObject({ type: 'ONE_WAY', path: [{}] });
});

test.each([
  [true, true, 1],
  [false, true, 0],
  [true, false, 0],
])(
  'the search is remembered for reminders with consent %s and feature %s',
  async (consent, feature, times) => {
    const trackCrmEvent = jest.fn(
      async (_name: string, _attributes: Readonly<Record<string, string>> = {}) => undefined,
    );
    await _trackCrmFlightSearchEvent(
      (_searchId, preferences) => preferences && write(preferences),
      buildFlightResultParams,
      trackCrmEvent,
      () => feature,
      () => consent,
      'search-1',
      aSearch(),
    );
    expect(trackCrmEvent).toHaveBeenCalledTimes(times);
    for (const [, attributes] of trackCrmEvent.mock.calls) {
      const { af_deep_link_sub1: link = '', destination } = attributes ?? {};
      expect(destination).toBe('London');
      const parameters = new URLSearchParams(decodeURIComponent(link));
      expect(parameters.get('itinerary.path[1].date')).toBe('20270314');
    }
  },
);
