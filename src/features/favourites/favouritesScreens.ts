import { lazyScreen } from '../../navigation/lazyScreen';

export const FavouritesHotels = lazyScreen(() => import('./FavouritesHotelsScreen'));
