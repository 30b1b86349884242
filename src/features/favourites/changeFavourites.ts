/*
 * Writes to the favourites store: merges the search kept for a city, adds or takes away a hotel,
 * and drops a whole city. The store and other services come first in the parameter lists and are
 * bound by service key in that same order, so callers pass what is left. A toggle writes the
 * search before the hotel, and an event goes out when a city gets its first one.
 */
import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { PublisherSubscriber } from '../../core/services/events/publisherSubscriberService';
import type { FavouritesState, favouritesStore } from '../../core/stores/favouritesStore';
import type { HotelProduct } from '../hotels/hotelProduct';
import type { HotelSearchPreferences } from '../search/model/searchRecords';
import { FavouriteEventTypes, type Favourites } from './favouriteRecords';

type Store = Pick<typeof favouritesStore, 'getState' | 'setState'>;
type SetFavouritePreferences = (cityId: number, changed: Partial<HotelSearchPreferences>) => void;

/**
 * Copies the record minus one key and leaves the given record as it was, so the state in the store
 * isn't changed in place.
 */
function without<T>(record: Readonly<Record<number, T>>, id: number): Record<number, T> {
  const { [id]: _removed, ...others } = record;
  return others;
}

export const _setFavouritePreferences = function setFavouritePreferences(
  store: Store,
  ...[cityId, changed]: Parameters<SetFavouritePreferences>
): void {
  // A spread would copy an undefined over a stored value, so undefined is filtered out first.
  // Null, 0 and false do replace what is stored.
  const given = Object.fromEntries(Object.entries(changed).filter(([, value]) => value !== undefined));
  store.setState(({ favouritesPreferences }: FavouritesState) => ({
    favouritesPreferences: {
      ...favouritesPreferences,
      [cityId]: { ...favouritesPreferences[cityId], ...given },
    },
  }));
};

/** Changes the search of a city's favourites; what isn't given stays. */
export const setFavouritePreferences: SetFavouritePreferences = withDependencies(
  atomicAction(_setFavouritePreferences),
  ServiceKeys.FavouritesStore,
);

export type ToggleFavourite = (
  hotel: HotelProduct | undefined,
  cityId: number,
  searchPreferences: Partial<HotelSearchPreferences>,
) => void;

export const _toggleFavourite = function toggleFavourite(
  store: Store,
  setPreferences: SetFavouritePreferences,
  events: Pick<PublisherSubscriber, 'publish'>,
  ...[hotel, cityId, searchPreferences]: Parameters<ToggleFavourite>
): void {
  const hotelId = hotel?.accommodation.hotelId;
  // The city id is 0 for a search whose hotels can't be kept, such as a theme.
  if (!hotelId || !cityId) {
    return;
  }
  // First, so that whoever hears of the new favourite can price it.
  setPreferences(cityId, searchPreferences);
  const { favourites } = store.getState();
  const kept = favourites[cityId];
  if (kept && hotelId in kept.data) {
    const data = without(kept.data, hotelId);
    // With its last hotel the city's key goes too, so the next hotel added there counts as new and
    // is announced again. The city's search stays.
    const isEmpty = Object.keys(data).length === 0;
    store.setState({
      favourites: isEmpty ? without(favourites, cityId) : { ...favourites, [cityId]: { ...kept, data } },
    });
    return;
  }
  // The date is renewed with each added hotel, which moves the city to the front of the tiles.
  // Removing one keeps the old date.
  const city: Favourites[number] = { dateAdded: Date.now(), data: { ...kept?.data, [hotelId]: hotel } };
  store.setState({ favourites: { ...favourites, [cityId]: city } });
  if (!kept) {
    events.publish(FavouriteEventTypes.Add, hotel, false);
  }
};

/** Keeps a hotel of a search, or no longer. */
export const toggleFavourite: ToggleFavourite = withDependencies(
  atomicAction(_toggleFavourite),
  ServiceKeys.FavouritesStore,
  ServiceKeys.SetFavouritePreferences,
  ServiceKeys.PublisherSubscriber,
);

const _removeAllFavouritesForCity = function removeAllFavouritesForCity(store: Store, cityId: number): void {
  store.setState(({ favourites }: FavouritesState) => ({ favourites: without(favourites, cityId) }));
};

export const removeAllFavouritesForCity = withDependencies(
  atomicAction(_removeAllFavouritesForCity),
  ServiceKeys.FavouritesStore,
);
