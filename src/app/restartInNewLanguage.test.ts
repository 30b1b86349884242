import { addOpenPayment } from '../navigation/webView/payment/openPayments';
import { appState } from '../platform/appState';
import * as deviceLocale from '../platform/deviceLocale';
import * as app from '../platform/restartApp';
import { restartInNewLanguage } from './restartInNewLanguage';

jest.mock('../platform/restartApp', () => ({ restartApp: jest.fn(async () => undefined) }));

test('begins anew once the app comes back in another language, but never during a payment', async () => {
  const subscribe = jest.spyOn(appState, 'subscribe').mockReturnValue(() => undefined);
  restartInNewLanguage();
  const [[comeBack]] = subscribe.mock.calls;
  comeBack('active');
  expect(app.restartApp).not.toHaveBeenCalled();

  jest.spyOn(deviceLocale, 'getDeviceLocale').mockReturnValue('it-IT');
  comeBack('background');
  const endPayment = addOpenPayment({ isUnclear: () => true });
  comeBack('active');
  expect(app.restartApp).not.toHaveBeenCalled();
  endPayment();
  comeBack('active');
  await new Promise(process.nextTick);
  expect(app.restartApp).toHaveBeenCalledTimes(1);
});
