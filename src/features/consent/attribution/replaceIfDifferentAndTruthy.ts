/** A missing or empty value never clears the one that is kept. */
export const replaceIfDifferentAndTruthy = (current?: string, candidate?: string): string | undefined =>
  candidate || current;
