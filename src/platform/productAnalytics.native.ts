import { productAnalytics as played } from './productAnalytics.ts';
import { attempt, loadSdk } from './vendorSdk';

type Parameters = Readonly<Record<string, unknown>>;

function createFirebase(): typeof played {
  const { getAnalytics }: typeof import('@react-native-firebase/analytics') =
    require('@react-native-firebase/analytics');
  const analytics = getAnalytics();
  let defaultParameters: Parameters = {};

  const logEvent = (name: string, parameters?: Parameters) =>
    void attempt(() => analytics.logEvent(name, parameters));
  const forgetDefaultParameters = () => void attempt(() => analytics.setDefaultEventParameters());

  // The SDK keeps them over restarts, but they belong to one run.
  forgetDefaultParameters();

  return {
    logEvent,
    logScreenView: (screen) => logEvent('screen_view', screen),
    // The SDK's own function refuses a whole purchase for one field of another type.
    logPurchase: (purchase) => logEvent('purchase', purchase),

    setDefaultEventParameters(parameters) {
      const entries = Object.entries({ ...defaultParameters, ...parameters });
      defaultParameters = Object.fromEntries(entries.filter(([, value]) => value !== undefined));
      // The SDK adds to what it knows, and on iOS no empty value reaches it: a single one can't be taken back.
      if (Object.values(parameters).includes(undefined)) {
        forgetDefaultParameters();
      }
      void attempt(() => analytics.setDefaultEventParameters(defaultParameters));
    },

    setUserId: (id) => void attempt(() => analytics.setUserId(id)),
    setUserProperty: (name, value) => void attempt(() => analytics.setUserProperty(name, value)),

    /** Here a failure reaches the caller, who tries again. The SDK keeps both over restarts. */
    async setConsent(signals) {
      await analytics.setConsent(signals);
      await analytics.setAnalyticsCollectionEnabled(signals.analytics_storage === true);
    },
  };
}

export const productAnalytics =
  process.env.EXPO_PUBLIC_FIREBASE_ANDROID_FILE &&
  process.env.EXPO_PUBLIC_FIREBASE_IOS_FILE &&
  !process.env.EXPO_PUBLIC_SANDBOX
    ? loadSdk(createFirebase, played)
    : played;
