import { getLocalizedValueFor } from '../../localization/localize';
import { keepPlaceAndSizeBelow, keepPlaceBelow, keepPlaceOf } from '../../navigation/keepPlaceBelow';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { getWebPageOptions } from '../../navigation/webView/WebViewGroup';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../../ui/components/header/headerOptions';
import { HotelFilters, HotelMap, HotelMapFilters } from './hotelFunnelScreens';

const HotelResults = lazyScreen(() => import('./results/HotelResultsScreen'));
const HotelOpenResults = lazyScreen(() => import('../openSearch/HotelOpenResultsScreen'));
const HotelOpenFilters = lazyScreen(() => import('../openSearch/HotelOpenFiltersScreen'));
const WebPageScreen = lazyScreen(() => import('../../navigation/webView/PurchaseWebViewScreen'));

/** Hotel results with their filters and map, and the hotel pages of the website. */
export function HotelFunnelGroup(Stack: RootStackNavigator) {
  const filters = {
    ...keepPlaceBelow,
    ...getHeaderBackOption(HeaderBackType.cross),
    presentation: 'modal',
    title: getLocalizedValueFor('mobile_app.hdp.filters.filters'),
  } as const;
  return (
    <Stack.Group screenOptions={{ headerShown: true }}>
      <Stack.Screen
        name="HotelResults"
        component={HotelResults}
        // The screen brings its own header.
        options={() => ({ ...keepPlaceOf('HotelOpenResults'), title: '', headerShown: false })}
      />
      <Stack.Screen
        name="HotelOpenResults"
        component={HotelOpenResults}
        options={{ title: '', headerShown: false }}
      />
      <Stack.Screen name="HotelOpenFilters" component={HotelOpenFilters} options={filters} />
      <Stack.Screen name="HotelFilters" component={HotelFilters} options={filters} />
      <Stack.Screen name="HotelMapFilters" component={HotelMapFilters} options={filters} />
      <Stack.Screen
        name="HotelMapScreen"
        component={HotelMap}
        options={{ ...keepPlaceAndSizeBelow, title: '', headerShown: false }}
      />
      <Stack.Screen
        name="HotelDetailsWebViewScreen"
        component={WebPageScreen}
        options={(screen) => ({ ...keepPlaceOf('DpResults'), ...getWebPageOptions(screen) })}
      />
      <Stack.Screen name="HdpWebViewScreen" component={WebPageScreen} options={getWebPageOptions} />
    </Stack.Group>
  );
}
