import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { recentSearchesStore } from '../../../core/stores/recentSearchesStore';
import { searchStore } from '../../../core/stores/searchStore';
import type { RecentSearch } from '../../search/model/recentSearch';
import { aPlace, aRoom } from '../../search/model/searchBuilders';
import { SearchProductViewModel } from '../../search/model/searchProductViewModel';
import { SearchLocationType } from '../../search/model/searchVocabulary';
import { formatTitle } from './formatTitle';
import { deleteRecentSearch, repeatRecentSearch, verifyRecentSearches } from './recentSearchActions';

const local = (day: number, hour: number) => new Date(2030, 4, day, hour).getTime() / 1000;
const aSearch = (changes: Partial<RecentSearch> = {}): RecentSearch => ({
  id: '1',
  searchProductType: 'flight',
  searchMask: { departureDate: local(10, 0), travellers: [aRoom(1)] },
  ...changes,
});
const ids = () => recentSearchesStore.getState().recentSearches.map(({ id }) => id);

test('a search of today stays until midnight, one of yesterday goes; the others keep their order', async () => {
  await recentSearchesStore.restored;
  const leavingOn = (day: number) => aSearch({ id: `${day}`, searchMask: { departureDate: local(day, 12) } });
  recentSearchesStore.setState({ recentSearches: [leavingOn(11), leavingOn(9), leavingOn(10)] });
  const dates = new UnixDateGenerator();
  const verifyAt = (now: number) =>
    verifyRecentSearches({ now: () => now, isAfterInDays: dates.isAfterInDays.bind(dates) });
  verifyAt(local(10, 23));
  expect(ids()).toEqual(['11', '10']);
  verifyAt(local(11, 0));
  expect(ids()).toEqual(['11']);
  await deleteRecentSearch({ id: '11' });
  expect(ids()).toEqual([]);
});

describe('repeating a search', () => {
  const [flight, hotel] = [
    SearchProductViewModel.getFlightSearchProduct(),
    SearchProductViewModel.getHotelSearchProduct(),
  ];
  const showResults = jest.fn();
  const oneWay = { departureDate: local(10, 0), travellers: [aRoom(1)], vtSubSource: 'old' };

  test('takes the form over whole: no way back stays from the search before', () => {
    searchStore.setState({
      selectedProduct: hotel,
      mainSearchPreferences: { flight: { returnDate: local(20, 0) } as never },
    });
    repeatRecentSearch(aSearch({ searchMask: oneWay }), () => [hotel, flight], showResults);
    const { selectedProduct, mainSearchPreferences } = searchStore.getState();
    expect(selectedProduct).toBe(flight);
    expect(mainSearchPreferences.flight).toMatchObject({
      departureDate: local(10, 0),
      returnDate: undefined,
    });
    expect(showResults).toHaveBeenCalledWith('flight', { ...oneWay, vtSubSource: 'S14HPB30S02RR01' });
  });

  test('a product that is no longer offered leaves the selected one and its search alone', () => {
    const hotelSearch = { vtSubSource: 'hotel' } as never;
    searchStore.setState({ selectedProduct: hotel, mainSearchPreferences: { hotel: hotelSearch } });
    repeatRecentSearch(aSearch(), () => [hotel], showResults);
    const { selectedProduct, mainSearchPreferences } = searchStore.getState();
    expect(selectedProduct).toBe(hotel);
    expect(mainSearchPreferences.hotel).toBe(hotelSearch);
    expect(showResults).toHaveBeenLastCalledWith('flight', expect.anything());
  });
});

test.each([
  [aPlace({ city: 'Berlin' }), aPlace({ city: 'Rome' }), 'Berlin - Rome'],
  [undefined, aPlace({ displayTitle: 'Rome (FCO)' }), 'Rome (FCO)'],
  [
    aPlace({ city: 'Berlin' }),
    aPlace({ type: SearchLocationType.Tag, displayTitle: 'Lake Garda' }),
    'Berlin - Lake Garda',
  ],
])('the title of a card', (origin, destination, expected) => {
  expect(formatTitle(origin, destination)).toBe(expected);
});
