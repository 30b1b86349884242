import type { HotelDetailAnimatedHeaderProps } from './HotelDetailAnimatedHeader';

type Favourite = Pick<HotelDetailAnimatedHeaderProps, 'showFavourite' | 'isFavourite' | 'onFavouritePress'>;

/** Whether the traveller keeps the hotel. There is no heart until hotels can be kept. */
export function useHotelFavourite(_hotelId: number): Favourite {
  return { showFavourite: false, isFavourite: false, onFavouritePress: () => undefined };
}
