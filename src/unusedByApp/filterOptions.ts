/** The choices of a filter by their keys. */
export type FilterEntries = Readonly<Record<string, { label: string; count: number }>>;
/** In the order in which they are shown: a record would put keys that are numbers first. */
type OrderedFilterEntries = readonly (readonly [key: string, entry: FilterEntries[string]])[];

type FilterOption = { value: string; label: string; addLabel: string };

export function sortAlphabetically(entries: FilterEntries): OrderedFilterEntries {
  return Object.entries(entries).sort(([, { label: a }], [, { label: b }]) => {
    if (a === b) {
      return 0;
    }
    return a < b ? -1 : 1;
  });
}

/** "CHAIN_GRAND_PALACE" reads "Grand Palace". */
export function normaliseUppercaseUnderscoreLabel(label?: string | null): string {
  return (label ?? '')
    .replaceAll('CHAIN_', '')
    .replaceAll('_', ' ')
    .toLowerCase()
    .replace(/(^|\s)[a-z0-9]/g, (start) => start.toUpperCase());
}

export const normaliseUppercaseUnderscoreLabels = (entries: OrderedFilterEntries): OrderedFilterEntries =>
  entries.map(([key, { count, label }]) => [key, { count, label: normaliseUppercaseUnderscoreLabel(label) }]);

export const convertToOptions = (entries?: OrderedFilterEntries): FilterOption[] | undefined =>
  entries?.map(([value, { label, count }]) => ({ value, label, addLabel: String(count) }));
