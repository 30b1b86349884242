import '../../app/registrationRoot';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { Resource } from '../../core/resource';
import { publisherSubscriberService } from '../../core/services/events/publisherSubscriberService';
import { favouritesStore, initialState } from '../../core/stores/favouritesStore';
import { userStore } from '../../core/stores/userStore';
import type { User } from '../../core/user/user';
import { keyValueStorage } from '../../platform/keyValueStorage';
import { aHotelProduct } from '../hotels/hotelBuilders';
import { aPlace, aRoom } from '../search/model/searchBuilders';
import type { HotelSearchPreferences, SearchLocation } from '../search/model/searchRecords';
import { DatesSelectionType, SearchLocationType } from '../search/model/searchVocabulary';
import { removeAllFavouritesForCity, setFavouritePreferences, toggleFavourite } from './changeFavourites';
import { getFavouriteCityId, getFavouriteCityName } from './favouriteCity';
import {
  areDatesForCityPreferencesInThePast,
  getCountFavouritesForCity,
  getFavouriteHotelsForCity,
  getTotalCountFavourites,
  isFavouriteHotel,
} from './favouriteQueries';

const ROME = 1001;
const NOON = new Date(2030, 5, 1, 12).getTime() / 1000;
const DAY = 86400;
const search = (changes: Partial<HotelSearchPreferences> = {}): HotelSearchPreferences => ({
  destinationCity: aPlace({ code: String(ROME), type: SearchLocationType.HotelCity }),
  regularDates: { departureDate: NOON + 10 * DAY, returnDate: NOON + 13 * DAY },
  datesSelectionType: DatesSelectionType.Calendar,
  rooms: [aRoom(2)],
  vtSubSource: 'home',
  ...changes,
});
const kept = () => favouritesStore.getState().favourites;
const signIn = (isSignedIn = true) =>
  userStore.setState({ user: new Resource(isSignedIn ? ({} as User) : undefined) });

const onFirst = jest.fn();
publisherSubscriberService.subscribe('FavouriteAdded', onFirst);

beforeEach(() => {
  jest.useFakeTimers({ now: NOON * 1000, doNotFake: ['nextTick', 'setImmediate'] });
  onFirst.mockClear();
  favouritesStore.setState(initialState, true);
  signIn();
});
afterEach(() => jest.useRealTimers());

test('a city comes with its first hotel and goes with its last; its search stays', () => {
  const [one, other] = [aHotelProduct({ id: 812 }), aHotelProduct({ id: 75 })];
  toggleFavourite(one, ROME, search());
  expect(kept()[ROME]).toEqual({ dateAdded: NOON * 1000, data: { 812: one } });
  const before = kept();

  jest.advanceTimersByTime(5000);
  toggleFavourite(other, ROME, search({ rooms: [aRoom(1)], flexibleDates: undefined }));
  expect(kept()).not.toBe(before);
  expect(kept()[ROME].dateAdded).toBe(NOON * 1000 + 5000);
  expect(getFavouriteHotelsForCity(ROME).map(({ productId }) => productId)).toEqual([75, 812]);
  expect([getCountFavouritesForCity(ROME), getTotalCountFavourites()]).toEqual([2, 2]);
  expect(onFirst.mock.calls).toEqual([[one]]);

  toggleFavourite(one, ROME, search());
  expect(isFavouriteHotel(812, ROME)).toBe(false);
  toggleFavourite(other, ROME, search());
  expect(kept()).toEqual({});
  expect(favouritesStore.getState().favouritesPreferences[ROME]).toEqual(search());

  toggleFavourite(one, ROME, search());
  removeAllFavouritesForCity(ROME);
  expect(getCountFavouritesForCity(ROME)).toBe(0);
});

