import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { getResultsFunnelOptions } from '../hotels/getResultsFunnelOptions';
import { DpFilters, DpMap } from './dpFunnelScreens';

const DpResults = lazyScreen(() => import('./results/DpResultsScreen'));
const DpOpenResults = lazyScreen(() => import('../openSearch/DpOpenResultsScreen'));
const DpOpenFilters = lazyScreen(() => import('../openSearch/DpOpenFiltersScreen'));
const DpMapFilters = lazyScreen(() => import('./map/DpMapFiltersScreen'));

/** Package results with their filters and map, and the destinations of searches without one. */
export function DpFunnelGroup(Stack: RootStackNavigator) {
  const { results, openResults, map, filters } = getResultsFunnelOptions('DpOpenResults');
  return (
    <Stack.Group screenOptions={{ headerShown: true }}>
      <Stack.Screen name="DpResults" component={DpResults} options={results} />
      <Stack.Screen name="DpOpenResults" component={DpOpenResults} options={openResults} />
      <Stack.Screen name="DpOpenFilters" component={DpOpenFilters} options={filters} />
      <Stack.Screen name="DpFilters" component={DpFilters} options={filters} />
      <Stack.Screen name="DpMapScreen" component={DpMap} options={map} />
      <Stack.Screen name="DpMapFiltersScreen" component={DpMapFilters} options={filters} />
    </Stack.Group>
  );
}
