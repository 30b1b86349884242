import type { DpSearchOptions } from '../../../../core/stores/searchDefaults';

type Options = Pick<DpSearchOptions, 'pagination' | 'mapOptions'>;

/** The filters of a map hold for the whole destination, as those of the list below it. They begin with its count. */
export const getMapFiltersOptions = <O extends Options>(
  ofMap: O,
  ofList: Pick<Options, 'pagination'>,
): O => ({
  ...ofMap,
  pagination: { ...ofMap.pagination, totalNumberOfResults: ofList.pagination.totalNumberOfResults },
  mapOptions: { mapBounds: undefined },
});
