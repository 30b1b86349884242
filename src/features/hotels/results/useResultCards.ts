import { useMemo } from 'react';
import type { HotelCardModel } from '../cards/hotelCard';

type AdaptCards<Product> = (products: readonly Product[], searchedHotelId?: string) => HotelCardModel[];

/** A card is made once: a further page leaves those before it as they are. */
export function useResultCards<Product extends object>(
  products: readonly Product[] | null | undefined,
  searchedHotelId: string | undefined,
  adaptCards: AdaptCards<Product>,
): HotelCardModel[] {
  const known = useMemo(
    () => ({ searchedHotelId, adaptCards, cards: new WeakMap<Product, HotelCardModel>() }),
    [searchedHotelId, adaptCards],
  );
  return useMemo(() => {
    const { cards } = known;
    const added = (products ?? []).filter((product) => !cards.has(product));
    known.adaptCards(added, known.searchedHotelId).forEach((card, index) => {
      cards.set(added[index], card);
    });
    return (products ?? []).flatMap((product) => cards.get(product) ?? []);
  }, [products, known]);
}
