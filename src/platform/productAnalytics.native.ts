import { productAnalytics as played } from './productAnalytics.ts';
import { attempt, loadSdk } from './vendorSdk';

type Parameters = Readonly<Record<string, unknown>>;
type Entry = [name: string, value: unknown];

/** What the service takes of an event, default parameters included. It drops the others without a word. */
const MOST_PARAMETERS = 25;

const saysSomething = ([, value]: Entry) => value !== undefined && value !== '' && value !== 'null';
/** Where an installation came from stands in every event. */
const isOfTheEvent = ([name]: Entry) => !name.startsWith('mmp_');

/** The defaults that the SDK itself adds to every event, those that it logs unasked included. */
const selectLasting = (parameters: Parameters): Parameters =>
  Object.fromEntries(
    Object.entries(parameters).filter((entry) => saysSomething(entry) && isOfTheEvent(entry)),
  );

/** Of an event with too much, what says least goes first. */
function selectWhatFits(own: Parameters, defaults: Parameters): Parameters {
  // Its own come first.
  let entries: Entry[] = Object.entries({ ...own, ...defaults, ...own });
  for (const isOfUse of [saysSomething, isOfTheEvent]) {
    if (entries.length > MOST_PARAMETERS) {
      entries = entries.filter(isOfUse);
    }
  }
  const lasting = selectLasting(defaults);
  const others = entries.filter(([name]) => !(name in lasting));
  const room = MOST_PARAMETERS - Object.keys(lasting).length;
  return Object.fromEntries([...entries.filter(([name]) => name in lasting), ...others.slice(0, room)]);
}

function createFirebase(): typeof played {
  const { getAnalytics }: typeof import('@react-native-firebase/analytics') =
    require('@react-native-firebase/analytics');
  const analytics = getAnalytics();
  let defaultParameters: Parameters = {};
  const userProperties = new Map<string, string | null>();
  let userId: string | null = null;

  const logEvent = (name: string, parameters?: Parameters) =>
    void attempt(() => analytics.logEvent(name, selectWhatFits(parameters ?? {}, defaultParameters)));
  const forgetDefaultParameters = () => void attempt(() => analytics.setDefaultEventParameters());

  const tellUserId = () => void attempt(() => analytics.setUserId(userId));
  const tellUserProperty = (value: string | null, name: string) =>
    void attempt(() => analytics.setUserProperty(name, value));

  // The SDK keeps them over restarts, but they belong to one run.
  forgetDefaultParameters();

  return {
    logEvent,
    logScreenView: (screen) => logEvent('screen_view', screen),
    // The SDK's own function refuses a whole purchase for one field of another type.
    logPurchase: (purchase) => logEvent('purchase', purchase),

    setDefaultEventParameters(parameters) {
      const earlier = selectLasting(defaultParameters);
      const entries = Object.entries({ ...defaultParameters, ...parameters });
      defaultParameters = Object.fromEntries(entries.filter(([, value]) => value !== undefined));
      const lasting = selectLasting(defaultParameters);
      // The SDK adds to what it knows, and on iOS no empty value reaches it: a single one can't be taken back.
      if (Object.keys(earlier).some((name) => !(name in lasting))) {
        forgetDefaultParameters();
      }
      void attempt(() => analytics.setDefaultEventParameters(lasting));
    },

    setUserId(id) {
      userId = id;
      tellUserId();
    },

    setUserProperty(name, value) {
      userProperties.set(name, value);
      tellUserProperty(value, name);
    },

    /** Here a failure reaches the caller, who tries again. The SDK keeps both over restarts. */
    async setConsent(signals) {
      await analytics.setConsent(signals);
      await analytics.setAnalyticsCollectionEnabled(signals.analytics_storage === true);
      // What it was told of the traveller while it was off, it has dropped.
      if (signals.analytics_storage) {
        tellUserId();
        userProperties.forEach(tellUserProperty);
      }
    },
  };
}

export const productAnalytics =
  process.env.EXPO_PUBLIC_FIREBASE_ANDROID_FILE &&
  process.env.EXPO_PUBLIC_FIREBASE_IOS_FILE &&
  !process.env.EXPO_PUBLIC_SANDBOX
    ? loadSdk(createFirebase, played)
    : played;
