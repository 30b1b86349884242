import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { isCancelled } from '../../../core/networking/client/isCancelled';
import type { UUIDGenerator } from '../../../core/services/tools/uuidGenerator';
import type { favouritesStore } from '../../../core/stores/favouritesStore';
import { defaultHotelSearchOptions } from '../../../core/stores/searchDefaults';
import type { userStore } from '../../../core/stores/userStore';
import type { adaptHotelCardsFromHotelProducts } from '../../hotels/cards/adaptHotelCardsFromHotelProducts';
import type { HotelCardModel } from '../../hotels/cards/hotelCard';
import type { HotelProduct } from '../../hotels/hotelProduct';
import type { HotelSearchResultsAndFiltersRepository } from '../../hotels/search/hotelLiveSearch';
import { cleanOngoingSearch } from '../../hotels/search/liveSearch/cleanOngoingSearch';
import type { SearchRequestIds } from '../../hotels/search/liveSearch/searchRequestIds';
import { FavouritesPricingIdTypes } from '../favouriteRecords';

const getRequestIds = (hotelId: number): SearchRequestIds => ({
  results: `${FavouritesPricingIdTypes.Results}${hotelId}`,
  filters: `${FavouritesPricingIdTypes.Filters}${hotelId}`,
  status: `${FavouritesPricingIdTypes.Status}${hotelId}`,
});

export const cleanOngoingFavouritesRequests: (ids: SearchRequestIds) => void = withDependencies(
  atomicAction(function cleanOngoingFavouritesRequests(
    cancelRequest: (requestId: string) => void,
    ids: SearchRequestIds,
  ): void {
    cleanOngoingSearch(cancelRequest, ids);
  }),
  ServiceKeys.CancelRequest,
);

type HotelPricing = { hotel?: HotelProduct; searchId?: string };
/** Gives nothing when the search has failed. */
type GetHotelPricing = (hotelId: number, cityId: number) => Promise<HotelPricing | undefined>;

export const _getHotelPricing = async function getHotelPricing(
  store: Pick<typeof favouritesStore, 'getState'>,
  users: Pick<typeof userStore, 'getState'>,
  cancelRequests: (ids: SearchRequestIds) => void,
  uuidGenerator: Pick<UUIDGenerator, 'generate'>,
  searchHotels: HotelSearchResultsAndFiltersRepository,
  ...[hotelId, cityId]: Parameters<GetHotelPricing>
): Promise<HotelPricing | undefined> {
  const requestIds = getRequestIds(hotelId);
  cancelRequests(requestIds);
  const preferences = store.getState().favouritesPreferences[cityId];
  if (!preferences?.destinationCity) {
    return undefined;
  }
  const { mapOptions, pagination } = defaultHotelSearchOptions;
  try {
    const { productsData } = await searchHotels(
      { ...preferences, destinationCity: { ...preferences.destinationCity, hotelId: String(hotelId) } },
      {
        ...defaultHotelSearchOptions,
        isUserAuthorized: users.getState().user.hasData(),
        mapOptions: { ...mapOptions, highlightHotelId: String(hotelId) },
        pagination: { ...pagination, offset: 0 },
      },
      undefined,
      uuidGenerator.generate(),
      requestIds,
      false,
    );
    const { items, trackingFields } = productsData;
    return {
      hotel: items.find(({ accommodation }) => accommodation.hotelId === hotelId),
      searchId: trackingFields.searchId,
    };
  } catch (failure) {
    if (isCancelled(failure)) {
      return undefined;
    }
    throw failure;
  }
};

/** What a favourite costs now, in the search of its city. */
export const getHotelPricing: GetHotelPricing = withDependencies(
  atomicAction(_getHotelPricing),
  ServiceKeys.FavouritesStore,
  ServiceKeys.UserStore,
  ServiceKeys.CleanOngoingFavouritesRequests,
  ServiceKeys.UUIDGenerator,
  ServiceKeys.HotelSearchResultsAndFiltersRepository,
);

export type PricedHotels = {
  hotels: HotelCardModel[];
  /** The same hotels, with the stay and the price that the cards show. */
  products: HotelProduct[];
  /** Of the last hotel that was priced. */
  searchId?: string;
  /** A search has failed: a missing hotel may well be on sale. */
  hasFailed?: boolean;
};
type GetHotelsWithPrices = (
  cityId: number,
  /** Asked before each hotel: an outdated run prices no more. */
  isCurrent?: () => boolean,
) => Promise<PricedHotels>;

export const _getHotelsWithPrices = async function getHotelsWithPrices(
  getHotels: (cityId: number) => HotelCardModel[],
  getPricing: GetHotelPricing,
  adaptCards: typeof adaptHotelCardsFromHotelProducts,
  ...[cityId, isCurrent = () => true]: Parameters<GetHotelsWithPrices>
): Promise<PricedHotels> {
  const priced: PricedHotels = { hotels: [], products: [] };
  for (const { accommodation } of cityId ? getHotels(cityId) : []) {
    if (!isCurrent()) {
      break;
    }
    const pricing = accommodation.hotelId ? await getPricing(accommodation.hotelId, cityId) : undefined;
    priced.hasFailed ||= !pricing;
    if (pricing?.hotel) {
      priced.products.push(pricing.hotel);
      priced.hotels.push(...adaptCards([pricing.hotel]));
      priced.searchId = pricing.searchId;
    }
  }
  return priced;
};

/** The favourites of a city with live prices, by hotel id. One without a price is left out. */
export const getHotelsWithPrices: GetHotelsWithPrices = withDependencies(
  atomicAction(_getHotelsWithPrices, { hotels: [], products: [], hasFailed: true }),
  ServiceKeys.GetFavouriteHotelsForCity,
  ServiceKeys.GetHotelPricing,
  ServiceKeys.AdaptHotelCardsFromHotelProducts,
);
