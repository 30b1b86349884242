/** The mapped elements that pass the test, in one step. */
export function filterAndMap<T, R>(
  list: readonly T[] | undefined,
  test: (element: T) => boolean,
  map: (element: T) => R,
): R[] {
  return (list ?? []).filter(test).map(map);
}

/** Cuts a list into pieces of `size` elements; the last one holds the rest. */
export function chunks<T>(list: readonly T[], size = 5): T[][] {
  const step = Math.max(1, Math.floor(size));
  return Array.from({ length: Math.ceil(list.length / step) }, (_, piece) =>
    list.slice(piece * step, (piece + 1) * step),
  );
}
