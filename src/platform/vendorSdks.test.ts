import type { DeepLinkResult } from './installAttribution';

const mockAnalytics = {
  logEvent: jest.fn(async (name: string) => {
    if (name === 'error') {
      throw new Error('reserved');
    }
  }),
  setDefaultEventParameters: jest.fn(),
  setUserId: jest.fn(),
  setUserProperty: jest.fn(),
  setConsent: jest.fn(),
  setAnalyticsCollectionEnabled: jest.fn(),
};
jest.mock('@react-native-firebase/analytics', () => ({ getAnalytics: () => mockAnalytics }));

const mockRemoteConfig = {
  getRemoteConfig: () => ({}),
  fetchConfig: jest.fn(),
  activate: jest.fn(),
};
jest.mock('@react-native-firebase/remote-config', () => mockRemoteConfig);

const mockSentry = {
  reactNavigationIntegration: () => ({ name: 'ReactNavigation', registerNavigationContainer: jest.fn() }),
  init: jest.fn(),
  setTag: jest.fn(),
  setUser: jest.fn(),
  captureException: jest.fn(),
};
jest.mock('@sentry/react-native', () => mockSentry);

const calls: unknown[][] = [];
const mockNote =
  (name: string) =>
  (...details: unknown[]) => {
    calls.push([name, ...details.filter((detail) => typeof detail !== 'function')]);
  };
let mockTellDeepLink: (result: DeepLinkResult) => void;
const mockAppsFlyer = {
  disableAdvertisingIdentifier: mockNote('disableAdvertisingIdentifier'),
  setOneLinkCustomDomains: mockNote('setOneLinkCustomDomains'),
  initSdk: mockNote('initSdk'),
  startSdk: mockNote('startSdk'),
  stop: mockNote('stop'),
  onDeepLink: (listener: typeof mockTellDeepLink) => {
    mockTellDeepLink = listener;
  },
  performOnAppAttribution: (_address: string, _onSuccess: unknown, onFailure: (error: string) => void) =>
    onFailure('No address'),
};
jest.mock('react-native-appsflyer', () => ({ __esModule: true, default: mockAppsFlyer }));

const mockCheckTracking = jest.fn(async () => ({ granted: true }));
jest.mock('expo-tracking-transparency', () => ({
  isAvailable: () => true,
  getTrackingPermissionsAsync: mockCheckTracking,
}));

beforeEach(() => {
  jest.resetModules();
  jest.clearAllMocks();
  calls.length = 0;
  Object.assign(process.env, {
    EXPO_PUBLIC_FIREBASE_ANDROID_FILE: 'google-services.json',
    EXPO_PUBLIC_FIREBASE_IOS_FILE: 'GoogleService-Info.plist',
    EXPO_PUBLIC_SENTRY_DSN: 'https://key@errors.example/1',
    EXPO_PUBLIC_APPSFLYER_DEV_KEY: 'key',
    EXPO_PUBLIC_APP_STORE_APP_ID: '1',
  });
});

test('without a setting, in a sandbox build and without its native part a service stays played', async () => {
  const isPlayed = async () => {
    jest.resetModules();
    const { installAttribution } = await import('./installAttribution.native');
    const { installAttribution: played } = await import('./installAttribution');
    return installAttribution === played;
  };
  expect(await isPlayed()).toBe(false);
  process.env.EXPO_PUBLIC_SANDBOX = 'origin';
  expect(await isPlayed()).toBe(true);
  delete process.env.EXPO_PUBLIC_SANDBOX;
  delete process.env.EXPO_PUBLIC_APP_STORE_APP_ID;
  expect(await isPlayed()).toBe(true);

  // iOS ends an app that looks for the permission and has no text for the question.
  const { trackingPermission } = await import('./trackingPermission.native');
  expect(await trackingPermission.check()).toBe('unavailable');
  expect(mockCheckTracking).not.toHaveBeenCalled();

  const { loadSdk } = await import('./vendorSdk');
  const failToLoad = () => {
    throw new Error('No native part');
  };
  expect(loadSdk<string>(failToLoad, 'played')).toBe('played');
});

test('analytics: refused events harm nobody, and what is forgotten leaves the SDK', async () => {
  const { productAnalytics } = await import('./productAnalytics.native');
  productAnalytics.logEvent('error');
  productAnalytics.setDefaultEventParameters({ lang: 'en', click_id: 'abc' });
  productAnalytics.setDefaultEventParameters({ click_id: undefined });
  expect(mockAnalytics.setDefaultEventParameters.mock.calls).toEqual([
    [],
    [{ lang: 'en', click_id: 'abc' }],
    [],
    [{ lang: 'en' }],
  ]);
});

test('analytics: of an event with too many parameters what says least stays behind, its own last', async () => {
  const { productAnalytics } = await import('./productAnalytics.native');
  productAnalytics.setDefaultEventParameters({ lang: 'en', account: 'null', mmp_channel: 'mail' });
  const log = (count: number) => {
    mockAnalytics.logEvent.mockClear();
    productAnalytics.logEvent('seen', {
      label: '',
      ...Object.fromEntries(Array.from({ length: count }, (_, index) => [`own${index}`, index])),
    });
    const [, parameters] = mockAnalytics.logEvent.mock.calls[0] as unknown as [string, object];
    const names = Object.keys(parameters);
    return [names.length, ...names.filter((name) => !name.startsWith('own')).sort()];
  };
  expect(log(21)).toEqual([25, 'account', 'label', 'lang', 'mmp_channel']);
  expect(log(23)).toEqual([25, 'lang', 'mmp_channel']);
  expect(log(24)).toEqual([25, 'lang']);
  expect(log(30)).toEqual([25, 'lang']);
  // What the SDK adds by itself must not go beyond it.
  expect(mockAnalytics.setDefaultEventParameters).toHaveBeenLastCalledWith({ lang: 'en' });
});

