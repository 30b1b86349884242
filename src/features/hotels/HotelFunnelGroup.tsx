import { keepPlaceAndSizeBelow } from '../../navigation/keepPlaceBelow';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { getWebPageOptions } from '../../navigation/webView/WebViewGroup';
import { getResultsFunnelOptions } from './getResultsFunnelOptions';
import { HotelFilters, HotelMap, HotelMapFilters } from './hotelFunnelScreens';

const HotelResults = lazyScreen(() => import('./results/HotelResultsScreen'));
const HotelOpenResults = lazyScreen(() => import('../openSearch/HotelOpenResultsScreen'));
const HotelOpenFilters = lazyScreen(() => import('../openSearch/HotelOpenFiltersScreen'));
const WebPageScreen = lazyScreen(() => import('../../navigation/webView/PurchaseWebViewScreen'));

/** Hotel results with their filters and map, and the hotel pages of the website. */
export function HotelFunnelGroup(Stack: RootStackNavigator) {
  const { results, openResults, map, filters } = getResultsFunnelOptions('HotelOpenResults');
  return (
    <Stack.Group screenOptions={{ headerShown: true }}>
      <Stack.Screen name="HotelResults" component={HotelResults} options={results} />
      <Stack.Screen name="HotelOpenResults" component={HotelOpenResults} options={openResults} />
      <Stack.Screen name="HotelOpenFilters" component={HotelOpenFilters} options={filters} />
      <Stack.Screen name="HotelFilters" component={HotelFilters} options={filters} />
      <Stack.Screen name="HotelMapFilters" component={HotelMapFilters} options={filters} />
      <Stack.Screen name="HotelMapScreen" component={HotelMap} options={map} />
      <Stack.Screen
        name="HotelDetailsWebViewScreen"
        component={WebPageScreen}
        options={(screen) => ({ ...keepPlaceAndSizeBelow, ...getWebPageOptions(screen) })}
      />
      <Stack.Screen name="HdpWebViewScreen" component={WebPageScreen} options={getWebPageOptions} />
    </Stack.Group>
  );
}
