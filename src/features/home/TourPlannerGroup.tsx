/*
 * Declares the tour planner's four screens as one group of the root stack. Each screen has its own
 * dynamic import, wrapped in a function, so that lazyScreen decides when to fetch it. The group
 * shares a visible header and card presentation, and a screen's own options override these.
 */
import { getLocalizedValueFor } from '../../localization/localize';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../../ui/components/header/headerOptions';

const TourPlanner = lazyScreen(() => import('./tourPlanner/list/TourPlannerScreen'));
const TourSearch = lazyScreen(() => import('./tourPlanner/search/TourPlannerSearchScreen'));
const TourDetails = lazyScreen(() => import('./tourPlanner/details/TourPlannerDetailsScreen'));
const TourDisclaimer = lazyScreen(() => import('./tourPlanner/details/TourPlannerDisclaimerScreen'));

/** Plans for a city, made from a traveller's interests. */
export function TourPlannerGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={{ headerShown: true, presentation: 'card' }}>
      <Stack.Screen
        name="TourPlannerName"
        component={TourPlanner}
        options={{
          ...getHeaderBackOption(HeaderBackType.arrow),
          title: getLocalizedValueFor('app.tour_planner.title'),
        }}
      />
      <Stack.Screen
        name="TourSearchName"
        component={TourSearch}
        options={{
          ...getHeaderBackOption(HeaderBackType.arrow),
          title: getLocalizedValueFor('app.tour_planner.search.title'),
        }}
      />
      <Stack.Screen name="TourDetailsName" component={TourDetails} options={{ headerShown: false }} />
      <Stack.Screen
        name="TourDisclaimerName"
        component={TourDisclaimer}
        options={{
          ...getHeaderBackOption(HeaderBackType.cross),
          title: getLocalizedValueFor('app.tour_planner.disclaimer.title'),
          presentation: 'modal',
        }}
      />
    </Stack.Group>
  );
}
