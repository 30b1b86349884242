import { getLocalizedValueFor } from '../localization/localize';
import { keepPlaceBelow } from '../navigation/keepPlaceBelow';
import { lazyScreen } from '../navigation/lazyScreen';
import type { RootStackNavigator } from '../navigation/rootStack';
import { HeaderBackType } from '../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../ui/components/header/headerOptions';

const DevScreen = lazyScreen(() => import('./devscreens/DevScreen'));
const DevShadowsScreen = lazyScreen(() => import('./devscreens/DevShadowsScreen'));
const DevPriceFormatterScreen = lazyScreen(() => import('./devscreens/DevPriceFormatterScreen'));
const DevModalDemoScreen = lazyScreen(() => import('./devscreens/DevModalDemoScreen'));
const DevTextInputScreen = lazyScreen(() => import('./devscreens/DevTextInputScreen'));
const DevStoreRatingScreen = lazyScreen(() => import('./devscreens/DevStoreRatingScreen'));
const DevMarkdownTextScreen = lazyScreen(() => import('./devscreens/DevMarkdownTextScreen'));
const DevHapticScreen = lazyScreen(() => import('./devscreens/DevHapticScreen'));
const LoggingDataScreen = lazyScreen(() => import('./logging/list/LoggingDataScreen'));
const LoggingDataTextCodeBlockExpandedScreen = lazyScreen(
  () => import('./logging/LoggingDataTextCodeBlockExpandedScreen'),
);
const LoggingDataFiltersScreen = lazyScreen(() => import('./logging/filters/LoggingDataFiltersScreen'));

/** For the app's own developers: a menu of demonstrations, and the log. */
export function DevScreenGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={{ headerShown: true }}>
      <Stack.Screen
        name="DevScreen"
        component={DevScreen}
        options={{
          title: getLocalizedValueFor('dev_test_screen.title'),
          ...getHeaderBackOption(HeaderBackType.cross),
        }}
      />
      <Stack.Screen
        name="DevShadowsScreen"
        component={DevShadowsScreen}
        options={{ title: getLocalizedValueFor('dev_test_screen.shadow.title') }}
      />
      <Stack.Screen
        name="DevPriceFormatterScreen"
        component={DevPriceFormatterScreen}
        options={{ title: getLocalizedValueFor('dev_test_screen.price_formatter.title') }}
      />
      <Stack.Screen
        name="DevModalDemoScreen"
        component={DevModalDemoScreen}
        options={{ title: getLocalizedValueFor('dev_test_screen.modal_demo.title') }}
      />
      <Stack.Screen
        name="DevTextInputScreen"
        component={DevTextInputScreen}
        options={{ title: getLocalizedValueFor('dev_test_screen.text_input.title') }}
      />
      <Stack.Screen
        name="DevStoreRatingScreen"
        component={DevStoreRatingScreen}
        options={{ title: getLocalizedValueFor('dev_test_screen.store_rating.title') }}
      />
      <Stack.Screen
        name="DevMarkdownScreen"
        component={DevMarkdownTextScreen}
        options={{ title: getLocalizedValueFor('dev_test_screen.markdown.title') }}
      />
      <Stack.Screen
        name="DevHapticScreen"
        component={DevHapticScreen}
        options={{ title: getLocalizedValueFor('dev_test_screen.haptic.title') }}
      />
      <Stack.Screen
        name="LoggingData"
        component={LoggingDataScreen}
        options={{ title: getLocalizedValueFor('dev_test_screen.logging_data.title') }}
      />
      <Stack.Screen
        name="LoggingDataExpanded"
        component={LoggingDataTextCodeBlockExpandedScreen}
        options={{
          ...keepPlaceBelow,
          title: getLocalizedValueFor('dev_test_screen.logging_data_expanded.title'),
          presentation: 'modal',
          ...getHeaderBackOption(HeaderBackType.cross),
        }}
      />
      <Stack.Screen
        name="LoggingDataFilters"
        component={LoggingDataFiltersScreen}
        options={{
          ...keepPlaceBelow,
          title: getLocalizedValueFor('dev_test_screen.logging_data.filters.title'),
          presentation: 'modal',
          ...getHeaderBackOption(HeaderBackType.cross),
        }}
      />
    </Stack.Group>
  );
}
