import { getLocalizedValueFor } from '../../localization/localize';
import { keepPlaceAndSizeBelow } from '../../navigation/keepPlaceBelow';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { NavigationRouteNames as Routes } from '../../navigation/routeNames';
import { FavouritesHotels } from './favouritesScreens';

const FavouritesCities = lazyScreen(() => import('./FavouritesCitiesScreen'));

/** The cities of the favourites, which are also a tab, and the hotels of one of them. */
export function FavouritesGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={{ headerShown: true }}>
      <Stack.Screen
        name={Routes.FavouritesCitiesScreen}
        component={FavouritesCities}
        options={{ title: getLocalizedValueFor('mobile_app.general.tab.favourites') }}
      />
      <Stack.Screen
        name={Routes.FavouritesHotelsScreen}
        component={FavouritesHotels}
        // The screen brings its own header. Its cards can be there while it still comes in.
        options={{ ...keepPlaceAndSizeBelow, title: '', headerShown: false }}
      />
    </Stack.Group>
  );
}
