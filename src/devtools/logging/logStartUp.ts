import { atomicAction } from '../../core/di/atomicAction';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { KeyValueStorage } from '../../core/networking/storage/keyValueStorage';
import { StorageKeys } from '../../core/networking/storage/storageKeys';
import type { UnixDateGenerator } from '../../core/services/dates/unixDateGenerator';
import { isLoggingToolOnAtStart } from './isLoggingToolOn';

const KEPT_DAYS = 7;
const { startDate: START_DATE } = StorageKeys.loggingDataKeys;

export const initializeDatabase = atomicAction(async function initializeDatabase(): Promise<void> {
  if (await isLoggingToolOnAtStart()) {
    await diContainer.get(ServiceKeys.GetDatabase)();
  }
});

/** Empties the log at the first start that comes more than seven whole days after its start date. */
export const _dbCleanerLoggingData = async function dbCleanerLoggingData(
  clear: () => Promise<boolean>,
  storage: Pick<KeyValueStorage, 'getItem' | 'setItem'>,
  dates: Pick<UnixDateGenerator, 'now' | 'getDaysInBetween'>,
): Promise<void> {
  const stored = await storage.getItem(START_DATE);
  const isDue = stored && dates.getDaysInBetween(Number.parseInt(stored, 10), dates.now()) > KEPT_DAYS;
  if (!stored || (isDue && (await clear()))) {
    await storage.setItem(START_DATE, String(dates.now()));
  }
};

export const dbCleanerLoggingData = atomicAction(async function dbCleanerLoggingData(): Promise<void> {
  if (await isLoggingToolOnAtStart()) {
    await _dbCleanerLoggingData(
      diContainer.get(ServiceKeys.ClearLoggingData),
      diContainer.get(ServiceKeys.KeyValueStorage),
      diContainer.get(ServiceKeys.UnixDateGenerator),
    );
  }
});
