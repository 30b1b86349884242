export const getNormalizedCategories = (categories: readonly string[]): string[] =>
  [...categories].sort((one, other) => one.localeCompare(other));
