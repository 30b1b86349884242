import { atomicAction } from '../../../../core/di/atomicAction';
import type { HotelProduct } from '../../hotelProduct';

export type ShownProductsCounts = {
  totalNumberOfShownProducts: number;
  totalNumberOfShownAppOnlyPrice: number;
  totalNumberOfShownFlashDeals: number;
  totalNumberOfShownSelvane: number;
  totalNumberOfShownVelamaskHotel: number;
};

export type HotelAvailability = 'available' | 'not_available';

/** How many hotels of a list have which promotion. */
export const analyticsHotelCounter = atomicAction(function analyticsHotelCounter(
  products: readonly HotelProduct[],
): ShownProductsCounts {
  const count = (isCounted: (product: HotelProduct) => boolean) => products.filter(isCounted).length;
  return {
    totalNumberOfShownProducts: products.length,
    totalNumberOfShownAppOnlyPrice: count(({ rate }) => rate.flags.mobile),
    totalNumberOfShownFlashDeals: count(({ promotions }) => promotions.flashSale),
    totalNumberOfShownSelvane: count(({ rate }) => rate.flags.selVane),
    totalNumberOfShownVelamaskHotel: count(({ rate }) => rate.flags.velaMaskHotel),
  };
});

/** Whether the hotel that was searched by name can be booked. Nothing when the list doesn't have it. */
export const analyticsHotelSearchOptions = atomicAction(function analyticsHotelSearchOptions(
  searchedHotelId: string | undefined,
  products: readonly HotelProduct[],
): HotelAvailability | undefined {
  const searched = products.find(({ accommodation }) => String(accommodation.hotelId) === searchedHotelId);
  if (!searched) {
    return undefined;
  }
  return searched.dates.soldOut === false ? 'available' : 'not_available';
});
