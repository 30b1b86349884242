import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { Store } from '../../core/stores/createStore';
import { type FilterCondition, FilterTypes, type SortCondition, SortTypes } from './database/conditions';
import type { getDataTypes, getLevelTypes } from './loggingDataChoices';
import type { LoggingDataFilters, LoggingDataState } from './loggingDataStore';

type LoggingDataStore = Pick<Store<LoggingDataState>, 'getState' | 'setState'>;

function getDateCondition({ startDate, endDate }: LoggingDataFilters): FilterCondition[] {
  const [start, end] = [startDate, endDate].map((date) => Date.parse(date ?? ''));
  const [hasStart, hasEnd] = [!Number.isNaN(start), !Number.isNaN(end)];
  if (hasStart && hasEnd) {
    return [{ column: 'date', value: [start, end], filterType: FilterTypes.Between }];
  }
  if (hasStart) {
    return [{ column: 'date', value: start, filterType: FilterTypes.MoreThanOrEqual }];
  }
  return hasEnd ? [{ column: 'date', value: end, filterType: FilterTypes.LessThanOrEqual }] : [];
}

export const _getFilteringConditions = function getFilteringConditions(
  store: LoggingDataStore,
): FilterCondition[] {
  const { filters = {} } = store.getState();
  const { levelTypes = [], dataTypes = [], text } = filters;
  const conditions: FilterCondition[] = [];
  if (levelTypes.length > 0) {
    conditions.push({ column: 'level', value: levelTypes, filterType: FilterTypes.In });
  }
  if (dataTypes.length > 0) {
    conditions.push({ column: 'dataType', value: dataTypes, filterType: FilterTypes.In });
  }
  conditions.push(...getDateCondition(filters));
  if (text) {
    conditions.push({ column: 'properties', value: text, filterType: FilterTypes.Like });
  }
  return conditions;
};

export const _getSortingConditions = function getSortingConditions(store: LoggingDataStore): SortCondition[] {
  return [{ column: 'date', direction: store.getState().sorting ?? SortTypes.Descending }];
};

/** A field that isn't given stays, one that is given without a value is cleared. */
export const _updateLoggingDataFilters = function updateLoggingDataFilters(
  store: LoggingDataStore,
  changes: LoggingDataFilters,
): void {
  store.setState(({ filterOptions, filters }) => ({
    filterOptions: { ...filterOptions, ...changes },
    filters: { ...filters, ...changes },
  }));
};

export const _updateLoggingDataSorting = function updateLoggingDataSorting(store: LoggingDataStore): void {
  store.setState(({ sorting }) => ({
    sorting: sorting === SortTypes.Ascending ? SortTypes.Descending : SortTypes.Ascending,
  }));
};

const { LoggingDataStore, GetDataTypes, GetLevelTypes } = ServiceKeys;

export const getFilteringConditions = withDependencies(
  atomicAction(_getFilteringConditions, []),
  LoggingDataStore,
);

export const getSortingConditions = withDependencies(
  atomicAction(_getSortingConditions, []),
  LoggingDataStore,
);

export const updateLoggingDataFilters = withDependencies(
  atomicAction(_updateLoggingDataFilters),
  LoggingDataStore,
);

export const updateLoggingDataSorting = withDependencies(
  atomicAction(_updateLoggingDataSorting),
  LoggingDataStore,
);

/** Selects every kind. */
export const resetDataTypesFilters = withDependencies(
  atomicAction(function resetDataTypesFilters(store: LoggingDataStore, getTypes: typeof getDataTypes): void {
    _updateLoggingDataFilters(store, { dataTypes: getTypes() });
  }),
  LoggingDataStore,
  GetDataTypes,
);

/** Selects every level. */
export const resetLevelTypesFilters = withDependencies(
  atomicAction(function resetLevelTypesFilters(
    store: LoggingDataStore,
    getTypes: typeof getLevelTypes,
  ): void {
    _updateLoggingDataFilters(store, { levelTypes: getTypes() });
  }),
  LoggingDataStore,
  GetLevelTypes,
);

export const resetDatesFilters = withDependencies(
  atomicAction(function resetDatesFilters(store: LoggingDataStore): void {
    _updateLoggingDataFilters(store, { startDate: undefined, endDate: undefined });
  }),
  LoggingDataStore,
);

export const cleanLoggingDataTextFilter = withDependencies(
  atomicAction(function cleanLoggingDataTextFilter(store: LoggingDataStore): void {
    _updateLoggingDataFilters(store, { text: undefined });
  }),
  LoggingDataStore,
);
