import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { aPlace } from '../../search/model/searchBuilders';
import type { FlightSearchPreferences } from '../../search/model/searchRecords';
import { _getSearchIdBodyBuilder, _getSearchIdRepository } from './getSearchId';
import { _retrieveSearchBodyBuilder, _retrieveSearchService } from './retrieveSearch';
import { _createSearch } from './transportSearchActions';

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));

const preferences: FlightSearchPreferences = {
  origin: aPlace({ code: 'FCO' }),
  destination: aPlace({ code: 'LHR' }),
  departureDate: new Date(2027, 2, 7, 12).getTime() / 1000,
  adultsNumber: 1,
  children: [{ age: 8 }, { age: 1 }],
  flightClass: 'A',
  vtSubSource: '',
};

test('begins with the search of a market', () => {
  const market = { getBusinessProfile: () => 'BP', getCurrency: () => 'EUR' as const };
  expect(_getSearchIdBodyBuilder(market, new UnixDateFormatter(), preferences)).toEqual({
    businessProfile: 'BP',
    departure: 'FCO',
    arrival: 'LHR',
    interval: { start: '2027-03-07' },
    currency: 'EUR',
    travellers: { adults: 1, children: 2, childrenAges: [8, 1] },
  });
});

test('retrieves the results of the id that it was given', async () => {
  const client = { post: jest.fn().mockResolvedValue({ anything: 1 }) };
  const buildBody = () =>
    _retrieveSearchBodyBuilder({
      getLanguageAndCountry: () => ({ language: 'en', country: 'ZZ', region: 'other' }),
    });
  const createOptions = jest.fn().mockReturnValue({ cancellableRequestId: 'r' });
  const retrieve = (searchId: string, _preferences: FlightSearchPreferences, requestId: string) =>
    _retrieveSearchService(buildBody, client, createOptions, searchId, preferences, requestId);
  const getSearchId = (reply: unknown) => () => _getSearchIdRepository(async () => reply, preferences, 'r');

  await expect(_createSearch(getSearchId({}), retrieve, preferences, 'r')).resolves.toBeUndefined();
  expect(client.post).not.toHaveBeenCalled();
  await expect(_createSearch(getSearchId({ searchId: 's-1' }), retrieve, preferences, 'r')).resolves.toEqual({
    anything: 1,
  });
  expect(client.post).toHaveBeenCalledWith(
    expect.objectContaining({ domain: 'apiCorvanta', path: '/transport/refine-search-sync/:searchId' }),
    [{ key: ':searchId', value: 's-1' }],
    [],
    expect.objectContaining({ cancellableRequestId: 'r' }),
    expect.objectContaining({
      page: { number: 1, size: 20 },
      sort: { name: 'RECOMMENDED', ascending: true },
    }),
  );
});
