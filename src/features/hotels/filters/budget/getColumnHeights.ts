/** So few hotels draw the lowest column, as none at all does. */
const FEW = 10;

/** Every column shows, also that of a price that no hotel has. */
export function getColumnHeights(counts: readonly number[], height: number, minimumHeight: number): number[] {
  const largest = Math.max(...counts);
  return counts.map((count) => Math.max(getLogarithmicHeight(count, largest, height), minimumHeight));
}

function getLogarithmicHeight(count: number, largest: number, height: number): number {
  return count <= FEW ? 0 : Math.round((Math.log10(count / FEW) / Math.log10(largest / FEW)) * height);
}
