import { addDays, ratePrice, type Stay, today } from '../pages/stay';
import type { Hotel } from '../world/hotels';
import type { MealPlan } from '../world/hotelVocabulary';

/** One way to book a hotel for a stay. */
export interface Rate {
  readonly mealPlan: MealPlan;
  /** None when the money is lost at once. */
  readonly lastDayToCancel?: string;
  /** Euros for everybody, the whole stay and whatever belongs to it. */
  readonly price: number;
  /** What it would be without the discount. */
  readonly undiscounted: number;
}

const DAYS_TO_CANCEL = 3;

export const lastDayToCancel = ({ from }: Stay) => addDays(from, -DAYS_TO_CANCEL);

/** Everything that a hotel offers for a stay, each meal plan with and without a way back, the cheapest first. */
export function ratesOf(stay: Stay, hotel: Hotel): Rate[] {
  const lastDay = lastDayToCancel(stay);
  const isEarlyEnough = lastDay >= today();
  return hotel.mealPlans
    .flatMap((mealPlan) => {
      const rate = (canBeCancelled: boolean): Rate => ({
        mealPlan,
        lastDayToCancel: canBeCancelled ? lastDay : undefined,
        price: ratePrice(stay, hotel, { mealPlan, canBeCancelled }),
        undiscounted: ratePrice(stay, hotel, { mealPlan, canBeCancelled, isUndiscounted: true }),
      });
      if (!isEarlyEnough) {
        return [rate(false)];
      }
      return hotel.isFlexible ? [rate(true)] : [rate(false), rate(true)];
    })
    .sort((one, other) => one.price - other.price);
}

/** What the city takes from each adult for each night, to be paid at the hotel. */
const cityTaxes: Readonly<Record<string, readonly number[]>> = {
  AT: [1.5, 1.5, 1.8, 2.2, 2.8],
  DE: [1, 1.5, 2, 2.5, 3.5],
  ES: [0.6, 0.6, 1.1, 1.7, 3.5],
  FR: [0.8, 1, 1.6, 2.5, 3.3],
  GR: [0.5, 0.5, 1.5, 3, 4],
  HR: [1, 1, 1.3, 1.6, 2],
  IT: [2, 3, 4, 5, 7],
  NL: [3, 3.5, 4, 5, 6],
  PT: [2, 2, 2, 2, 2],
};
const TAXED_NIGHTS = 7;

const nightlyTaxOf = ({ city, stars }: Hotel) => cityTaxes[city.country]?.[stars - 1] ?? 0;

export const hasCityTax = (hotel: Hotel) => nightlyTaxOf(hotel) > 0;

/** Euros for everybody, beside the price. */
export function cityTaxOf({ adults, nights }: Stay, hotel: Hotel): number {
  const nightly = nightlyTaxOf(hotel);
  return Math.round(nightly * adults * Math.min(nights, TAXED_NIGHTS) * 100) / 100;
}

/** As on the app's cards: British prices of hotels alone hold the tax. */
export const isCityTaxIncluded = ({ mode }: Pick<Stay, 'mode'>, currency: string) =>
  mode === 'HO' && currency === 'GBP';
