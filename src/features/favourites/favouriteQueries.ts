/*
 * Answers questions about the favourites without changing them: whether a hotel is kept, how many
 * there are, which cards a city has, and whether its dates are over. The functions read the store
 * at the moment of the call, while the hook subscribes and so follows later changes. A city that
 * isn't there is treated as an empty one throughout. The sign-in matters for the question about a
 * single hotel, not for the counts or the cards.
 */
import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { UnixDateGenerator } from '../../core/services/dates/unixDateGenerator';
import { favouritesStore } from '../../core/stores/favouritesStore';
import { userStore } from '../../core/stores/userStore';
import type { adaptHotelCardsFromHotelProducts } from '../hotels/cards/adaptHotelCardsFromHotelProducts';
import type { HotelCardModel } from '../hotels/cards/hotelCard';
import type { Favourites } from './favouriteRecords';

type Store = Pick<typeof favouritesStore, 'getState'>;

/**
 * The empty object is needed because the in operator throws on undefined. The numeric id is
 * compared as a string key.
 */
const isKept = (favourites: Favourites, hotelId: number, cityId: number) =>
  hotelId in (favourites[cityId]?.data ?? {});

/**
 * Counts the keys of the hotels, so a missing city gives 0.
 */
const count = (city?: Favourites[number]) => Object.keys(city?.data ?? {}).length;

const _isFavouriteHotel = function isFavouriteHotel(
  store: Store,
  users: Pick<typeof userStore, 'getState'>,
  hotelId: number,
  cityId: number,
): boolean {
  // The user is checked first; without one the favourites aren't read at all.
  return users.getState().user.hasData() && isKept(store.getState().favourites, hotelId, cityId);
};

/** Whoever isn't signed in has no favourites, also where the device keeps some. */
export const isFavouriteHotel: (hotelId: number, cityId: number) => boolean = withDependencies(
  atomicAction(_isFavouriteHotel, false),
  ServiceKeys.FavouritesStore,
  ServiceKeys.UserStore,
);

/** The same for a heart, which follows both the favourites and the sign-in. */
export function useIsFavouriteHotel(hotelId: number, cityId: number): boolean {
  // Read by its own hook, so signing in or out renders the heart again even when the favourites
  // stay the same.
  const isSignedIn = userStore((state) => state.user.hasData());
  // Yields a plain boolean instead of the city's record, so adding some other hotel leaves the
  // value of this heart as it was.
  return favouritesStore((state) => isSignedIn && isKept(state.favourites, hotelId, cityId));
}

const _getCountFavouritesForCity = function getCountFavouritesForCity(store: Store, cityId: number): number {
  // Expects the key of the favourites with its sign: 1002 and -1002 are two places with counts of
  // their own. The loading of the tiles relies on 0 to drop a place.
  return count(store.getState().favourites[cityId]);
};

export const getCountFavouritesForCity: (cityId: number) => number = withDependencies(
  atomicAction(_getCountFavouritesForCity, 0),
  ServiceKeys.FavouritesStore,
);

const _getTotalCountFavourites = function getTotalCountFavourites(store: Store): number {
  // Adds up the hotels, not the cities: places with 2, 1 and 1 hotels give 4.
  return Object.values(store.getState().favourites).reduce((total, city) => total + count(city), 0);
};

export const getTotalCountFavourites: () => number = withDependencies(
  atomicAction(_getTotalCountFavourites, 0),
  ServiceKeys.FavouritesStore,
);

const _getFavouriteHotelsForCity = function getFavouriteHotelsForCity(
  store: Store,
  adaptCards: typeof adaptHotelCardsFromHotelProducts,
  cityId: number,
): HotelCardModel[] {
  // Object.values lists integer keys in ascending order, so the order of adding is lost. An
  // unknown city passes an empty list to the adapter.
  return adaptCards(Object.values(store.getState().favourites[cityId]?.data ?? {}));
};

/** By hotel id, with the prices of the day on which each was added. */
export const getFavouriteHotelsForCity: (cityId: number) => HotelCardModel[] = withDependencies(
  atomicAction(_getFavouriteHotelsForCity, []),
  ServiceKeys.FavouritesStore,
  ServiceKeys.AdaptHotelCardsFromHotelProducts,
);

const _areDatesForCityPreferencesInThePast = function areDatesForCityPreferencesInThePast(
  store: Store,
  dates: Pick<UnixDateGenerator, 'now' | 'isAfterInDays'>,
  cityId: number,
): boolean {
  // A city can have hotels without a stored search, or a search without dates; both leave the
  // dates undefined.
  const { regularDates } = store.getState().favouritesPreferences[cityId] ?? {};
  // The departure decides, so a stay that has begun but not ended isn't past. A missing date
  // becomes 0, the start of Unix time, which lies before today.
  return dates.isAfterInDays(dates.now(), regularDates?.departureDate ?? 0);
};

/** Also true for a city without dates. */
export const areDatesForCityPreferencesInThePast: (cityId: number) => boolean | undefined = withDependencies(
  atomicAction(_areDatesForCityPreferencesInThePast),
  ServiceKeys.FavouritesStore,
  ServiceKeys.UnixDateGenerator,
);
