import { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { getFavouriteCityId } from '../../../favourites/favouriteCity';
import { useIsFavouriteHotel } from '../../../favourites/favouriteQueries';
import { useHotelFavouritePress } from '../../../favourites/useHotelFavouritePress';
import type { HotelDetailAnimatedHeaderProps } from './HotelDetailAnimatedHeader';

type Favourite = Pick<HotelDetailAnimatedHeaderProps, 'showFavourite' | 'isFavourite' | 'onFavouritePress'>;

/** The heart of the hotel, which is kept under the city of the search that led to it. */
export function useHotelFavourite(hotelId: number): Favourite {
  const hotel = hotelDetailStore((state) => state.hotelProduct);
  const searchPreferences = hotelDetailStore((state) => state.searchPreferences);
  const appSearchId = hotelDetailStore((state) => state.trackingIds.appSearchId);
  const cityId = getFavouriteCityId(searchPreferences);
  return {
    showFavourite: cityId !== 0,
    isFavourite: useIsFavouriteHotel(hotelId, cityId),
    onFavouritePress: useHotelFavouritePress({ hotels: hotel && [hotel], searchPreferences, appSearchId }),
  };
}
