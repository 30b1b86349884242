import { FirebaseDefaultRemoteConfig } from './firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys as Keys } from './firebaseRemoteConfigKeys';

const parsed = (key: string): Record<string, unknown> => JSON.parse(String(FirebaseDefaultRemoteConfig[key]));

test('every key has a default but the six that read as off or empty', () => {
  const withoutDefault = Object.values(Keys).filter((key) => !(key in FirebaseDefaultRemoteConfig));
  expect(withoutDefault.sort()).toEqual([
    'awin_integration_enabled',
    'checkout_fares_enabled',
    'checkout_v2_enabled',
    'dp_blocking_rules',
    'flight_funnel_v2_enabled',
    'trip_details_local_mocked_response_path',
  ]);
});

test('of the switches only the sign-in screen at start-up is on', () => {
  const on = Object.values(Keys).filter((key) => FirebaseDefaultRemoteConfig[key] === true);
  expect(on).toEqual(['should_show_sign_in_screen_at_startup']);
});

test('structures are valid JSON of the size that their readers expect', () => {
  expect(Object.keys(parsed(Keys.LinkPathTypes))).toHaveLength(29);
  expect(parsed(Keys.TrackingsOffWebviewPaths).paths).toHaveLength(12);
  expect(parsed(Keys.AnalyticsParamsToRemove)).toHaveLength(19);
  expect(parsed(Keys.UniversalLinkPathTypes)).toEqual({ bookingsDetails: 'account/orders/:bookingId' });
  expect(Object.keys(parsed(Keys.AtolUrl))[0]).toBe('en');
});
