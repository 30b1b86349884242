import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import '../../../core/services/registration';
import { appStore } from '../../home/appStore';
import FlightCheckoutWebviewScreen from './FlightCheckoutWebviewScreen';

jest.mock('../../../navigation/webView/payment/PaymentWebView', () => ({
  ORDERS_PATH: 'checkout/orders',
  PaymentWebView: () => null,
}));

test('Done after the booking asks for a rating and goes home; leaving an error doesn’t ask', async () => {
  const ask = jest.fn();
  appStore.setState({ showModal: ask });
  const navigation = { popToTop: jest.fn(), setOptions: jest.fn() };
  const properties = { navigation, route: { params: { searchId: '1' } } } as unknown;
  const checkout = new FlightCheckoutWebviewScreen(
    properties as ComponentProps<typeof FlightCheckoutWebviewScreen>,
  );

  checkout.backToHome();
  expect(ask).not.toHaveBeenCalled();

  checkout.onWebviewNavigation({ url: 'https://secure.vantoro.example/checkout/orders/7' } as never);
  await renderWithProviders(navigation.setOptions.mock.calls[0][0].headerRight());
  await fireEvent.press(screen.getByRole('button'));
  expect(ask).toHaveBeenCalledWith('flightCheckout');
  expect(navigation.popToTop).toHaveBeenCalledTimes(2);
});
