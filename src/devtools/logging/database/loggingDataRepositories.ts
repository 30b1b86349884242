import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { uuidGenerator } from '../../../core/services/tools/uuidGenerator';
import type { Database } from '../../../platform/database';
import type { LoggingData, LoggingDataColumn, NewLoggingData } from '../loggingData';
import { type FilterCondition, type SortCondition, toOrder, toWhere } from './conditions';
import type { DataSource } from './getDatabase';

type GetDatabase = () => Promise<DataSource>;
type Changes = Partial<NewLoggingData>;

const COLUMNS: readonly LoggingDataColumn[] = [
  'id',
  'chainId',
  'date',
  'action',
  'properties',
  'dataType',
  'level',
];
const INSERT = `INSERT INTO logging_data (${COLUMNS}) VALUES (${COLUMNS.map(() => '?')})`;

/** More would keep the script thread from drawing while they arrive. */
const ROWS_AT_ONCE = 2000;

async function connect(getDatabase: GetDatabase): Promise<Database> {
  const { connection } = await getDatabase();
  if (!connection) {
    throw new Error('The log database is not open');
  }
  return connection;
}

/** A report on an entry that couldn't be stored. Reported in its turn it would come back, longer each time. */
const isReportOnCreate = ({ properties }: NewLoggingData) => !!properties?.includes('"fingerPrint":"create"');

/** Without a database the entry is lost. */
export const _create = async function create(
  getDatabase: GetDatabase,
  record: NewLoggingData,
): Promise<void> {
  const { connection } = await getDatabase();
  const row: NewLoggingData & { id: string } = { ...record, id: uuidGenerator.generate() };
  try {
    await connection?.runAsync(
      INSERT,
      COLUMNS.map((column) => row[column] ?? null),
    );
  } catch (error) {
    if (!isReportOnCreate(record)) {
      throw error;
    }
  }
};

export const _getFilteredAndSorted = async function getFilteredAndSorted(
  getDatabase: GetDatabase,
  filters: readonly FilterCondition[],
  sorting: readonly SortCondition[],
  propertiesLength?: number,
): Promise<LoggingData[]> {
  const database = await connect(getDatabase);
  const where = toWhere(filters);
  const found = await database.getAllAsync<Pick<LoggingData, 'id'>>(
    `SELECT id FROM logging_data${where.text}${toOrder(sorting)}`,
    where.values,
  );
  const rows: LoggingData[] = [];
  for (let start = 0; start < found.length; start += ROWS_AT_ONCE) {
    const ids = found.slice(start, start + ROWS_AT_ONCE).map(({ id }) => id);
    rows.push(...(await readRows(database, ids, propertiesLength)));
  }
  return rows;
};

/** In the order of the ids. An entry that was deleted meanwhile is left out. */
async function readRows(
  database: Database,
  ids: readonly string[],
  propertiesLength: number | undefined,
): Promise<LoggingData[]> {
  const isCut = propertiesLength !== undefined;
  const columns = COLUMNS.map((column) =>
    isCut && column === 'properties' ? 'substr(properties, 1, ?) AS properties' : column,
  );
  const rows = await database.getAllAsync<LoggingData>(
    `SELECT ${columns} FROM logging_data WHERE id IN (${ids.map(() => '?')})`,
    isCut ? [propertiesLength, ...ids] : [...ids],
  );
  const rowsById = new Map(rows.map((row) => [row.id, row]));
  return ids.flatMap((id) => rowsById.get(id) ?? []);
}

const _getById = async function getById(
  getDatabase: GetDatabase,
  id: string,
): Promise<LoggingData | undefined> {
  const database = await connect(getDatabase);
  return (
    (await database.getFirstAsync<LoggingData>('SELECT * FROM logging_data WHERE id = ?', id)) ?? undefined
  );
};

const _getCountFiltered = async function getCountFiltered(
  getDatabase: GetDatabase,
  filters: readonly FilterCondition[],
): Promise<number> {
  const database = await connect(getDatabase);
  const where = toWhere(filters);
  const row = await database.getFirstAsync<{ count: number }>(
    `SELECT count(*) AS count FROM logging_data${where.text}`,
    where.values,
  );
  return row?.count ?? 0;
};

export const _updateById = async function updateById(
  getDatabase: GetDatabase,
  id: string,
  changes: Changes,
): Promise<void> {
  const columns = COLUMNS.filter((column) => column !== 'id' && column in changes);
  if (columns.length > 0) {
    const values = columns.map((column) => changes[column as keyof Changes] ?? null);
    const database = await connect(getDatabase);
    await database.runAsync(
      `UPDATE logging_data SET ${columns.map((column) => `${column} = ?`)} WHERE id = ?`,
      [...values, id],
    );
  }
};

const _deleteById = async function deleteById(getDatabase: GetDatabase, id: string): Promise<void> {
  const database = await connect(getDatabase);
  await database.runAsync('DELETE FROM logging_data WHERE id = ?', id);
};

const _deleteAll = async function deleteAll(getDatabase: GetDatabase): Promise<void> {
  const database = await connect(getDatabase);
  await database.runAsync('DELETE FROM logging_data');
};

const { GetDatabase } = ServiceKeys;

export const dbCreateLoggingData = {
  create: withDependencies(atomicAction(_create), GetDatabase),
};

export const dbReadLoggingData = {
  getAll: withDependencies(
    atomicAction(async function getAll(getDatabase: GetDatabase): Promise<LoggingData[]> {
      return _getFilteredAndSorted(getDatabase, [], []);
    }, []),
    GetDatabase,
  ),
  getById: withDependencies(atomicAction(_getById), GetDatabase),
  getSorted: withDependencies(
    atomicAction(async function getSorted(getDatabase: GetDatabase, sorting: readonly SortCondition[]) {
      return _getFilteredAndSorted(getDatabase, [], sorting);
    }, []),
    GetDatabase,
  ),
  getFiltered: withDependencies(
    atomicAction(async function getFiltered(getDatabase: GetDatabase, filters: readonly FilterCondition[]) {
      return _getFilteredAndSorted(getDatabase, filters, []);
    }, []),
    GetDatabase,
  ),
  /** With a length, `properties` are cut to their beginning: some hold a whole reply. */
  getFilteredAndSorted: withDependencies(atomicAction(_getFilteredAndSorted, []), GetDatabase),
  getCount: withDependencies(
    atomicAction(async function getCount(getDatabase: GetDatabase): Promise<number> {
      return _getCountFiltered(getDatabase, []);
    }),
    GetDatabase,
  ),
  getCountFiltered: withDependencies(atomicAction(_getCountFiltered, 0), GetDatabase),
  isEmpty: withDependencies(
    atomicAction(async function isEmpty(getDatabase: GetDatabase): Promise<boolean> {
      return (await _getCountFiltered(getDatabase, [])) === 0;
    }, true),
    GetDatabase,
  ),
};

export const dbUpdateLoggingData = {
  updateById: withDependencies(atomicAction(_updateById), GetDatabase),
};

export const dbDeleteLoggingData = {
  deleteById: withDependencies(atomicAction(_deleteById), GetDatabase),
  /** Answers false when it failed. */
  deleteAll: withDependencies(atomicAction(_deleteAll, false), GetDatabase),
};
