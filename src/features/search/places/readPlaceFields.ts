import { readField } from '../../../core/readField';

/** The named fields of a place in a reply. Codes may come as numbers; what is missing is an empty text. */
export function readPlaceFields<K extends string>(place: unknown, names: readonly K[]): Record<K, string> {
  const readCode = (name: K): string => {
    const value = readField(place, name);
    return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
  };
  return Object.fromEntries(names.map((name) => [name, readCode(name)])) as Record<K, string>;
}
