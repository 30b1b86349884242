/*
 * Shows the budget slider on a card, or nothing when the filters have no budget group. The slider
 * changes the group in place, and this screen then passes on a copy of the filters with a new
 * group of the same values.
 */
import { getLocalizedValueFor } from '../../../../localization/localize';
import { FlightFilterBudget } from '../../flightFilters';
import { FilterCard } from '../FilterCard';
import { FilterCards } from '../FilterCards';
import type { FilterScreenProps } from '../filterScreen';
import { BudgetFilterSlider } from './BudgetFilterSlider';

export function FlightBudgetFilterScreen({ flightFilters, onFlightFiltersChange }: FilterScreenProps) {
  const { budget } = flightFilters;
  if (!budget) {
    return null;
  }
  const updateValues = () => {
    // Read at the time of the call, not while rendering, since the slider sets the selected bounds
    // just before it calls this.
    const { minPrice, maxPrice, selectedMinPrice, selectedMaxPrice } = budget;
    onFlightFiltersChange(
      flightFilters.with({
        budget: new FlightFilterBudget(minPrice, maxPrice, selectedMinPrice, selectedMaxPrice),
      }),
    );
  };
  return (
    <FilterCards>
      <FilterCard
        title={getLocalizedValueFor('mobile_app.flight.results.filters.budget')}
        subtitle={getLocalizedValueFor('mobile_app.flight.results.filters.budget.price')}
      >
        <BudgetFilterSlider budget={budget} updateValues={updateValues} />
      </FilterCard>
    </FilterCards>
  );
}