test('a search changes only what it names', () => {
  const flexibleDates = { lengthOfStay: 'Weekend', monthsIndexSelection: [] } as const;
  setFavouritePreferences(ROME, search({ flexibleDates: { ...flexibleDates, monthsIndexSelection: [] } }));
  toggleFavourite(aHotelProduct(), ROME, search({ rooms: [aRoom(1)], flexibleDates: undefined }));
  setFavouritePreferences(ROME, { regularDates: { departureDate: 5 } });
  expect(favouritesStore.getState().favouritesPreferences[ROME]).toEqual({
    ...search(),
    flexibleDates,
    rooms: [aRoom(1)],
    regularDates: { departureDate: 5 },
  });
});

test('signed out, nothing is a favourite, and nothing is lost', () => {
  toggleFavourite(aHotelProduct({ id: 1 }), ROME, search());
  signIn(false);
  expect(isFavouriteHotel(1, ROME)).toBe(false);
  expect(getCountFavouritesForCity(ROME)).toBe(1);
  signIn();
  expect(isFavouriteHotel(1, ROME)).toBe(true);
  expect(isFavouriteHotel(1, 1002)).toBe(false);
});

test.each<[string, Partial<SearchLocation> | undefined, number, string]>([
  ['a city', { displayTitle: 'Rome' }, ROME, 'Rome'],
  [
    'a hotel, in its city',
    { type: SearchLocationType.Hotel, displayTitle: 'Aurora', displaySubtitle: 'Rome' },
    ROME,
    'Rome',
  ],
  ['a region', { type: SearchLocationType.Tag, code: '2005', displayTitle: 'Sardinia' }, 2005, 'Sardinia'],
  ['a theme', { type: SearchLocationType.SpecialDestination, code: 'L3', displayTitle: 'Beach' }, 0, 'Beach'],
  ['no code', { code: '', displayTitle: 'Rome' }, 0, 'Rome'],
  ['nothing', undefined, 0, ''],
])('hotels are kept under the place of the search: %s', (_name, place, id, name) => {
  const destinationCity =
    place && aPlace({ code: String(ROME), type: SearchLocationType.HotelCity, ...place });
  expect(getFavouriteCityId({ destinationCity })).toBe(id);
  expect(getFavouriteCityName({ destinationCity })).toBe(name);
});

test.each([
  ['yesterday', -DAY, true],
  ['today, though earlier', -3600, false],
  ['tomorrow', DAY, false],
])('a stay from %s is over: %#', (_name, offset, isOver) => {
  setFavouritePreferences(ROME, { regularDates: { departureDate: NOON + offset } });
  expect(areDatesForCityPreferencesInThePast(ROME)).toBe(isOver);
  expect(areDatesForCityPreferencesInThePast(1002)).toBe(true);
});

test('favourites are there again after a restart', async () => {
  const hotel = aHotelProduct({ id: 9 });
  toggleFavourite(hotel, ROME, search());
  favouritesStore.setState({ adaptedSections: new Resource([{ id: ROME, name: 'Rome', count: 1 }]) });
  expect(await keyValueStorage.getItem('favourites-store')).toContain('"1001"');

  await jest.isolateModulesAsync(async () => {
    // The storage is the one thing that both starts have in common.
    jest.doMock('../../platform/keyValueStorage', () => ({ keyValueStorage }));
    const restarted: typeof import('../../core/stores/favouritesStore') = require('../../core/stores/favouritesStore');
    await restarted.favouritesStore.restored;
    const { favourites, favouritesPreferences, adaptedSections } = restarted.favouritesStore.getState();
    expect(favourites[ROME].data[9]).toEqual(hotel);
    expect(favouritesPreferences[ROME]).toEqual({ ...search(), regularDates: expect.anything() });
    expect(adaptedSections).toMatchObject({ data: [], isLoading: true });
  });
});

test('the membership test has a key of its own spelling', () => {
  expect(ServiceKeys.IsFavouriteHotel).toBe('isFavouriteHotel');
  expect(diContainer.get(ServiceKeys.IsFavouriteHotel)).toBe(isFavouriteHotel);
});
