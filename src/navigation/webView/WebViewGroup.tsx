import type { StackNavigationOptions } from '@react-navigation/stack';
import { getHeaderBackOption } from '../../ui/components/header/headerOptions';
import { HeaderBackType } from '../headerBackType';
import { lazyScreen } from '../lazyScreen';
import type { RootStackNavigator } from '../rootStack';
import type { MainRoutes } from '../routes';

const WebViewScreen = lazyScreen(() => import('./WebViewScreenWrapper'));
/** Holiday packages, hotels of the sun range and the French tour operator. */
const PurchaseWebViewScreen = lazyScreen(() => import('./PurchaseWebViewScreen'));

/** Swiping back would leave the screen, not the page. */
export const webPageOptions: StackNavigationOptions = {
  headerShown: true,
  presentation: 'card',
  gestureEnabled: false,
};

function getWebViewOptions(parameters: MainRoutes['WebViewScreen']): StackNavigationOptions {
  const isCard = parameters?.presentationStyleCard === true;
  return {
    ...webPageOptions,
    presentation: isCard ? 'card' : 'modal',
    ...getHeaderBackOption(isCard ? HeaderBackType.arrow : HeaderBackType.cross),
  };
}

/** The company's web pages, opened from anywhere. */
export function WebViewGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group>
      <Stack.Screen
        name="WebViewScreen"
        component={WebViewScreen}
        options={({ route }) => getWebViewOptions(route.params)}
      />
      <Stack.Screen name="HolidayWebViewScreen" component={PurchaseWebViewScreen} options={webPageOptions} />
      <Stack.Screen name="FrenchToWebViewScreen" component={PurchaseWebViewScreen} options={webPageOptions} />
    </Stack.Group>
  );
}
