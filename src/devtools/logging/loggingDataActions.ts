import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { resourceHelper } from '../../core/resourceHelper';
import { RunCounter } from '../../core/runCounter';
import type { getDocumentsFolder, writeToFile } from '../../core/services/files/deviceFiles';
import type { NativeShareService } from '../../core/services/share/nativeShareService';
import type { Store } from '../../core/stores/createStore';
import type { FilterCondition, SortCondition } from './database/conditions';
import type { LoggingData } from './loggingData';
import type { LoggingDataState } from './loggingDataStore';

type LoggingDataStore = Pick<Store<LoggingDataState>, 'getState' | 'setState'>;
type ReadRepository = {
  getFilteredAndSorted(
    filters: readonly FilterCondition[],
    sorting: readonly SortCondition[],
    propertiesLength?: number,
  ): Promise<LoggingData[]>;
};
type GetFilters = () => FilterCondition[];
type GetSorting = () => SortCondition[];

/** What a card shows of an entry. Whole, ten thousand entries would fill the phone's memory. */
export const PREVIEW_LENGTH = 1000;

const EXPORT_NAME = 'logs.json';
const EXPORT_TITLE = 'Logging Database';

/** A load that is overtaken, by another one or by clearing, shows nothing any more. */
const runs = new RunCounter();

export const _loadLoggingData = async function loadLoggingData(
  store: LoggingDataStore,
  repository: ReadRepository,
  getFilters: GetFilters,
  getSorting: GetSorting,
): Promise<void> {
  const isCurrent = runs.begin();
  const show = (data: LoggingDataState['data']) => isCurrent() && store.setState({ data });
  const loading = resourceHelper.load(store.getState().data, true);
  show(loading);
  try {
    const rows = await repository.getFilteredAndSorted(getFilters(), getSorting(), PREVIEW_LENGTH);
    show(resourceHelper.success(loading, rows));
  } catch (error) {
    show(resourceHelper.failure(loading, error, true));
  }
};

/** Answers false, and leaves the list as it is, when the entries couldn't be deleted. */
export const _clearLoggingData = async function clearLoggingData(
  repository: { deleteAll(): Promise<unknown> },
  store: LoggingDataStore,
): Promise<boolean> {
  if ((await repository.deleteAll()) === false) {
    return false;
  }
  runs.begin();
  store.setState({ data: resourceHelper.get() });
  return true;
};

/** The log, as the list is filtered and sorted, in a file for the share sheet. */
export const _shareLoggingData = async function shareLoggingData(
  repository: ReadRepository,
  getFilters: GetFilters,
  getSorting: GetSorting,
  write: typeof writeToFile,
  getFolder: typeof getDocumentsFolder,
  shareService: Pick<NativeShareService, 'shareFile'>,
): Promise<void> {
  const rows = await repository.getFilteredAndSorted(getFilters(), getSorting());
  const path = `${getFolder()}/${EXPORT_NAME}`;
  if ((await write(path, JSON.stringify(rows, null, 2), 'utf8')) !== false) {
    await shareService.shareFile(`file://${path}`, EXPORT_TITLE, 'application/json');
  }
};

const { LoggingDataStore, DbReadLoggingData, GetFilteringConditions, GetSortingConditions } = ServiceKeys;

export const loadLoggingData = withDependencies(
  atomicAction(_loadLoggingData),
  LoggingDataStore,
  DbReadLoggingData,
  GetFilteringConditions,
  GetSortingConditions,
);

export const clearLoggingData = withDependencies(
  atomicAction(_clearLoggingData, false),
  ServiceKeys.DbDeleteLoggingData,
  LoggingDataStore,
);

export const shareLoggingData = withDependencies(
  atomicAction(_shareLoggingData),
  DbReadLoggingData,
  GetFilteringConditions,
  GetSortingConditions,
  ServiceKeys.WriteToFile,
  ServiceKeys.GetDocumentsFolder,
  ServiceKeys.NativeShareService,
);

export const clearErrorState = withDependencies(
  atomicAction(function clearErrorState(store: LoggingDataStore): void {
    store.setState({ hasError: false });
  }),
  LoggingDataStore,
);
