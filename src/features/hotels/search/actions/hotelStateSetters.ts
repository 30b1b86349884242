import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { HotelFiltersState, hotelFiltersStore } from '../../../../core/stores/hotelFiltersStore';
import type { hotelStore } from '../../../../core/stores/hotelStore';
import type { HotelSearchPreferences } from '../../../search/model/searchRecords';
import type { PartialHotelProduct } from '../../hotelProduct';
import type { HotelMapState, hotelMapStore } from '../hotelMapStore';
import type { CleanOngoingRequests } from './cleanOngoingHotelRequests';

// Whoever fills a map or the filters anew ends their earlier search first: its late answer would overwrite everything.

export type SetHotelSearchPreferences = (searchPreferences: HotelSearchPreferences) => void;

/** The results screen searches again when these preferences change. */
export const setHotelSearchPreferences: SetHotelSearchPreferences = withDependencies(
  atomicAction(function setHotelSearchPreferences(
    store: Pick<typeof hotelStore, 'setState'>,
    searchPreferences: HotelSearchPreferences,
  ): void {
    store.setState({ searchPreferences });
  }),
  ServiceKeys.HotelStore,
);

/** The map screen searches again when these preferences change. */
export const setHotelMapSearchPreferences: SetHotelSearchPreferences = withDependencies(
  atomicAction(function setHotelMapSearchPreferences(
    store: Pick<typeof hotelMapStore, 'setState'>,
    searchPreferences: HotelSearchPreferences,
  ): void {
    store.setState({ searchPreferences });
  }),
  ServiceKeys.HotelMapStore,
);

export type SetHotelMapInitialState = (state: Partial<HotelMapState>) => void;

export const setHotelMapInitialState: SetHotelMapInitialState = withDependencies(
  atomicAction(function setHotelMapInitialState(
    cleanUp: CleanOngoingRequests,
    store: Pick<typeof hotelMapStore, 'setState'>,
    state: Partial<HotelMapState>,
  ): void {
    cleanUp();
    store.setState(state);
  }),
  ServiceKeys.CleanOngoingHotelMapRequests,
  ServiceKeys.HotelMapStore,
);

export type SetInitialHotelFiltersState = (
  productsResource: HotelFiltersState['productsResource'],
  searchOptions: HotelFiltersState['searchOptions'],
  availableFilters: HotelFiltersState['availableFilters'],
) => void;

/** What a filter screen starts from. */
export const setInitialHotelFiltersState: SetInitialHotelFiltersState = withDependencies(
  atomicAction(function setInitialHotelFiltersState(
    cleanUp: CleanOngoingRequests,
    store: Pick<typeof hotelFiltersStore, 'setState'>,
    productsResource: HotelFiltersState['productsResource'],
    searchOptions: HotelFiltersState['searchOptions'],
    availableFilters: HotelFiltersState['availableFilters'],
  ): void {
    cleanUp();
    store.setState({ productsResource, searchOptions, availableFilters });
  }),
  ServiceKeys.CleanOngoingHotelFiltersRequest,
  ServiceKeys.HotelFiltersStore,
);

export type SetPartialHotelProducts = (partialProducts: PartialHotelProduct[]) => void;

/** The first hotels of a search that still runs. */
export const setPartialHotelProducts: SetPartialHotelProducts = withDependencies(
  atomicAction(function setPartialHotelProducts(
    store: Pick<typeof hotelStore, 'getState' | 'setState'>,
    partialProducts: PartialHotelProduct[],
  ): void {
    const { productsResource } = store.getState();
    const products = productsResource.data?.products ?? null;
    store.setState({ productsResource: productsResource.partial({ products, partialProducts }) });
  }),
  ServiceKeys.HotelStore,
);
