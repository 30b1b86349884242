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
  return { connection };
}
