import type { StackNavigationOptions } from '@react-navigation/stack';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../../ui/components/header/headerOptions';
import { lazyScreen } from '../lazyScreen';
import type { RootStackNavigator } from '../rootStack';
import type { MainRoutes } from '../routes';
import type { WebViewParameters } from '../webViewParameters';

const WebViewScreen = lazyScreen(() => import('./WebViewScreenWrapper'));
const loadPurchaseScreen = () => import('./PurchaseWebViewScreen');
/** Holiday packages and hotels of the sun range. */
const HolidayWebViewScreen = lazyScreen(loadPurchaseScreen);
const FrenchToWebViewScreen = lazyScreen(loadPurchaseScreen);

type PageOptions<P> = (screen: { route: { params?: P } }) => StackNavigationOptions;

/** Swiping back would leave the screen, not the page. The title shows before the screen's code has loaded. */
export const getWebPageOptions: PageOptions<{ webViewParams: WebViewParameters }> = ({ route }) => ({
  title: route.params?.webViewParams.title ?? '',
  headerShown: true,
  presentation: 'card',
  gestureEnabled: false,
});

const getWebViewOptions: PageOptions<MainRoutes['WebViewScreen']> = ({ route }) => {
  const isCard = route.params?.presentationStyleCard === true;
  return {
    ...getWebPageOptions({ route }),
    presentation: isCard ? 'card' : 'modal',
    ...getHeaderBackOption(isCard ? HeaderBackType.arrow : HeaderBackType.cross),
  };
};

/**
 * Another page is another screen: a link can open one over a page on which something is being paid, and a trip that a
 * link has opened over a page has pages of its own, which lead back to it.
 */
const getPageId = ({ params }: { params?: MainRoutes['WebViewScreen'] }) => params?.webViewParams.initialUrl;

/** The company's web pages, opened from anywhere. */
export function WebViewGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group>
      <Stack.Screen
        name="WebViewScreen"
        component={WebViewScreen}
        getId={getPageId}
        options={getWebViewOptions}
      />
      <Stack.Screen
        name="HolidayWebViewScreen"
        component={HolidayWebViewScreen}
        options={getWebPageOptions}
      />
      <Stack.Screen
        name="FrenchToWebViewScreen"
        component={FrenchToWebViewScreen}
        options={getWebPageOptions}
      />
    </Stack.Group>
  );
}
