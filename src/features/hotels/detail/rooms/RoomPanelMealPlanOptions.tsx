import { useMemo } from 'react';
import type { RoomCancellationPolicy, RoomMealPlan } from '../../hotelDetailRecords';
import {
  getMealPlanWithAddOns,
  getUniqueCancellationPoliciesWithPriceDifference,
  getUniqueMealPlansWithPriceDifference,
} from '../rules/mealPlanRules';
import { CancellationPolicyView } from './CancellationPolicyView';
import { MealPlanView } from './MealPlanView';
import { RoomAddOnsView } from './RoomAddOnsView';

export type RoomPanelMealPlanOptionsProps = {
  /** The rates of the room, the cheapest first. */
  mealPlan: readonly RoomMealPlan[];
  selectedMealPlan: RoomMealPlan;
  selectedCancellationPolicy: RoomCancellationPolicy;
  onMealPlanChange: (mealPlan: RoomMealPlan) => void;
  onCancellationPolicyChange: (policy: RoomCancellationPolicy) => void;
  onCancellationPolicyInfoPress: () => void;
};

/** The choice of a board and of a cancellation policy, and what comes with every one of them. */
export function RoomPanelMealPlanOptions({
  mealPlan,
  selectedMealPlan,
  selectedCancellationPolicy,
  onMealPlanChange,
  onCancellationPolicyChange,
  onCancellationPolicyInfoPress,
}: RoomPanelMealPlanOptionsProps) {
  const boards = useMemo(
    () => getMealPlanWithAddOns(getUniqueMealPlansWithPriceDifference(mealPlan)),
    [mealPlan],
  );
  const policies = useMemo(
    () => getUniqueCancellationPoliciesWithPriceDifference(mealPlan, selectedMealPlan),
    [mealPlan, selectedMealPlan],
  );
  return (
    <>
      <MealPlanView
        mealPlan={boards.mealPlan}
        selectedMealPlan={selectedMealPlan}
        onMealPlanChange={onMealPlanChange}
      />
      <CancellationPolicyView
        cancellationPolicies={policies}
        selectedCancellationPolicy={selectedCancellationPolicy}
        onCancellationPolicyChange={onCancellationPolicyChange}
        onInfoPress={onCancellationPolicyInfoPress}
      />
      <RoomAddOnsView addOns={boards.addOnsIncludedInAllMealPlans} />
    </>
  );
}
