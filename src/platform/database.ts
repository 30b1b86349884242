import type { SQLiteBindValue, SQLiteDatabase } from 'expo-sqlite';

export type DatabaseValue = SQLiteBindValue;

/** Only what also works in browsers. Values are always bound, never written into the text. */
export type Database = Pick<SQLiteDatabase, 'execAsync' | 'runAsync' | 'getAllAsync' | 'getFirstAsync'>;

/** Opens a database of the app, or makes it. In browsers one tab at a time can have it. */
export async function openDatabase(name: string): Promise<Database> {
  const { openDatabaseAsync } = await import('expo-sqlite');
  return openDatabaseAsync(name);
}
