/*
 * Runs the loading of the tiles against the real favourites store, with the network state, both
 * lookups and the image adapter replaced in the container. Each test sets the replies, loads, and
 * reads the tiles back from the store. The last one checks the tile sizes, which need no store.
 */
import '../../../app/registrationRoot';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { GetPlaceImagesByPlaceIds } from '../../../core/networking/images/getPlaceImagesByPlaceIds';
import { PlaceIdType, type PlaceImage } from '../../../core/networking/images/placeImage';
import { favouritesStore, initialState } from '../../../core/stores/favouritesStore';
import type { LocationDetailsItem } from '../../flights/airports/locationDetailsService';
import { aHotelProduct } from '../../hotels/hotelBuilders';
import { aPlace } from '../../search/model/searchBuilders';
import { SearchLocationType } from '../../search/model/searchVocabulary';
import { setFavouritePreferences, toggleFavourite } from '../changeFavourites';
import { getFavouriteCityId } from '../favouriteCity';
import { loadFavouritesSectionsDetails } from './citySections';
import { getFavouritesDynamicCardSizes } from './getFavouritesDynamicCardSizes';

/**
 * The cast allows a reply with just the fields the loading reads. An empty type plays a reply that
 * doesn't tell the kind.
 */
const place = (id: number, name: string, type = 'City') =>
  ({ id: String(id), name, type }) as LocationDetailsItem;
/**
 * For instance, city(10, 1, 2) is a place last added to at 10 that holds hotels 1 and 2.
 */
const city = (dateAdded: number, ...hotels: number[]) => ({
  dateAdded,
  data: Object.fromEntries(hotels.map((id) => [id, aHotelProduct({ id })])),
});
const [ROME, MILAN, SARDINIA] = [1001, 1002, 2005];

/**
 * Read at each getState call, so a test can go offline after the registration.
 */
let hasConnection = true;
const getPlaces = jest.fn<Promise<LocationDetailsItem[] | undefined>, [object]>();
const getImages = jest.fn<ReturnType<GetPlaceImagesByPlaceIds>, Parameters<GetPlaceImagesByPlaceIds>>();
// Each entry is a factory, hence the double arrows: the outer one returns the service. The image
// adapter hands back the url as it is, so tests can compare it.
diContainer.registerAll({
  [ServiceKeys.NetworkStore]: () => ({ getState: () => ({ hasConnection }) }),
  [ServiceKeys.LocationDetailsService]: () => getPlaces,
  [ServiceKeys.GetPlaceImagesByPlaceIds]: () => getImages,
  [ServiceKeys.AdaptPlaceImageToTargetSize]: () => (image?: PlaceImage) => image?.url,
});

beforeEach(() => {
  hasConnection = true;
  getPlaces.mockReset();
  getImages.mockReset().mockResolvedValue(undefined);
  // The true replaces the state instead of merging, so searches and tiles of an earlier test don't
  // leak in.
  favouritesStore.setState(
    {
      ...initialState,
      favourites: { [ROME]: city(10, 1, 2), [MILAN]: city(12, 3), [SARDINIA]: city(11, 4) },
    },
    true,
  );
  // Marks the place as a region. The other two have no search stored and so count as cities.
  setFavouritePreferences(SARDINIA, { destinationCity: aPlace({ type: SearchLocationType.Tag }) });
});

const shown = () =>
  favouritesStore.getState().adaptedSections.data?.map(({ name, count }) => `${name} ${count}`);

test('asks for regions as regions, and goes by their ids, whatever the order of the reply', async () => {
  getPlaces.mockResolvedValue([
    place(SARDINIA, 'Sardinia', 'Tag'),
    place(77, 'Unasked'),
    place(ROME, 'Rome'),
  ]);
  // The value is a string here while the favourites have numeric keys, so the match has to convert
  // it.
  getImages.mockResolvedValue([
    { id: { type: PlaceIdType.Tag, value: '2005' }, url: 'https://images.example/upload/sardinia.jpg' },
  ]);
  await loadFavouritesSectionsDetails();
  expect(getPlaces).toHaveBeenCalledWith({ cities: ['1001', '1002'], tags: ['2005'] });
  expect(getImages.mock.calls[0][0]).toContainEqual({ type: PlaceIdType.Tag, value: '2005' });
  // Place 77 wasn't asked for and is dropped, Milan is missing from the reply, and Sardinia with
  // date 11 precedes Rome with 10.
  expect(shown()).toEqual(['Sardinia 1', 'Rome 2']);
  const { adaptedSections, cachedSections } = favouritesStore.getState();
  expect(cachedSections).toEqual(adaptedSections.data);
  expect(cachedSections.map(({ image }) => image?.includes('sardinia'))).toEqual([true, undefined]);
});

