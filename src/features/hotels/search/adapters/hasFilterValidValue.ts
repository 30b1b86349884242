import type { AppliedFilters } from '../../hotelFilters';

/** Whether a filter chooses anything: a switch that is on, or a list with something in it. */
export const hasFilterValidValue = (value: unknown): boolean =>
  value === true || (Array.isArray(value) && value.length > 0);

export const areThereHotelSelectedFilters = (filters: AppliedFilters): boolean =>
  Object.values(filters).some(hasFilterValidValue);
