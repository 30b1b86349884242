import { NetworkingClientErrorCodes } from '../../../core/networking/client/networkingClientErrorCodes';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import type { SearchProductType } from '../model/searchVocabulary';
import { getSuggestedLocationsFromRepository } from './getSuggestedLocationsFromRepository';
import { getHintaroPathParameters, getHintaroQueryParameters, hintaroService } from './hintaroService';
import { shouldUseHintaroAirportsEndpoint } from './hintaroVocabulary';

const lookUp = (
  productType: SearchProductType,
  isSelectingOrigin: boolean,
  items: unknown,
  blacklistedLocationTypes: 'tag'[] = [],
) =>
  getSuggestedLocationsFromRepository(
    { query: 'rom', productType, isSelectingOrigin, blacklistedLocationTypes },
    async () => ({ items }),
  );

test.each([
  ['flight', true, 'airports', 'courseType=Departure&purpose=Standalone&phrase=rom'],
  ['flight', false, 'airports', 'courseType=Arrival&purpose=Standalone&phrase=rom'],
  ['dp', true, 'airports', 'courseType=Departure&purpose=Package&phrase=rom'],
  ['dp', false, 'destinations', 'purpose=Package&phrase=rom'],
  ['hotel', false, 'destinations', 'purpose=Standalone&phrase=rom'],
] as const)('a %s field (origin: %s) asks for %s', (productType, isSelectingOrigin, endpoint, query) => {
  const parameters = getHintaroQueryParameters({ productType, isSelectingOrigin, query: 'rom' });
  expect(parameters.map(({ key, value }) => `${key}=${value}`).join('&')).toBe(query);
  expect(shouldUseHintaroAirportsEndpoint(productType, isSelectingOrigin)).toBe(endpoint === 'airports');
});

test('the language stands in both places of the path', () => {
  expect(getHintaroPathParameters({ getLanguage: () => 'it' }).map(({ value }) => value)).toEqual([
    'it',
    'it',
  ]);
});

test('airports, with the airports of a country below it', async () => {
  const fiumicino = {
    type: 'Airport',
    code: 'FCO',
    name: 'Fiumicino',
    location: 'Rome',
    additionalInfo: 'Italy',
  };
  const withoutCode = { ...fiumicino, code: null };
  const subItems = [
    { item: withoutCode },
    { item: fiumicino },
    { item: { type: 'City', code: '1', name: 'Rome' } },
    {},
  ];
  const places = await lookUp('flight', false, [
    fiumicino,
    { ...fiumicino, name: '' },
    withoutCode,
    { type: 'Country', code: 'IT', name: 'Italy', subItems },
    { type: 'City', code: '1', name: 'Rome' },
  ]);
  expect(places).toEqual([
    {
      displayTitle: 'Rome (FCO) - Fiumicino',
      displaySubtitle: 'Italy',
      name: 'Fiumicino',
      code: 'FCO',
      country: 'Italy',
      city: 'Rome',
      type: 'airports',
      children: [],
    },
    expect.objectContaining({ displayTitle: 'Rome (FCO)' }),
    expect.objectContaining({
      displayTitle: 'Italy',
      type: 'country',
      children: [expect.objectContaining({ code: 'FCO' })],
    }),
  ]);
  expect(await lookUp('flight', true, [fiumicino])).toEqual([places[0]]);
});

test('destinations, without the kinds that the caller excludes', async () => {
  const items = [
    { type: 'City', code: 1234, name: 'Rome', additionalInfo: 'Italy' },
    { type: 'Tag', code: '7', name: 'Lake Garda', matchInfo: 'Italy' },
    { type: 'Hotel', code: '99', cityId: '1234', name: 'Hotel Roma', additionalInfo: 'Rome' },
    { type: 'Hotel', code: '98', name: 'Hotel of an unknown city' },
    { type: 'Country', code: 'IT', name: 'Italy' },
    { type: 'Region', code: 'LAZ', name: 'Lazio' },
    { type: 'country', code: 'IT', name: 'Italy' },
  ];
  const places = await lookUp('hotel', false, items);
  expect(places.map(({ type, code, hotelId, displayTitle }) => [type, code, hotelId, displayTitle])).toEqual([
    ['hotelCity', '1234', undefined, 'Rome'],
    ['tag', '7', undefined, 'Lake Garda, Italy'],
    ['hotel', '1234', '99', 'Hotel Roma'],
    ['country', 'IT', undefined, 'Italy'],
  ]);
  expect((await lookUp('hotel', false, items, ['tag'])).map(({ type }) => type)).toEqual([
    'hotelCity',
    'hotel',
    'country',
  ]);
  expect(await lookUp('hotel', true, items)).toEqual([]);
});

test('a reply without a list gives no places, the login page of a Wi-Fi is a failure', async () => {
  expect(await lookUp('hotel', false, undefined)).toEqual([]);
  const field = { query: 'rom', productType: 'hotel', isSelectingOrigin: false } as const;
  const loginPage = '<html>Welcome on board</html>';
  let kept: unknown[] = [];
  const get: NetworkingClientWithCache['get'] = async (_service, _path, _query, { isWorthKeeping }) => {
    kept = [loginPage, { items: [] }].filter((reply) => isWorthKeeping?.(reply));
    return loginPage as never;
  };
  const lookUpBehindWifi = getSuggestedLocationsFromRepository(
    { ...field, blacklistedLocationTypes: [] },
    (query) => hintaroService(query, () => [], undefined, { get }),
  );
  await expect(lookUpBehindWifi).rejects.toBe(NetworkingClientErrorCodes.ResponseNotValid);
  // Otherwise the page would be the answer for an hour.
  expect(kept).toEqual([{ items: [] }]);
});
