import { lazyScreen } from '../../navigation/lazyScreen';

export const HomeScreen = lazyScreen(() => import('../../features/home/HomeScreen'));
export const FavouritesCitiesScreen = lazyScreen(
  () => import('../../features/favourites/FavouritesCitiesScreen'),
);
export const FlashSalesScreen = lazyScreen(() => import('../../features/deals/FlashSalesScreen'));
export const UserBookingsListContainer = lazyScreen(
  () => import('../../features/trips/UserBookingsListContainer'),
);
export const ProfileScreen = lazyScreen(() => import('../../features/account/profile/ProfileScreen'));

/** The first tab is fetched behind the splash screen, the others while the traveller looks at it. */
export const preloadFirstTab = () => HomeScreen.preload();
export const preloadOtherTabs = () =>
  Promise.all([UserBookingsListContainer.preload(), ProfileScreen.preload()]);
