/*
 * Picks the control for one filter section and connects it to the common filter state. Values flow
 * down from appliedFilters, with defaults where nothing is chosen, and counts from
 * availableFilters. Changes flow up through onFiltersChange as an object with just the fields of
 * that section. The component holds no state, so a choice becomes visible when the parent passes
 * the new appliedFilters back.
 */
import type { AppliedFilters, AvailableFilters } from '../hotelFilters';
import { BudgetFilterSection } from './budget/BudgetFilterSection';
import { DpFiltersToDisplay, HotelDealsFiltersType } from './filterVocabulary';
import {
  FacilityTypeFilterSection,
  PropertyTypeFilterSection,
  RatingFilterSection,
  StarsFilterSection,
} from './sections/listSections';
import { MealPlanFilterSection } from './sections/MealPlanFilterSection';
import {
  DealsFilterSection,
  DirectFlightsFilterSection,
  FreeCancellationFilterSection,
} from './sections/switchSections';

export type FilterSectionProps = {
  section: DpFiltersToDisplay;
  /** What is chosen on the screen. */
  appliedFilters: AppliedFilters;
  /** Left out where choices aren't counted. */
  availableFilters?: AvailableFilters;
  /**
   * Used by the budget section alone.
   */
  currency?: string;
  /**
   * Decides both which deals are offered and which fields a change of deals writes.
   */
  dealsToDisplay: readonly HotelDealsFiltersType[];
  isLoading: boolean;
  /** Gets the fields that the section has changed. */
  onFiltersChange: (changes: AppliedFilters) => void;
};

/** One section of the filters of hotels or packages. */
export function FilterSection({
  section,
  appliedFilters,
  availableFilters,
  currency,
  dealsToDisplay,
  isLoading,
  onFiltersChange,
}: FilterSectionProps) {
  // Undefined without availableFilters; the sections then get undefined for their counts, and for
  // the price data in the case of the budget.
  const available = availableFilters?.commonFilters;
  switch (section) {
    // Each deal is a boolean field of its own in the filters, while the section works with a list.
    // The true fields are gathered into selectedDeals, and a change is spread out again over the
    // displayed deals. With A and B displayed and B chosen, the result is A false and B true: the
    // explicit false is what switches a deal off. A deal that isn't displayed gets no field.
    case DpFiltersToDisplay.Deals:
      return (
        <DealsFilterSection
          isLoading={isLoading}
          dealsToDisplay={dealsToDisplay}
          selectedDeals={Object.values(HotelDealsFiltersType).filter((deal) => appliedFilters[deal])}
          availablePromotions={available?.promotions}
          onChange={(chosen) =>
            onFiltersChange(Object.fromEntries(dealsToDisplay.map((deal) => [deal, chosen.includes(deal)])))
          }
        />
      );
    // A filter that was never set is undefined and is shown as switched off.
    case DpFiltersToDisplay.FreeCancellation:
      return (
        <FreeCancellationFilterSection
          isLoading={isLoading}
          freeCancellation={appliedFilters.freeCancellation ?? false}
          counter={available?.freeCancellation}
          onPress={(freeCancellation) => onFiltersChange({ freeCancellation })}
        />
      );
    // The selection has no default here, so the section itself has to cope with an undefined
    // budget, as well as with absent price data.
    case DpFiltersToDisplay.Budget:
      return (
        <BudgetFilterSection
          isLoading={isLoading}
          budgetDisplayValues={available?.price}
          budgetSelection={appliedFilters.budget}
          currency={currency}
          onChange={(budget) => onFiltersChange({ budget })}
        />
      );
    // Takes no counter, unlike free cancellation.
    case DpFiltersToDisplay.DirectFlight:
      return (
        <DirectFlightsFilterSection
          isLoading={isLoading}
          directFlights={appliedFilters.direct ?? false}
          onPress={(direct) => onFiltersChange({ direct })}
        />
      );
    // From here on the sections choose from lists. An unset filter becomes an empty list, and
    // onChange hands over the whole new list, not the single item that was tapped.
    case DpFiltersToDisplay.Stars:
      return (
        <StarsFilterSection
          isLoading={isLoading}
          selected={appliedFilters.hotelStars ?? []}
          counters={available?.stars}
          onChange={(hotelStars) => onFiltersChange({ hotelStars })}
        />
      );
    case DpFiltersToDisplay.Rating:
      return (
        <RatingFilterSection
          isLoading={isLoading}
          selected={appliedFilters.rating ?? []}
          counters={available?.rating}
          onChange={(rating) => onFiltersChange({ rating })}
        />
      );
    // The names differ on the two sides: the choice is kept in mealPlans, the counts come from
    // meals.
    case DpFiltersToDisplay.MealPlan:
      return (
        <MealPlanFilterSection
          isLoading={isLoading}
          selected={appliedFilters.mealPlans ?? []}
          counters={available?.meals}
          onChange={(mealPlans) => onFiltersChange({ mealPlans })}
        />
      );
    // Choices are kept under accommodationType and counted under propertyType; mixing these up
    // would lose the choice or its counts.
    case DpFiltersToDisplay.Property:
      return (
        <PropertyTypeFilterSection
          isLoading={isLoading}
          selected={appliedFilters.accommodationType ?? []}
          counters={available?.propertyType}
          onChange={(accommodationType) => onFiltersChange({ accommodationType })}
        />
      );
    // The same holds here for accommodationFacilities and facilities.
    case DpFiltersToDisplay.Facility:
      return (
        <FacilityTypeFilterSection
          isLoading={isLoading}
          selected={appliedFilters.accommodationFacilities ?? []}
          counters={available?.facilities}
          onChange={(accommodationFacilities) => onFiltersChange({ accommodationFacilities })}
        />
      );
    // A section without a case above draws nothing, so a new value in DpFiltersToDisplay stays
    // invisible until it gets one.
    default:
      return null;
  }
}
