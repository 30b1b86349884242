import type { AccessoryItem } from '../../../ui/components/lists/GenericTypeWithAccessoryItemList';
import type { FilterCounters } from '../hotelFilters';

/** Without counters, as in searches that don't count, everything can be chosen. */
export const getResultsCounter = (counters: FilterCounters | undefined, code: string | number) =>
  counters && (counters[code] ?? 0);

export const isDisabled = (counter: number | undefined): boolean => counter !== undefined && !(counter > 0);

/** The rows of a section, with the number of hotels that each would leave. */
export const toChoices = <Code extends string | number>(
  codes: readonly Code[],
  counters: FilterCounters | undefined,
): AccessoryItem<Code>[] =>
  codes.map((item) => {
    const counter = getResultsCounter(counters, item);
    return { item, counter, disabled: isDisabled(counter) };
  });