test('analytics: collects only with the consent, and a consent that didn’t arrive is told to the caller', async () => {
  const { productAnalytics } = await import('./productAnalytics.native');
  const signals = { analytics_storage: true, ad_storage: false };
  productAnalytics.setUserProperty('logged_in', 'false');
  mockAnalytics.setUserProperty.mockClear();
  await productAnalytics.setConsent(signals);
  expect(mockAnalytics.setConsent).toHaveBeenCalledWith(signals);
  expect(mockAnalytics.setAnalyticsCollectionEnabled).toHaveBeenLastCalledWith(true);
  // Until then the SDK drops what it is told.
  expect(mockAnalytics.setUserProperty.mock.calls).toEqual([['logged_in', 'false']]);
  await productAnalytics.setConsent({ analytics_storage: false });
  expect(mockAnalytics.setAnalyticsCollectionEnabled).toHaveBeenLastCalledWith(false);
  mockAnalytics.setConsent.mockRejectedValueOnce(new Error('lost'));
  await expect(productAnalytics.setConsent(signals)).rejects.toThrow('lost');
});

test('remote values that come too late hold from the next start on', async () => {
  const { remoteConfiguration } = await import('./remoteConfiguration.native');
  const settings = {
    address: 'https://values.example/all',
    minimumFetchIntervalMillis: 0,
    fetchTimeoutMillis: 60_000,
    longestWaitMillis: 20,
  };
  await remoteConfiguration.setConfigSettings(settings);
  expect(mockRemoteConfig.activate).toHaveBeenCalledTimes(1);
  mockRemoteConfig.fetchConfig.mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 40)));
  await expect(remoteConfiguration.fetchAndActivate()).rejects.toThrow('in time');
  expect(mockRemoteConfig.activate).toHaveBeenCalledTimes(1);
  await remoteConfiguration.fetchAndActivate();
  expect(mockRemoteConfig.activate).toHaveBeenCalledTimes(2);
});

test('error reports: started with its native part, without the fields of a rejected reply', async () => {
  const { errorTracking } = await import('./errorTracking.native');
  const { ErrorMonitoringSentry } = await import('../core/services/errorMonitoring/errorMonitoringSentry');
  const device = { getBundleId: () => 'app', getAppVersion: () => '1.0', getAppBuildNumber: () => '7' };
  new ErrorMonitoringSentry(device, errorTracking).initialize();
  const [options] = mockSentry.init.mock.calls[0];
  expect(options).toMatchObject({
    dsn: 'https://key@errors.example/1',
    release: 'app@1.0+7',
    autoInitializeNativeSdk: true,
    enableAutoSessionTracking: false,
    integrations: [{ name: 'ReactNavigation' }],
  });
  expect(options.beforeSend({ extra: { __serialized__: { token: 'abc' }, on: true } })).toEqual({
    extra: { on: true },
  });

  errorTracking.setTag('click_id', undefined);
  errorTracking.setUser({ id: null });
  expect(mockSentry.setTag).toHaveBeenCalledWith('click_id', '');
  expect(mockSentry.setUser).toHaveBeenCalledWith(null);
  mockSentry.captureException.mockImplementationOnce(() => {
    throw new Error('not started');
  });
  errorTracking.captureException(new Error('refused'));
});

test('attribution: no advertising identifier before the start, and a start ends an earlier stop', async () => {
  const { installAttribution } = await import('./installAttribution.native');
  process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN = 'go.example';
  const options = { devKey: 'key', appId: '1' } as Parameters<typeof installAttribution.initSdk>[0];
  await installAttribution.initSdk(options);
  await installAttribution.startSdk();
  await installAttribution.stop(true);
  expect(calls).toEqual([
    ['disableAdvertisingIdentifier', true],
    ['setOneLinkCustomDomains', ['go.example']],
    ['initSdk', options],
    ['disableAdvertisingIdentifier', false],
    ['stop', false],
    ['startSdk'],
    ['disableAdvertisingIdentifier', true],
    ['stop', true],
  ]);
});

test('attribution: a link resolved twice opens once, and failures come in the app’s words', async () => {
  const { installAttribution } = await import('./installAttribution.native');
  const { clock } = await import('./clock');
  const now = jest.spyOn(clock, 'now').mockReturnValue(0);
  const listener = jest.fn();
  installAttribution.onDeepLink(listener);
  const found = { deepLinkStatus: 'FOUND', data: { link: 'https://go.example/a' } };
  mockTellDeepLink(found);
  mockTellDeepLink(found);
  now.mockReturnValue(60_000);
  mockTellDeepLink(found);
  mockTellDeepLink({ deepLinkStatus: 'ERROR', data: {} });
  expect(listener.mock.calls).toEqual([[found], [found], [{ deepLinkStatus: 'Error', data: {} }]]);

  const onFailure = jest.fn();
  installAttribution.performOnAppAttribution('nowhere', jest.fn(), onFailure);
  expect(onFailure).toHaveBeenCalledWith({ message: 'No address' });
});
