import { useMemo, useState } from 'react';
import type { RoomCancellationPolicy, RoomMealPlan } from '../../hotelDetailRecords';
import {
  findCheaperOptionForMealPlan,
  findTargetMealPlanForCancellationPolicy,
} from '../rules/mealPlanRules';

type Choice = { mealPlan: RoomMealPlan; policy: RoomCancellationPolicy };

const chooseCheapest = ([cheapest]: readonly RoomMealPlan[]): Choice => ({
  mealPlan: cheapest,
  policy: cheapest.cancellationPolicy,
});

/**
 * A board and a cancellation policy, which together name one rate of the room. At first it is the cheapest one, and
 * again when the room's rates change so that the choice names none of them.
 */
export function useRoomChoice(mealPlans: readonly RoomMealPlan[]) {
  const [choice, setChoice] = useState(() => chooseCheapest(mealPlans));
  const chosenRate = useMemo(
    () => findTargetMealPlanForCancellationPolicy(mealPlans, choice.mealPlan, choice.policy),
    [mealPlans, choice],
  );
  const { mealPlan, policy } = chosenRate ? choice : chooseCheapest(mealPlans);
  return {
    selectedMealPlan: mealPlan,
    selectedCancellationPolicy: policy,
    selection: chosenRate ?? mealPlans[0],
    onMealPlanChange: (next: RoomMealPlan) => {
      const isPolicyKept = findTargetMealPlanForCancellationPolicy(mealPlans, next, policy);
      const cheapest = findCheaperOptionForMealPlan(mealPlans, next) ?? next;
      setChoice({ mealPlan: next, policy: isPolicyKept ? policy : cheapest.cancellationPolicy });
    },
    onCancellationPolicyChange: (next: RoomCancellationPolicy) => setChoice({ mealPlan, policy: next }),
  };
}
