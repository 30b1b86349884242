/*
 * Turns the kept favourites into the tiles of the favourites tab. A load splits the keys into
 * cities and regions, asks for names and pictures together, maps the replies back to those keys,
 * sorts the tiles and writes them to the store, for showing and for later. Offline or after a
 * failure it falls back on the stored tiles, with fresh counts. A shared run counter makes an
 * older load give way to a newer one.
 */
import { askFor } from '../../../core/askFor';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { TargetSizeType } from '../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import type { AdaptPlaceImageToTargetSize } from '../../../core/networking/images/adaptPlaceImageToTargetSize';
import type { GetPlaceImagesByPlaceIds } from '../../../core/networking/images/getPlaceImagesByPlaceIds';
import { type PlaceId, PlaceIdType, type PlaceImage } from '../../../core/networking/images/placeImage';
import { RunCounter } from '../../../core/runCounter';
import type { PublisherSubscriber } from '../../../core/services/events/publisherSubscriberService';
import type { FavouritesState, favouritesStore } from '../../../core/stores/favouritesStore';
import type {
  LocationDetailsItem,
  LocationDetailsService,
} from '../../flights/airports/locationDetailsService';
import { HintaroLocationType } from '../../search/places/hintaroVocabulary';
import { getFavouriteKey, isRegion } from '../favouriteCity';
import { type FavouriteCitySection, FavouriteEventTypes } from '../favouriteRecords';

type Store = Pick<typeof favouritesStore, 'getState' | 'setState'>;
type CountForCity = (cityId: number) => number;
type PersistSections = (cachedSections: FavouriteCitySection[]) => void;

/** A place with the time at which its latest hotel was added. */
type FavouritePlace = Pick<LocationDetailsItem, 'id' | 'name'> & { dateAdded: number };
/**
 * Ids of places and pictures must already be keys of the favourites, with their sign, since the
 * counts are looked up by them.
 */
type GetFavouritesAdaptedSections = (
  places?: readonly FavouritePlace[],
  images?: readonly PlaceImage[],
) => FavouriteCitySection[];

export const _getFavouritesAdaptedSections = function getFavouritesAdaptedSections(
  countForCity: CountForCity,
  adaptImage: AdaptPlaceImageToTargetSize,
  ...[places = [], images = []]: Parameters<GetFavouritesAdaptedSections>
): FavouriteCitySection[] {
  // Sorts a copy, as the list handed in is readonly.
  return places
    .toSorted((one, other) => other.dateAdded - one.dateAdded)
    .map(({ id: code, name }) => {
      const id = Number(code);
      // Picture ids can be strings or numbers, so both sides are compared as numbers. A place
      // without a picture still gets its tile.
      const image = images.find((one) => Number(one.id.value) === id);
      return {
        id,
        name,
        image: image && adaptImage(image, TargetSizeType.THUMBNAIL, []),
        count: countForCity(id),
      };
    });
};

/** The tiles of the places, the latest favourite first. */
export const getFavouritesAdaptedSections: GetFavouritesAdaptedSections = withDependencies(
  atomicAction(_getFavouritesAdaptedSections, []),
  ServiceKeys.GetCountFavouritesForCity,
  ServiceKeys.AdaptPlaceImageToTargetSize,
);

export const persistSections: PersistSections = withDependencies(
  atomicAction(function persistSections(store: Store, cachedSections: FavouriteCitySection[]): void {
    store.setState({ cachedSections });
  }),
  ServiceKeys.FavouritesStore,
);

/** The tiles of the last load, as far as there still are hotels. */
const getKnownSections = (countForCity: CountForCity, { cachedSections }: FavouritesState) =>
  cachedSections.flatMap((section) => {
    // The stored count may be outdated, so it is taken anew. A place whose hotels are gone counts
    // 0 and loses its tile.
    const count = countForCity(section.id);
    return count ? [{ ...section, count }] : [];
  });

/**
 * One counter for the whole module, since the loads compete for the same state in the store.
 */
const loads = new RunCounter();

