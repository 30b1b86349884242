import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { DpFiltersState, dpFiltersStore } from '../../../core/stores/dpFiltersStore';
import type { dpStore } from '../../../core/stores/dpStore';
import type { CleanOngoingRequests } from '../../hotels/search/actions/cleanOngoingHotelRequests';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import type { DpMapState, dpMapStore } from '../dpMapStore';
import type { PartialDpProduct } from '../dpProduct';
import type { SetDpSearchPreferences } from '../setDpMapSearchPreferences';

// Whoever fills a map or the filters anew ends their earlier search first: its late answer would overwrite everything.

/** The results screen searches again when these preferences change. */
export const setDpSearchPreferences: SetDpSearchPreferences = withDependencies(
  atomicAction(function setDpSearchPreferences(
    store: Pick<typeof dpStore, 'setState'>,
    searchPreferences: DpSearchPreferences,
  ): void {
    store.setState({ searchPreferences });
  }),
  ServiceKeys.DpStore,
);

export type SetDpMapInitialState = (state: Partial<DpMapState>) => void;

export const setDpMapInitialState: SetDpMapInitialState = withDependencies(
  atomicAction(function setDpMapInitialState(
    cleanUp: CleanOngoingRequests,
    store: Pick<typeof dpMapStore, 'setState'>,
    state: Partial<DpMapState>,
  ): void {
    cleanUp();
    store.setState(state);
  }),
  ServiceKeys.CleanOngoingDpMapRequests,
  ServiceKeys.DpMapStore,
);

export type SetInitialDpFiltersState = (
  productsResource: DpFiltersState['productsResource'],
  searchOptions: DpFiltersState['searchOptions'],
  availableFilters: DpFiltersState['availableFilters'],
) => void;

/** What a filter screen starts from. */
export const setInitialDpFiltersState: SetInitialDpFiltersState = withDependencies(
  atomicAction(function setInitialDpFiltersState(
    cleanUp: CleanOngoingRequests,
    store: Pick<typeof dpFiltersStore, 'setState'>,
    productsResource: DpFiltersState['productsResource'],
    searchOptions: DpFiltersState['searchOptions'],
    availableFilters: DpFiltersState['availableFilters'],
  ): void {
    cleanUp();
    store.setState({ productsResource, searchOptions, availableFilters });
  }),
  ServiceKeys.CleanOngoingDpFiltersRequest,
  ServiceKeys.DpFiltersStore,
);

export type SetPartialDpProducts = (partialProducts: PartialDpProduct[]) => void;

/** The first packages of a search that still runs. */
export const setPartialDpProducts: SetPartialDpProducts = withDependencies(
  atomicAction(function setPartialDpProducts(
    store: Pick<typeof dpStore, 'getState' | 'setState'>,
    partialProducts: PartialDpProduct[],
  ): void {
    const { productsResource } = store.getState();
    const products = productsResource.data?.products ?? null;
    store.setState({ productsResource: productsResource.partial({ products, partialProducts }) });
  }),
  ServiceKeys.DpStore,
);
