import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { waitFor } from '@testing-library/react-native';
import { webView } from '../../../../testing/playedWebView';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { Resource } from '../../../core/resource';
import { RootStack } from '../../../navigation/rootStack';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { createHotelCheckoutWebviewParams } from './createHotelCheckoutWebviewParams';
import HotelCheckoutScreen from './HotelCheckoutScreen';
import { hotelCheckoutStore } from './hotelCheckoutStore';

jest.mock('../../../platform/webView/WebView', () => jest.requireActual('../../../../testing/playedWebView'));

test('opens the payment of this booking, never that of the one before', async () => {
  await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
  diContainer.register(ServiceKeys.CheckoutCreateQuotedCartRepository, () => async () => 'cart-2');
  const before = createHotelCheckoutWebviewParams('https://secure.vantoro.example/hdp/checkout/carts/cart-1');
  hotelCheckoutStore.setState({ webViewParameters: new Resource(before) });
  await renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator>
        <RootStack.Screen name="HotelCheckoutScreen" component={HotelCheckoutScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  await waitFor(() => expect(webView.page).toBeDefined());
  expect(webView.page?.source.uri).toContain('/carts/cart-2');
});
