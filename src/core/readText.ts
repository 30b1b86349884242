/** For data from outside: what is no text counts as nothing. */
export const readText = (value: unknown): string | undefined =>
  typeof value === 'string' ? value : undefined;
