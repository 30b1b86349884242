import { use } from 'react';
import { getFavouriteCityId } from '../../favourites/favouriteCity';
import { useIsFavouriteHotel } from '../../favourites/favouriteQueries';
import {
  FavouritesButtonContainer,
  type FavouritesButtonContainerProps,
} from '../../favourites/heart/FavouritesButtonContainer';
import { PreferencesContext } from '../results/PreferencesContext';

/** The heart over a card's photos. It follows the favourites by itself, so that a press redraws no card. */
export function FavouriteHeart(props: Omit<FavouritesButtonContainerProps, 'isFavourite'>) {
  const cityId = getFavouriteCityId(use(PreferencesContext)?.searchPreferences);
  return <FavouritesButtonContainer {...props} isFavourite={useIsFavouriteHotel(props.productId, cityId)} />;
}
