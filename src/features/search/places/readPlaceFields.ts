import { isRecord } from '../../../core/isRecord';

/** The named fields of a place in a reply. Codes may come as numbers; what is missing is an empty text. */
export function readPlaceFields<K extends string>(place: unknown, names: readonly K[]): Record<K, string> {
  const readField = (name: K): string => {
    const value = isRecord(place) ? place[name] : undefined;
    return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
  };
  return Object.fromEntries(names.map((name) => [name, readField(name)])) as Record<K, string>;
}
