import { Dimensions } from 'react-native';
import { deviceFacts } from '../../../platform/deviceFacts';
import { LocalDeviceUtility, localDeviceUtility } from './localDeviceUtility';
import { LocalNetworkUtility } from './localNetworkUtility';

const screen = (width: number, height = 844) => ({ width, height, scale: 3, fontScale: 1 });

test('margin and size class follow the screen', () => {
  const get = jest.spyOn(Dimensions, 'get');
  const margins = [320, 321, 411, 412].map((width) => {
    get.mockReturnValue(screen(width));
    return localDeviceUtility.getHorizontalMarginValueBasedOnScreenSize();
  });
  expect(margins).toEqual([8, 16, 16, 24]);
  const small = [799, 800].map((height) => {
    get.mockReturnValue(screen(390, height));
    return localDeviceUtility.isSmallDevice();
  });
  expect(small).toEqual([true, false]);
  get.mockRestore();
});

test('the user agent does without the system’s part when that fails', async () => {
  const facts = {
    ...deviceFacts,
    appVersion: '5.12.0',
    applicationName: 'Vantoro',
    systemVersion: '17.4.1',
    getSystemUserAgent: async () => 'System/1',
  };
  const device = new LocalDeviceUtility(facts);
  expect(await device.getUserAgent()).toBe('CvtApp/5.12.0 (brand: Vantoro) System/1');
  expect(device.getDeviceOSMajorVersion()).toBe('17');

  const getSystemUserAgent = () => Promise.reject(new Error('no web view'));
  expect(await new LocalDeviceUtility({ ...facts, getSystemUserAgent }).getUserAgent()).toBe(
    'CvtApp/5.12.0 (brand: Vantoro) ',
  );
});

test('a listener learns of an offline start and of every change, once each', async () => {
  let tell: (isConnected: boolean) => void = () => undefined;
  const unsubscribe = jest.fn();
  const network = new LocalNetworkUtility({
    isConnected: () => false,
    subscribe: (listener) => {
      tell = listener;
      return unsubscribe;
    },
    getIPAddress: async () => undefined,
  });
  const calls: string[] = [];
  const end = network.subscribe({
    onOnline: () => calls.push('online'),
    onOffline: () => calls.push('offline'),
  });
  for (const isConnected of [false, true, true, false]) {
    tell(isConnected);
  }
  expect(calls).toEqual(['offline', 'online', 'offline']);
  end();
  expect(unsubscribe).toHaveBeenCalled();
  expect(await network.getIPAddress()).toBe('0.0.0.0');
});
