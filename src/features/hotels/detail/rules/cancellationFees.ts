import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { RoomCancellationFee, RoomMealPlan } from '../../hotelDetailRecords';
import type { CancellationType } from '../roomVocabulary';

export type CancellationDateEntry = Pick<RoomCancellationFee, 'amountRaw' | 'amount'> & {
  type: CancellationType;
  /** The board, with its extras. */
  mealPlan: string;
};

/** By the day in unix seconds from which a fee applies, the earliest first. */
export type CancellationPoliciesByDate = Map<number, CancellationDateEntry[]>;

export type GetDisplayForMealPlan = (mealPlan: Pick<RoomMealPlan, 'label' | 'addOns'>) => string;
export type GetCancellationPoliciesByDate = (
  mealPlans: readonly RoomMealPlan[],
) => CancellationPoliciesByDate;

export const getDisplayForMealPlan: GetDisplayForMealPlan = ({ label, addOns }) =>
  addOns.length > 0 ? `${label} (${addOns.map((addOn) => addOn.label).join(', ')})` : label;

export function _getCancellationPoliciesByDate(
  getDisplay: GetDisplayForMealPlan,
  mealPlans: readonly RoomMealPlan[],
): CancellationPoliciesByDate {
  const byDate: CancellationPoliciesByDate = new Map();
  for (const mealPlan of mealPlans) {
    for (const { from, amountRaw, amount } of mealPlan.cancellationFees) {
      const entry = {
        type: mealPlan.cancellationPolicy.type,
        mealPlan: getDisplay(mealPlan),
        amountRaw,
        amount,
      };
      byDate.set(from, [...(byDate.get(from) ?? []), entry]);
    }
  }
  return new Map([...byDate].sort(([a], [b]) => a - b));
}

export const getCancellationPoliciesByDate: GetCancellationPoliciesByDate = withDependencies(
  _getCancellationPoliciesByDate,
  ServiceKeys.GetDisplayForMealPlan,
);
