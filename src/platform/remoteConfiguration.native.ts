import { remoteConfiguration as played } from './remoteConfiguration.ts';
import { loadSdk } from './vendorSdk';
import { withinTime } from './withinTime';

export * from './remoteConfiguration.ts';

function createFirebase(): typeof played {
  const service: typeof import('@react-native-firebase/remote-config') =
    require('@react-native-firebase/remote-config');
  const configuration = service.getRemoteConfig();
  let longestWait = 0;

  return {
    // What is assigned holds at once for the getters; the SDK's functions would first ask the native side.
    async setDefaults(values) {
      configuration.defaultConfig = { ...values };
    },

    async setConfigSettings({ minimumFetchIntervalMillis, fetchTimeoutMillis, longestWaitMillis }) {
      configuration.settings = { minimumFetchIntervalMillis, fetchTimeoutMillis };
      longestWait = longestWaitMillis;
      // Brings back what earlier runs fetched, also what came too late for them.
      await service.activate(configuration);
    },

    async fetchAndActivate() {
      await withinTime(service.fetchConfig(configuration), longestWait);
      await service.activate(configuration);
    },

    getString: (key) => service.getString(configuration, key),
    getBoolean: (key) => service.getBoolean(configuration, key),
    getNumber: (key) => service.getNumber(configuration, key),
  };
}

export const remoteConfiguration =
  process.env.EXPO_PUBLIC_FIREBASE_ANDROID_FILE &&
  process.env.EXPO_PUBLIC_FIREBASE_IOS_FILE &&
  !process.env.EXPO_PUBLIC_SANDBOX
    ? loadSdk(createFirebase, played)
    : played;
