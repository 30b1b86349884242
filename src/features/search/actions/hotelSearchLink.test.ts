import { dateToUnixConverter } from '../../../core/services/dates/dateServices';
import { defaultSearchParametersRetriever } from '../model/defaultSearchParametersRetriever';
import { travellerHelper } from '../model/travellerHelper';
import {
  getBlacklistedLocationTypes,
  getSuggestedLocationsFromRepository,
} from '../places/getSuggestedLocationsFromRepository';
import {
  _adaptHotelSearchPreferencesFromQuery,
  _handleHotelSearchDeeplinkEventData,
  type HotelLinkQuery,
} from './hotelSearchLink';

const garda = { type: 'Tag', code: '7', name: 'Lake Garda' };
const adapt = (query: HotelLinkQuery) =>
  _adaptHotelSearchPreferencesFromQuery(
    dateToUnixConverter,
    defaultSearchParametersRetriever,
    travellerHelper,
    (lookup) =>
      getSuggestedLocationsFromRepository(lookup, async ({ query: text }) => ({
        items: text === 'Garda' ? [garda, { ...garda, code: '8' }] : [],
      })),
    getBlacklistedLocationTypes,
    query,
  );

test('a link gives a whole hotel search', async () => {
  const query = {
    destination: 'Garda',
    datefrom: '2024-06-14',
    dateto: '2024-06-16',
    adults: 2,
    children: 1,
    infants: 1,
  };
  const preferences = await adapt(query);
  expect(preferences).toMatchObject({
    destinationCity: { type: 'tag', code: '7' },
    rooms: [{ adultsNumber: 2, children: [{ age: 5 }, { age: 1 }] }],
    vtSubSource: 'S01HPB30S03RR01',
  });
  const { departureDate = 0, returnDate } = preferences.regularDates;
  const days = [departureDate, returnDate ?? 0].map((date) => new Date(date * 1000).getDate());
  expect(days).toEqual([14, 16]);
});

test.each([
  [{ adults: '3', children: '2' }, 3, 2],
  [{ adults: 1e9, children: 1e9 }, 9, 0],
  [{ adults: 2, children: 1e9, infants: 4 }, 2, 5],
  [{ adults: -1, children: 'many', infants: -2 }, 2, 0],
  [{}, 2, 0],
])('of the counts %j it takes %i adults and %i children', async (counts, adultsNumber, children) => {
  const { rooms, destinationCity, regularDates } = await adapt({ ...counts, datefrom: 'soon' });
  expect(rooms.map((room) => [room.adultsNumber, room.children.length])).toEqual([[adultsNumber, children]]);
  expect([destinationCity, regularDates.departureDate]).toEqual([undefined, undefined]);
});

test.each([
  [{ destination: 'Garda' }, 1],
  [{}, 0],
])('the link %j replaces the stored search %i times', async (query, times) => {
  const setSearchPreferences = jest.fn();
  await _handleHotelSearchDeeplinkEventData(adapt, setSearchPreferences, query);
  expect(setSearchPreferences).toHaveBeenCalledTimes(times);
});
