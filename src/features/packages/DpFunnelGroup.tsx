import { getLocalizedValueFor } from '../../localization/localize';
import { keepPlaceBelow } from '../../navigation/keepPlaceBelow';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../../ui/components/header/headerOptions';

const DpMap = lazyScreen(() => import('./map/DpMapScreen'));
const DpMapFilters = lazyScreen(() => import('./map/DpMapFiltersScreen'));

/** The map of a package search. The results, their filters and the open results have no screens yet. */
export function DpFunnelGroup(Stack: RootStackNavigator) {
  const filters = {
    ...keepPlaceBelow,
    ...getHeaderBackOption(HeaderBackType.cross),
    presentation: 'modal',
    title: getLocalizedValueFor('mobile_app.hdp.filters.filters'),
  } as const;
  return (
    <Stack.Group screenOptions={{ headerShown: true }}>
      <Stack.Screen
        name="DpMapScreen"
        component={DpMap}
        // The screen brings its own header.
        options={{ ...keepPlaceBelow, title: '', headerShown: false }}
      />
      <Stack.Screen name="DpMapFiltersScreen" component={DpMapFilters} options={filters} />
    </Stack.Group>
  );
}
