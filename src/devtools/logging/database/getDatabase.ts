import { atomicAction } from '../../../core/di/atomicAction';
import { keyValueStorage } from '../../../core/networking/storage/keyValueStorage';
import { StorageKeys } from '../../../core/networking/storage/storageKeys';
import { unixDateGenerator } from '../../../core/services/dates/dateServices';
import { type Database, openDatabase } from '../../../platform/database';

const NAME = 'app.db';
const TABLE = `CREATE TABLE IF NOT EXISTS logging_data (
  id TEXT PRIMARY KEY NOT NULL, chainId TEXT, date INTEGER, action TEXT, properties TEXT, dataType TEXT, level TEXT
)`;

/** Without a connection when the database can't be opened. */
export type DataSource = { connection?: Database };

let opening: Promise<DataSource> | undefined;

/** Opens the database with the first call. Who comes meanwhile waits too: a log that isn't open yet isn't empty. */
export function getDatabase(): Promise<DataSource> {
  opening ??= open().catch(() => ({}));
  return opening;
}

async function open(): Promise<DataSource> {
  const connection = await openDatabase(NAME);
  await connection.execAsync(TABLE);
  await markStart();
  return { connection };
}

/** A log with a start date has been used. It may be switched off again before the next start of the app. */
const markStart = atomicAction(async function markStart(): Promise<void> {
  const { startDate } = StorageKeys.loggingDataKeys;
  if (!(await keyValueStorage.getItem(startDate))) {
    await keyValueStorage.setItem(startDate, String(unixDateGenerator.now()));
  }
});