test('a region keeps its tile when the reply doesn’t tell what it is', async () => {
  // An untyped 2005 is first taken for a city, which gives -2005 because the stored search is a
  // region. Nothing is kept there, so the opposite sign, 2005, is tried and found.
  getPlaces.mockResolvedValue([place(SARDINIA, 'Sardinia', '')]);
  await loadFavouritesSectionsDetails();
  expect(shown()).toEqual(['Sardinia 1']);
});

test('a city and a region of the same number are two places', async () => {
  const search = (type: SearchLocationType) => ({ destinationCity: aPlace({ code: String(MILAN), type }) });
  const [ofCity, ofRegion] = [SearchLocationType.HotelCity, SearchLocationType.Tag].map(search);
  // Must come first: with a city's search stored under 1002, the region of that number gets -1002.
  // Without it the region would take 1002 itself.
  setFavouritePreferences(MILAN, ofCity);
  toggleFavourite(aHotelProduct({ id: 5 }), getFavouriteCityId(ofRegion), ofRegion);
  toggleFavourite(aHotelProduct({ id: 6 }), getFavouriteCityId(ofRegion), ofRegion);
  expect(getFavouriteCityId(ofCity)).toBe(MILAN);

  getPlaces.mockResolvedValue([place(MILAN, 'Milan'), place(MILAN, 'Lakes', 'Tag')]);
  const image = (type: PlaceIdType, url: string) => ({ id: { type, value: MILAN }, url });
  getImages.mockResolvedValue([image(PlaceIdType.Tag, 'lakes'), image(PlaceIdType.CityId, 'milan')]);
  await loadFavouritesSectionsDetails();
  // Integer keys are listed in ascending order before others, so -1002 comes last and is asked for
  // as '1002', after '2005'.
  expect(getPlaces).toHaveBeenCalledWith({ cities: ['1001', '1002'], tags: ['2005', '1002'] });
  expect(shown()).toEqual(['Lakes 2', 'Milan 1']);
  expect(favouritesStore.getState().cachedSections.map(({ image }) => image)).toEqual(['lakes', 'milan']);
});

test('without a connection the last tiles show, as far as there still are hotels', async () => {
  hasConnection = false;
  const tile = (id: number, name: string) => ({ id, name, count: 9 });
  // Place 5 has no hotels and disappears; Rome's stored 9 is replaced by the present count of 2.
  favouritesStore.setState({ cachedSections: [tile(5, 'Gone'), tile(ROME, 'Rome')] });
  await loadFavouritesSectionsDetails();
  expect(shown()).toEqual(['Rome 2']);
  expect(getPlaces).not.toHaveBeenCalled();
});

test.each([
  ['no answer', () => Promise.resolve(undefined)],
  ['a failure', () => Promise.reject(new Error('refused'))],
])('after %s the device’s tiles show, and stay on it', async (_name, answer) => {
  const cachedSections = [{ id: ROME, name: 'Rome', count: 3 }];
  favouritesStore.setState({ cachedSections });
  getPlaces.mockImplementation(answer);
  await loadFavouritesSectionsDetails();
  expect(shown()).toEqual(['Rome 2']);
  expect(favouritesStore.getState().adaptedSections.hasError()).toBe(true);
  // Compares by identity: after a failure nothing may be written to the stored tiles, not even an
  // equal copy.
  expect(favouritesStore.getState().cachedSections).toBe(cachedSections);
});

test('an earlier load that ends later changes nothing', async () => {
  // A placeholder until the promise below hands over its resolve, which happens as soon as that
  // promise is made.
  let answerLate = (_places: LocationDetailsItem[]) => {};
  getPlaces.mockReturnValueOnce(
    new Promise((resolve) => {
      answerLate = resolve;
    }),
  );
  const early = loadFavouritesSectionsDetails();
  getPlaces.mockResolvedValueOnce([place(MILAN, 'Milan')]);
  await loadFavouritesSectionsDetails();
  answerLate([place(ROME, 'Rome')]);
  await early;
  expect(shown()).toEqual(['Milan 1']);
});

// For 360 points: 180 less 32 gives a width of 148, and 0.7 of that is 103.6. The height is
// compared loosely because of floating-point rounding.
test.each([
  [360, 148, 103.6],
  [412, 174, 121.8],
])('two tiles fit side by side into %i points', (windowWidth, width, height) => {
  const device = diContainer.get(ServiceKeys.LocalDeviceUtility);
  jest.spyOn(device, 'getWindowWidth').mockReturnValue(windowWidth);
  expect(getFavouritesDynamicCardSizes()).toEqual({
    width,
    height: expect.closeTo(height),
    marginHorizontal: 8,
  });
});
