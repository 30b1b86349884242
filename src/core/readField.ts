import { isRecord } from './isRecord';

/** For data from outside: a field of what may be no record. */
export const readField = (record: unknown, name: string): unknown =>
  isRecord(record) ? record[name] : undefined;

/** What is no list counts as an empty one. */
export function readList(record: unknown, name: string): unknown[] {
  const value = readField(record, name);
  return Array.isArray(value) ? value : [];
}
