import type { LanguageAndCountryHelper } from '../../../../core/config/languageAndCountryHelper';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { AviqorPriceFormatter } from '../../../../core/services/price/aviqorPriceFormatter';
import type { RoomAddOn, RoomCancellationPolicy, RoomMealPlan } from '../../hotelDetailRecords';
import { CancellationType } from '../roomVocabulary';

/**
 * The rules by which a traveller combines a board with a cancellation policy. Each combination that exists is one
 * rate. The lists are sorted, the cheapest night first: the first match is always the cheapest.
 */
type MealPlans = readonly RoomMealPlan[];
type Board = Pick<RoomMealPlan, 'id' | 'addOns'>;
type Policy = Pick<RoomCancellationPolicy, 'type' | 'upTo'>;
type PriceFormatter = Pick<AviqorPriceFormatter, 'formatPriceWithoutDecimals'>;
type LanguageHelper = Pick<LanguageAndCountryHelper, 'getLanguage'>;

export type FindCheaperOptionForMealPlan = (mealPlans: MealPlans, board: Board) => RoomMealPlan | undefined;
export type FindTargetMealPlanForCancellationPolicy = (
  mealPlans: MealPlans,
  board: Board,
  policy: Policy,
) => RoomMealPlan | undefined;
export type IsCancellationPolicyAvailableForMealPlan = (
  mealPlans: MealPlans,
  policy: Policy,
  board: Board,
) => boolean;
export type GetMealPlanWithFinalPrice = (
  mealPlans: MealPlans | undefined,
  mealPlan: RoomMealPlan,
) => RoomMealPlan;
export type GetCancellationPolicyWithFinalPrice = (
  mealPlans: MealPlans,
  selected: RoomMealPlan,
  policy: RoomCancellationPolicy,
) => RoomCancellationPolicy;

const isSameMealPlan = (a: Board, b: Board): boolean =>
  a.id === b.id && JSON.stringify(a.addOns) === JSON.stringify(b.addOns);

export const isSameCancellationPolicy = (a: Policy, b: Policy): boolean =>
  a.type === b.type && a.upTo === b.upTo;

const nightPrice = ({ priceInfo }: RoomMealPlan) => priceInfo.pricePerNightAndRoomDiscountedRaw;

export const findCheaperOptionForMealPlan: FindCheaperOptionForMealPlan = (mealPlans, board) =>
  mealPlans.find((other) => isSameMealPlan(other, board));

export const findCheaperOptionForCancellationPolicy = (mealPlans: MealPlans, policy: Policy) =>
  mealPlans.find(({ cancellationPolicy }) => isSameCancellationPolicy(cancellationPolicy, policy));

/** The rate that a pair of choices books. */
export const findTargetMealPlanForCancellationPolicy: FindTargetMealPlanForCancellationPolicy = (
  mealPlans,
  board,
  policy,
) =>
  mealPlans.find(
    (other) => isSameMealPlan(other, board) && isSameCancellationPolicy(other.cancellationPolicy, policy),
  );

export const isCancellationPolicyAvailableForMealPlan: IsCancellationPolicyAvailableForMealPlan = (
  mealPlans,
  policy,
  board,
) => findTargetMealPlanForCancellationPolicy(mealPlans, board, policy) !== undefined;

export function _getMealPlanWithFinalPrice(
  priceFormatter: PriceFormatter,
  languageHelper: LanguageHelper,
  mealPlans: MealPlans | undefined,
  mealPlan: RoomMealPlan,
): RoomMealPlan {
  const cheapest = mealPlans?.at(0);
  const priceDiff = cheapest
    ? priceFormatter.formatPriceWithoutDecimals(
        languageHelper.getLanguage(),
        mealPlan.priceInfo.currency,
        nightPrice(mealPlan) - nightPrice(cheapest),
      )
    : '';
  return {
    ...mealPlan,
    cancellationPolicy: { ...mealPlan.cancellationPolicy, priceDiffRaw: 0, priceDiff },
    showAddOns: true,
  };
}

/** What a board adds to the room's cheapest rate. */
export const getMealPlanWithFinalPrice: GetMealPlanWithFinalPrice = withDependencies(
  _getMealPlanWithFinalPrice,
  ServiceKeys.PriceFormatter,
  ServiceKeys.LanguageAndCountryHelper,
);

