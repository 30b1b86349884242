import { isRecord } from '../../core/isRecord';
import { type ResourceRecord, resourceHelper } from '../../core/resourceHelper';
import type {
  LoggingDataLevelTypes,
  LoggingDataTypes,
} from '../../core/services/developerLog/loggingVocabulary';
import { createPersistedStore } from '../../core/stores/createStore';
import { keptIf } from '../../core/stores/keptForm';
import { SortTypes } from './database/conditions';
import type { LoggingData } from './loggingData';

/** A field that is absent, or an empty list, lets every entry through. */
export type LoggingDataFilters = {
  dataTypes?: readonly LoggingDataTypes[];
  levelTypes?: readonly LoggingDataLevelTypes[];
  /** ISO 8601 texts, as the device keeps them. */
  startDate?: string;
  endDate?: string;
  /** Looked for in the properties. */
  text?: string;
};

export type LoggingDataState = {
  data: ResourceRecord<LoggingData[]>;
  /** What the filters screen shows, and what the log is read with: always the same selection. */
  filterOptions?: LoggingDataFilters;
  filters?: LoggingDataFilters;
  /** By date; the newest first when absent. */
  sorting?: SortTypes;
  /** Whether an error has come since the log was last opened. */
  hasError: boolean;
};

const initialState: LoggingDataState = { data: resourceHelper.get(), hasError: false };

const withoutText = (filters: LoggingDataFilters | undefined) => ({ ...filters, text: undefined });

const isListOrAbsent = (value: unknown) => value === undefined || Array.isArray(value);
const isFilters = (stored: unknown) =>
  isRecord(stored) && isListOrAbsent(stored.dataTypes) && isListOrAbsent(stored.levelTypes);

/** What the log's screens show. To make it reads the device: who only wants to know whether the log is on, asks the switch. */
export const loggingDataStore = createPersistedStore<LoggingDataState>(initialState, {
  name: 'logging-data-store',
  select: ({ filterOptions, filters, sorting, hasError }) => ({
    filterOptions: withoutText(filterOptions),
    filters: withoutText(filters),
    sorting,
    hasError,
  }),
  forms: {
    filterOptions: keptIf(isFilters),
    filters: keptIf(isFilters),
    sorting: keptIf((stored) => stored === SortTypes.Ascending || stored === SortTypes.Descending),
  },
});
