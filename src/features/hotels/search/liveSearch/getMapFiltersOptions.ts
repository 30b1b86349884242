import type { DpSearchOptions } from '../../../../core/stores/searchDefaults';

type Options = Pick<DpSearchOptions, 'pagination' | 'mapOptions'>;

/**
 * The filters of a map hold for the whole destination, as those of the list below it. They begin with its count, or with
 * that of the map when the list has found nothing or failed.
 */
export const getMapFiltersOptions = <O extends Options>(
  ofMap: O,
  ofList: Pick<Options, 'pagination'>,
): O => ({
  ...ofMap,
  pagination: {
    ...ofMap.pagination,
    totalNumberOfResults: ofList.pagination.totalNumberOfResults || ofMap.pagination.totalNumberOfResults,
  },
  mapOptions: { mapBounds: undefined },
});
