import { useMemo } from 'react';
import { unixDateGenerator } from '../../../core/services/dates/dateServices';
import { useIntoViewEffect } from '../../../navigation/useIntoViewEffect';
import type { HotelCardModel } from '../../hotels/cards/hotelCard';
import { updateFlashSales } from './flashSalesSearch';

/** Who comes back to the list, or to the app, finds no offer that has ended meanwhile. Sort and filters stay. */
export function useSearchAfterEnd(cards: readonly HotelCardModel[]): void {
  const firstEnd = useMemo(() => {
    const ends = cards.flatMap(({ promotions }) => promotions.map(({ expirationTime }) => expirationTime));
    // What had ended when it was found would be found again.
    return Math.min(...ends.filter((end) => end > unixDateGenerator.now()));
  }, [cards]);

  useIntoViewEffect(() => {
    if (unixDateGenerator.now() >= firstEnd) {
      void updateFlashSales({});
    }
  });
}