export function _getCancellationPolicyWithFinalPrice(
  priceFormatter: PriceFormatter,
  findTarget: FindTargetMealPlanForCancellationPolicy,
  findCheapest: FindCheaperOptionForMealPlan,
  languageHelper: LanguageHelper,
  mealPlans: MealPlans,
  selected: RoomMealPlan,
  policy: RoomCancellationPolicy,
): RoomCancellationPolicy {
  const target = findTarget(mealPlans, selected, policy);
  const cheapest = findCheapest(mealPlans, selected);
  if (!target || !cheapest) {
    return { ...policy, priceDiffRaw: -1, priceDiff: '' };
  }
  const priceDiffRaw = Math.floor(nightPrice(target) - nightPrice(cheapest));
  const priceDiff = priceFormatter.formatPriceWithoutDecimals(
    languageHelper.getLanguage(),
    selected.priceInfo.currency,
    priceDiffRaw,
  );
  return { ...policy, priceDiffRaw, priceDiff };
}

/** What a policy adds to the cheapest rate with the chosen board. */
export const getCancellationPolicyWithFinalPrice: GetCancellationPolicyWithFinalPrice = withDependencies(
  _getCancellationPolicyWithFinalPrice,
  ServiceKeys.PriceFormatter,
  ServiceKeys.FindTargetMealPlanForCancellationPolicy,
  ServiceKeys.FindCheaperOptionForMealPlan,
  ServiceKeys.LanguageAndCountryHelper,
);

/** The boards to choose from, each with its cheapest rate. */
export const getUniqueMealPlansWithPriceDifference: (mealPlans: MealPlans) => RoomMealPlan[] =
  withDependencies(
    (addFinalPrice: GetMealPlanWithFinalPrice, mealPlans: MealPlans) =>
      mealPlans
        .filter((mealPlan) => findCheaperOptionForMealPlan(mealPlans, mealPlan) === mealPlan)
        .map((mealPlan) => addFinalPrice(mealPlans, mealPlan)),
    ServiceKeys.GetMealPlanWithFinalPrice,
  );

const policyKey = ({ type, upTo }: Policy) =>
  type === CancellationType.Refundable ? `${type} ${upTo}` : type;

/** The policies to choose from: all that don't refund count as one, which comes first. */
export const getUniqueCancellationPoliciesWithPriceDifference: (
  mealPlans: MealPlans,
  selected: RoomMealPlan,
) => RoomCancellationPolicy[] = withDependencies(
  (addFinalPrice: GetCancellationPolicyWithFinalPrice, mealPlans: MealPlans, selected: RoomMealPlan) => {
    const policies = new Map<string, RoomCancellationPolicy>();
    for (const { cancellationPolicy } of mealPlans) {
      const key = policyKey(cancellationPolicy);
      if (!policies.has(key)) {
        policies.set(key, addFinalPrice(mealPlans, selected, cancellationPolicy));
      }
    }
    const isRefundable = ({ type }: Policy) => type === CancellationType.Refundable;
    return [...policies.values()].sort((a, b) => Number(isRefundable(a)) - Number(isRefundable(b)));
  },
  ServiceKeys.GetCancellationPolicyWithFinalPrice,
);

/** Extras that come with every board are named once, below all of them. */
export function getMealPlanWithAddOns(mealPlans: MealPlans): {
  mealPlan: RoomMealPlan[];
  addOnsIncludedInAllMealPlans: RoomAddOn[];
} {
  const common = new Map<string, RoomAddOn>();
  for (const addOn of mealPlans.flatMap(({ addOns }) => addOns)) {
    const isCommon = mealPlans.every(({ addOns }) => addOns.some(({ type }) => type === addOn.type));
    if (isCommon && !common.has(addOn.type)) {
      common.set(addOn.type, addOn);
    }
  }
  return {
    mealPlan: mealPlans.map((mealPlan) => ({
      ...mealPlan,
      showAddOns: !mealPlan.addOns.some(({ type }) => common.has(type)),
    })),
    addOnsIncludedInAllMealPlans: [...common.values()],
  };
}
