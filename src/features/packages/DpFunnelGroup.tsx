import { getLocalizedValueFor } from '../../localization/localize';
import { keepPlaceAndSizeBelow, keepPlaceBelow, keepPlaceOf } from '../../navigation/keepPlaceBelow';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../../ui/components/header/headerOptions';
import { DpFilters, DpMap } from './dpFunnelScreens';

const DpResults = lazyScreen(() => import('./results/DpResultsScreen'));
const DpOpenResults = lazyScreen(() => import('../openSearch/DpOpenResultsScreen'));
const DpOpenFilters = lazyScreen(() => import('../openSearch/DpOpenFiltersScreen'));
const DpMapFilters = lazyScreen(() => import('./map/DpMapFiltersScreen'));

/** Package results with their filters and map, and the destinations of searches without one. */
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
        name="DpResults"
        component={DpResults}
        // The screen brings its own header.
        options={() => ({ ...keepPlaceOf('DpOpenResults'), title: '', headerShown: false })}
      />
      <Stack.Screen
        name="DpOpenResults"
        component={DpOpenResults}
        options={{ title: '', headerShown: false }}
      />
      <Stack.Screen name="DpOpenFilters" component={DpOpenFilters} options={filters} />
      <Stack.Screen name="DpFilters" component={DpFilters} options={filters} />
      <Stack.Screen
        name="DpMapScreen"
        component={DpMap}
        options={{ ...keepPlaceAndSizeBelow, title: '', headerShown: false }}
      />
      <Stack.Screen name="DpMapFiltersScreen" component={DpMapFilters} options={filters} />
    </Stack.Group>
  );
}
