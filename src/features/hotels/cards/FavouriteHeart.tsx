export type FavouriteHeartProps = {
  /** The hotel's id. */
  productId: number;
  isFavourite: boolean;
  onFavouritePress?: (productId: number) => void;
};

/** The heart over a card's photos. There is none until travellers can keep hotels. */
export function FavouriteHeart(_props: FavouriteHeartProps) {
  return null;
}
