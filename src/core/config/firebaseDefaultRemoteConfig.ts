import type { RemoteConfigurationValue } from '../../platform/remoteConfiguration';
import { backEndDefaults } from './defaults/backEndDefaults';
import { featureDefaults } from './defaults/featureDefaults';
import { webPageDefaults } from './defaults/webPageDefaults';
import type { FirebaseRemoteConfigKey, FirebaseRemoteConfigKeys as Keys } from './firebaseRemoteConfigKeys';

/** These read as off or empty. */
type KeyWithoutDefault =
  | typeof Keys.AwinIntegration
  | typeof Keys.IsCheckoutFareScreenEnabled
  | typeof Keys.IsNativeCheckoutEnabled
  | typeof Keys.DpBlockingRules
  | typeof Keys.FlightFunnelV2Enabled
  | typeof Keys.TripDetailsLocalMockedResponse;

const readByEarlierVersions = {
  feature_android_flight_result: false,
  feature_android_flight_details: false,
  feature_ios_flight_result: false,
  sign_in_with_apple_enabled: true,
  sign_in_with_facebook_enabled: true,
  sign_in_with_google_enabled: true,
  plus_prospect_use_case_enabled: false,
  trips_bff: false,
};

/** What remote configuration answers until values were fetched: the app works with these alone. */
export const FirebaseDefaultRemoteConfig: Readonly<Record<string, RemoteConfigurationValue>> = {
  ...backEndDefaults,
  ...webPageDefaults,
  ...featureDefaults,
  ...readByEarlierVersions,
} satisfies Record<Exclude<FirebaseRemoteConfigKey, KeyWithoutDefault>, RemoteConfigurationValue>;

/** The app's own structure, for readers that can do nothing with the one in force. */
export const readDefaultAsJson = (key: string): unknown =>
  JSON.parse(String(FirebaseDefaultRemoteConfig[key]));
