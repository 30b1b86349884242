import { StringsNotTranslated } from './stringsNotTranslated';

const mergeOrder = [
  'legacy',
  'general',
  'search',
  'bookings',
  'account',
  'calendar',
  'originDestination',
  'flightFunnel',
  'home',
  'checkout',
  'games',
  'consent',
] as const;

type LegacyTables = Record<(typeof mergeOrder)[number], Record<string, string>>;
type KeysOfEach<Table> = Table extends unknown ? keyof Table : never;
type MergedKeys<Tables extends LegacyTables> =
  | KeysOfEach<Tables[keyof LegacyTables]>
  | keyof typeof StringsNotTranslated;

/** Some keys stand in two tables: the later table's text is the one kept. */
export function mergeLegacy<Tables extends LegacyTables>(
  tables: Tables,
): Readonly<Record<MergedKeys<Tables>, string>> {
  return Object.assign({}, ...mergeOrder.map((name) => tables[name]), StringsNotTranslated);
}
