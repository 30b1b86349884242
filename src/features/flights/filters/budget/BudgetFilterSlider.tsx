/*
 * Links the price slider to the budget group: a finished slide is written onto the group itself,
 * and then the parent is told to read it from there.
 */
import type { FlightFilterBudget } from '../../flightFilters';
import type { PriceAmount } from '../../flightFilterVocabulary';
import { PriceRangeSlider } from './PriceRangeSlider';

type Props = {
  budget: FlightFilterBudget;
  /** Called when the chosen bounds of the budget have changed. */
  updateValues: () => void;
};

/** The whole range of prices is no choice. */
export function BudgetFilterSlider({ budget, updateValues }: Props) {
  const { minPrice, maxPrice, selectedMinPrice, selectedMaxPrice } = budget;
  const select = (min: PriceAmount, max: PriceAmount) => {
    const isChoice =
      min.amountAsNumber !== minPrice.amountAsNumber || max.amountAsNumber !== maxPrice.amountAsNumber;
    // Both bounds are set or both cleared. With prices from 12350 to 52312, choosing 12350 and
    // 38000 stores both, while 12350 and 52312 clears both.
    budget.selectedMinPrice = isChoice ? min : undefined;
    budget.selectedMaxPrice = isChoice ? max : undefined;
    updateValues();
  };
  return (
    <PriceRangeSlider
      min={minPrice}
      max={maxPrice}
      initialMin={selectedMinPrice}
      initialMax={selectedMaxPrice}
      onSlidingComplete={select}
    />
  );
}