export const _loadFavouritesSectionsDetails = async function loadFavouritesSectionsDetails(
  store: Store,
  network: { getState(): { hasConnection: boolean } },
  countForCity: CountForCity,
  getLocationDetails: LocationDetailsService,
  getPlaceImages: GetPlaceImagesByPlaceIds,
  getSections: GetFavouritesAdaptedSections,
  persist: PersistSections,
): Promise<void> {
  // Begins before the connection is checked, so a load that ends early also outdates one still
  // waiting for its reply.
  const isCurrent = loads.begin();
  // The replies are matched against this snapshot, the same one the question was made from, even
  // if favourites change meanwhile.
  const { favourites, favouritesPreferences } = store.getState();
  const show = (sections: FavouriteCitySection[]) =>
    store.setState(({ adaptedSections }: FavouritesState) => ({
      adaptedSections: adaptedSections.success(sections),
    }));

  if (!network.getState().hasConnection) {
    const sections = getKnownSections(countForCity, store.getState());
    persist(sections);
    show(sections);
    return;
  }
  const keys = Object.keys(favourites).map(Number);
  // Nothing to ask for, so both requests are skipped and an empty list is shown.
  if (keys.length === 0) {
    show([]);
    return;
  }
  // A place without a stored search counts as a city. The sign is the app's own, so key -1002 is
  // asked for as '1002'.
  const getCodes = (areRegions: boolean) =>
    keys
      .filter((key) => isRegion(favouritesPreferences[key]) === areRegions)
      .map((key) => String(Math.abs(key)));
  const [cities, tags] = [getCodes(false), getCodes(true)];
  // The way back from a number and its kind to the key: with a city's search stored under 1002, a
  // region 1002 becomes -1002.
  const getKey = (id: PlaceId['value'], isOfRegion: boolean) =>
    getFavouriteKey(Number(id), isOfRegion, { favouritesPreferences });

  // The outcome is written below if there is one. On a failure the known tiles are set as data
  // first and the failure after it, so the tab has both.
  const sections = await askFor<FavouritesState, FavouriteCitySection[]>(
    store,
    isCurrent,
    async () => {
      // Both requests run at the same time. A kind without codes is left out of the question,
      // because spreading the 0 of an empty list adds nothing.
      const [images, places] = await Promise.all([
        getPlaceImages([
          ...cities.map((code) => ({ type: PlaceIdType.CityId, value: Number(code) })),
          ...tags.map((code) => ({ type: PlaceIdType.Tag, value: code })),
        ]),
        getLocationDetails({ ...(cities.length && { cities }), ...(tags.length && { tags }) }),
      ]);
      // Without names there are no tiles, so this counts as a failure. Missing pictures don't.
      if (!places) {
        throw new Error('The favourite cities could not be looked up');
      }
      // The reply may leave out places and has an order of its own.
      const known = places.flatMap(({ id, type, name }) => {
        // The kind from the reply gives the first guess, and the other sign is the second. A place
        // found under neither wasn't asked for and is dropped.
        const likely = getKey(id, type === HintaroLocationType.Tag);
        // The number alone tells a place of which the reply doesn't say the kind.
        const key = [likely, -likely].find((one) => favourites[one]);
        return key ? [{ id: String(key), name, dateAdded: favourites[key].dateAdded }] : [];
      });
      // Pictures get the same keys as the places, otherwise a city and a region with one number
      // would share a picture.
      const pictures = images?.map(({ id: { type, value }, url }) => ({
        id: { type, value: getKey(value, type === PlaceIdType.Tag) },
        url,
      }));
      return getSections(known, pictures);
    },
    // What was shown before, or on the device, is better than nothing.
    (failure) => ({
      adaptedSections: store
        .getState()
        .adaptedSections.success(getKnownSections(countForCity, store.getState()))
        .failure(failure),
    }),
  );
  // An empty list also passes, so tiles of places the reply no longer knows are cleared.
  if (sections) {
    show(sections);
    persist(sections);
  }
};

/** Looks up the cities of the favourites. Ends when there is something to show, or a failure. */
export const loadFavouritesSectionsDetails: () => Promise<void> = withDependencies(
  atomicAction(_loadFavouritesSectionsDetails),
  ServiceKeys.FavouritesStore,
  ServiceKeys.NetworkStore,
  ServiceKeys.GetCountFavouritesForCity,
  ServiceKeys.LocationDetailsService,
  ServiceKeys.GetPlaceImagesByPlaceIds,
  ServiceKeys.GetFavouritesAdaptedSections,
  ServiceKeys.PersistSections,
);

/** Looks the cities up again whenever one is new. */
export const onNewFavouriteListener: () => void = withDependencies(
  atomicAction(function onNewFavouriteListener(
    events: Pick<PublisherSubscriber, 'subscribe'>,
    load: () => Promise<void>,
  ): void {
    // The event's hotel isn't needed, as the load reads the favourites from the store. The toggle
    // stores the hotel before publishing, so the new city is included.
    events.subscribe(FavouriteEventTypes.Add, () => void load());
  }),
  ServiceKeys.PublisherSubscriber,
  ServiceKeys.LoadFavouritesSectionsDetails,
);
