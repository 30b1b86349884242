import { FeatureFlagKey } from '../../core/config/featureFlags/featureFlagKey';
import { isFeatureFlagEnabled } from '../../core/config/featureFlags/isFeatureFlagEnabled';
import { lazyScreen } from '../../navigation/lazyScreen';

export const FavouritesCitiesScreen = lazyScreen(
  () => import('../../features/favourites/FavouritesCitiesScreen'),
);
export const FlashSalesScreen = lazyScreen(() => import('../../features/deals/flashSales/FlashSalesScreen'));
export const UserBookingsListContainer = lazyScreen(
  () => import('../../features/trips/list/UserBookingsListContainer'),
);
export const ProfileScreen = lazyScreen(() => import('../../features/account/profile/ProfileScreen'));

/** Fetched while the traveller looks at the first tab, which comes with the app. */
export const preloadOtherTabs = () =>
  Promise.all([
    UserBookingsListContainer.preload(),
    ProfileScreen.preload(),
    isFeatureFlagEnabled(FeatureFlagKey.FlashSales) && FlashSalesScreen.preload(),
    isFeatureFlagEnabled(FeatureFlagKey.Favourites) && FavouritesCitiesScreen.preload(),
  ]);
