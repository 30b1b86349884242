import { type Database, openDatabase } from '../../../platform/database';

const NAME = 'app.db';
const TABLE = `CREATE TABLE IF NOT EXISTS logging_data (
  id TEXT PRIMARY KEY NOT NULL, chainId TEXT, date INTEGER, action TEXT, properties TEXT, dataType TEXT, level TEXT
)`;

/** Without a connection while the database opens, and for good when it can't be opened. */
export type DataSource = { connection?: Database };

let dataSource: DataSource | undefined;

/** Opens the database with the first call, which alone waits for it. */
export async function getDatabase(): Promise<DataSource> {
  if (!dataSource) {
    dataSource = {};
    await connect(dataSource).catch(() => undefined);
  }
  return dataSource;
}

async function connect(source: DataSource): Promise<void> {
  const database = await openDatabase(NAME);
  await database.execAsync(TABLE);
  source.connection = database;
}
