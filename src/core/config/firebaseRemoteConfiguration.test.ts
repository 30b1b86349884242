import { clock } from '../../platform/clock';
import { ErrorMonitoringApi } from '../services/errorMonitoring/errorMonitoringApi';
import { firebaseRemoteConfiguration as configuration } from './firebaseRemoteConfiguration';
import { FirebaseRemoteConfigurationInitializer } from './firebaseRemoteConfigurationInitializer';

const recordErrorByName = jest.fn();
const initializer = new FirebaseRemoteConfigurationInitializer({ recordErrorByName });
const HOUR = 3_600_000;

const answer =
  (body: string, status = 200) =>
  async () =>
    new Response(body, { status });

let fetchMock: jest.SpyInstance;

beforeEach(async () => {
  recordErrorByName.mockClear();
  fetchMock = jest.spyOn(globalThis, 'fetch');
  await initializer.initialize();
});

afterEach(() => jest.restoreAllMocks());

test('the defaults hold before any fetch and after a failed one', async () => {
  const expectDefaults = () => {
    expect(configuration.getConfigurationAsBoolean('should_show_sign_in_screen_at_startup')).toBe(true);
    expect(configuration.getConfigurationAsNumber('notification_modal_frequency')).toBe(60);
    expect(configuration.getConfigurationAsJson('dynamic_campaigns_configuration')).toEqual({ it: [] });
    expect(configuration.getConfigurationAsString('checkout_v2_enabled')).toBe('');
    expect(configuration.getConfigurationAsBoolean('checkout_v2_enabled')).toBe(false);
    expect(configuration.getConfigurationAsNumber('checkout_v2_enabled')).toBe(0);
    expect(() => configuration.getConfigurationAsJson('checkout_v2_enabled')).toThrow(SyntaxError);
  };
  expectDefaults();
  for (const failure of [answer('', 503), answer('[1]'), answer('<html>')]) {
    fetchMock.mockImplementationOnce(failure);
    await initializer.synchronise();
    expectDefaults();
  }
  fetchMock.mockRejectedValueOnce(Object.assign(new Error('offline'), { nativeErrorMessage: 'E7' }));
  await initializer.synchronise();
  expectDefaults();
  expect(recordErrorByName).toHaveBeenCalledTimes(4);
  expect(recordErrorByName).toHaveBeenNthCalledWith(1, 'FirebaseRemoteConfigFailedFetchAndActivate', {
    error: 'Error: Remote configuration answered 503',
  });
  expect(recordErrorByName).toHaveBeenLastCalledWith('FirebaseRemoteConfigFailedFetchAndActivate', {
    error: 'Error: offline',
    nativeError: 'E7',
  });
});

test('fetched values win over the defaults, for twelve hours and over restarts', async () => {
  let now = 1_000_000;
  jest.spyOn(clock, 'now').mockImplementation(() => now);
  fetchMock.mockImplementation(
    answer('{"chat_enabled":"on","min_search_text_length":"3","hdp_sort_values":["a"],"atol_url":null}'),
  );
  await initializer.synchronise();
  expect(configuration.getConfigurationAsBoolean('chat_enabled')).toBe(true);
  expect(configuration.getConfigurationAsNumber('min_search_text_length')).toBe(3);
  expect(configuration.getConfigurationAsJson('hdp_sort_values')).toEqual(['a']);
  expect(configuration.getConfigurationAsString('atol_url')).toContain('en-GB');

  now += 12 * HOUR - 1;
  await initializer.initialize();
  await initializer.synchronise();
  expect(configuration.getConfigurationAsBoolean('chat_enabled')).toBe(true);
  expect(fetchMock).toHaveBeenCalledTimes(1);

  now += 1;
  fetchMock.mockImplementation(answer('{}'));
  await initializer.synchronise();
  expect(configuration.getConfigurationAsBoolean('chat_enabled')).toBe(false);
});

test('a served value that cannot be read leaves the default in force, and is reported once', async () => {
  const report = jest.spyOn(ErrorMonitoringApi.getInstance(), 'recordErrorByName').mockResolvedValue();
  const serve = async (values: Record<string, unknown>) => {
    await initializer.initialize();
    fetchMock.mockImplementation(answer(JSON.stringify(values)));
    await new FirebaseRemoteConfigurationInitializer({ recordErrorByName }).synchronise();
  };
  jest.spyOn(clock, 'now').mockReturnValue(Date.now() + 24 * HOUR);
  await serve({
    webview_hdp_base_url: 'https://www.vantoro.example',
    ryanair_airline_codes: '{"FR":true}',
    negative_feedback_form_urls: '{"en":',
    network_client_domain_qortiv: '',
    trip_list_path: ' ',
    notification_modal_frequency: 'sixty',
    default_daily_deals_max_offers: 0,
    checkout_v2_enabled: 'perhaps',
    default_daily_deals_length_of_stay: '',
  });
  expect(configuration.getConfigurationAsJson('webview_hdp_base_url')).toHaveProperty('en-GB');
  expect(configuration.getConfigurationAsJson('ryanair_airline_codes')).toEqual(['FR', 'RK', 'RR']);
  expect(configuration.getConfigurationAsString('negative_feedback_form_urls')).toContain('"url"');
  expect(configuration.getConfigurationAsString('network_client_domain_qortiv')).toMatch(/^https:/);
  expect(configuration.getConfigurationAsString('trip_list_path')).toBe('/trips');
  expect(configuration.getConfigurationAsNumber('notification_modal_frequency')).toBe(60);
  expect(configuration.getConfigurationAsNumber('notification_modal_frequency')).toBe(60);
  expect(report.mock.calls.filter(([, attributes]) => attributes?.key === 'trip_list_path')).toHaveLength(1);
  expect(report).toHaveBeenCalledTimes(6);

  expect(configuration.getConfigurationAsNumber('default_daily_deals_max_offers')).toBe(0);
  expect(configuration.getConfigurationAsNumber('checkout_v2_enabled')).toBe(0);
  expect(configuration.getConfigurationAsString('default_daily_deals_length_of_stay')).toBe('');
  expect(report).toHaveBeenCalledTimes(6);
});
