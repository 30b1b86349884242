/*
 * Decides which filters get a tab and which of them hold a choice, and maps each filter type to
 * the key of its title. Both lists follow the one order of groups below.
 */
import type { TranslationKey } from '../../../localization/translationKey';
import type { FlightFilters } from '../flightFilters';
import { FilterType } from '../flightFilterVocabulary';

/**
 * The Record type makes a filter type without a title a compile error.
 */
export const filterTitleKeys: Readonly<Record<FilterType, TranslationKey>> = {
  sort: 'app.flight.results.filters.sort',
  stops: 'app.flight.results.filters.stops',
  times: 'app.flight.results.filters.times',
  budget: 'mobile_app.flight.results.filters.budget',
  baggage: 'mobile_app.flight.results.filters.baggage',
  airlines: 'app.flight.results.filters.airlines',
  airports: 'app.flight.results.filters.airports',
};

/** In the order of their chips. */
const groups = [
  FilterType.stops,
  FilterType.times,
  FilterType.budget,
  FilterType.baggage,
  FilterType.airlines,
  FilterType.airports,
] as const;

/** The back end decides anew with every reply what can be filtered by. */
export function getOfferedTabs(filters: FlightFilters): FilterType[] {
  // Sort stands first and is offered even when no group is. Filters with just budget and stops
  // give sort, stops, budget.
  return [FilterType.sort, ...groups.filter((type) => filters[type])];
}

/**
 * Sort is not among the groups, so a changed order does not count as edited. An absent group is
 * skipped.
 */
export function getEditedGroups(filters: FlightFilters): FilterType[] {
  return groups.filter((type) => filters[type]?.isEdited());
}
