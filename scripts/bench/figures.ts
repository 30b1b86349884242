export const median = (values: readonly number[]): number =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

export const milliseconds = (value: number): string => `${Math.round(value)} ms`;
/** Shorter tasks aren't told. */
export const task = (value: number): string => (value ? milliseconds(value) : 'below 50 ms');
export const megabytes = (value: number): string => `${(value / 1_000_000).toFixed(2)} MB`;

/** Lines of words and figures in columns, under a heading. */
export function print(heading: string, lines: readonly (readonly string[])[]): void {
  const widths = lines.reduce<number[]>(
    (longest, line) => line.map((cell, column) => Math.max(cell.length, longest[column] ?? 0)),
    [],
  );
  const align = (cell: string, column: number) =>
    column === 0 ? cell.padEnd(widths[0]) : cell.padStart(widths[column]);
  console.log(`\n${heading}\n${lines.map((line) => `  ${line.map(align).join('   ')}`).join('\n')}`);
}
