import '../../../../localization/registration';
import '../../../../core/config/registration';
import '../../../../core/services/registration';
import '../registration';
import { aMealPlan, aRoom } from '../hotelDetailBuilders';
import { CancellationType, RoomMealPlanTypes } from '../roomVocabulary';
import { getCancellationPoliciesByDate } from './cancellationFees';
import {
  findCheaperOptionForMealPlan,
  getUniqueMealPlansWithPriceDifference as getBoards,
  getMealPlanWithAddOns,
  getUniqueCancellationPoliciesWithPriceDifference as getPolicies,
} from './mealPlanRules';
import { getCheapestRoomPrice } from './roomPrices';

const refundable = { type: CancellationType.Refundable, upTo: 1_900_000_000 };
const spa = { type: 'SPA_INCLUDED', label: 'Spa' };
const transfer = { type: 'TRANSFER_INCLUDED', label: 'Transfer' };

const roomOnly = aMealPlan({ price: 80 });
const roomOnlyFree = aMealPlan({ price: 95, cancellationPolicy: refundable });
const roomOnlyFreeLonger = aMealPlan({
  price: 99,
  cancellationPolicy: { ...refundable, upTo: refundable.upTo + 86_400 },
});
const breakfast = aMealPlan({ price: 100, id: RoomMealPlanTypes.AccomodationAndBreakfast });
const mealPlans = [roomOnly, roomOnlyFree, roomOnlyFreeLonger, breakfast];

test('each board and each policy tells what it adds', () => {
  expect(getBoards(mealPlans).map((board) => [board.rateId, board.cancellationPolicy.priceDiff])).toEqual([
    [roomOnly.rateId, '€0'],
    [breakfast.rateId, '€20'],
  ]);
  const describe = (selected: typeof roomOnly) =>
    getPolicies(mealPlans, selected).map(({ type, priceDiffRaw, priceDiff }) => [
      type,
      priceDiffRaw,
      priceDiff,
    ]);
  expect(describe(roomOnlyFree)).toEqual([
    ['NonRefundable', 0, '€0'],
    ['Refundable', 15, '€15'],
    ['Refundable', 19, '€19'],
  ]);
  expect(describe(breakfast)).toEqual([
    ['NonRefundable', 0, '€0'],
    ['Refundable', -1, ''],
    ['Refundable', -1, ''],
  ]);
});

test('rates that don’t refund are one choice, whatever their first fee', () => {
  const policies = [1, 2].map((upTo) =>
    aMealPlan({ price: upTo, cancellationPolicy: { type: CancellationType.NonRefundable, upTo } }),
  );
  expect(getPolicies(policies, policies[0])).toHaveLength(1);
});

test('extras of every board are named once; different extras make different boards', () => {
  const both = aMealPlan({ addOns: [spa, transfer] });
  const one = aMealPlan({ id: RoomMealPlanTypes.HalfBoard, addOns: [spa] });
  const { mealPlan, addOnsIncludedInAllMealPlans } = getMealPlanWithAddOns([both, one]);
  expect(addOnsIncludedInAllMealPlans).toEqual([spa]);
  expect(mealPlan.map(({ showAddOns }) => showAddOns)).toEqual([false, false]);
  expect(getMealPlanWithAddOns([both, aMealPlan()]).mealPlan[0].showAddOns).toBe(true);
  expect(
    findCheaperOptionForMealPlan([both], aMealPlan({ addOns: [{ ...spa, label: 'Sauna' }] })),
  ).toBeUndefined();
});

test('fees of all boards stand under their days, the earliest first', () => {
  const fee = (from: number) => ({ from, amountRaw: 50, amount: '€50' });
  const days = getCancellationPoliciesByDate([
    aMealPlan({ cancellationFees: [fee(20), fee(10)] }),
    aMealPlan({ id: RoomMealPlanTypes.HalfBoard, addOns: [spa, transfer], cancellationFees: [fee(10)] }),
  ]);
  expect([...days].map(([from, fees]) => [from, fees.map(({ mealPlan }) => mealPlan)])).toEqual([
    [10, ['Room only', 'Breakfast included (Spa, Transfer)']],
    [20, ['Room only']],
  ]);
});

test('without a priced room the price of the list stands', () => {
  expect(getCheapestRoomPrice('€99', undefined)).toBe('€99');
  expect(getCheapestRoomPrice('€99', { rooms: [] })).toBe('€99');
  expect(getCheapestRoomPrice('€99', { rooms: [aRoom({ mealPlan: [breakfast] })] })).toBe('€100');
});
