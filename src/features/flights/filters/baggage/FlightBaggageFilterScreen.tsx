/*
 * Lists the baggage choices as one section of boxed checkmarks. A press flips the pressed item in
 * place, wraps the same array in a new group and hands a copy of the filters to the parent.
 * Without a baggage group nothing is drawn.
 */
import { getLocalizedValueFor } from '../../../../localization/localize';
import {
  CommonCheckMarkItemSectionList,
  CommonCheckmarkItemsSection,
} from '../../../../ui/components/lists/CommonCheckMarkItemSectionList';
import { CommonCheckmarkType } from '../../../../ui/components/lists/commonCheckmarkItem';
import { FlightFilterBaggage } from '../../flightFilters';
import { FilterCards } from '../FilterCards';
import type { FilterScreenProps } from '../filterScreen';
import { toCheckmarkItems } from '../toCheckmarkItems';

export function FlightBaggageFilterScreen({ flightFilters, onFlightFiltersChange }: FilterScreenProps) {
  const { baggage } = flightFilters;
  if (!baggage) {
    return null;
  }
  const title = getLocalizedValueFor('mobile_app.flight.results.filters.baggage');
  return (
    <FilterCards>
      <CommonCheckMarkItemSectionList
        type={CommonCheckmarkType.boxedCheckmark}
        commonCheckmarkSections={[
          new CommonCheckmarkItemsSection(title, undefined, toCheckmarkItems(baggage.available)),
        ]}
        onPress={(_section, _index, { item }) => {
          // The flip has to come first: the new group is built from the array that holds this
          // item, so it carries the change along.
          item.selected = !item.selected;
          onFlightFiltersChange(flightFilters.with({ baggage: new FlightFilterBaggage(baggage.available) }));
        }}
      />
    </FilterCards>
  );
}
