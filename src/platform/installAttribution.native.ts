import { clock } from './clock';
import { type DeepLinkResult, installAttribution as played } from './installAttribution.ts';
import { isAttributionSetUp, loadSdk } from './vendorSdk';

export * from './installAttribution.ts';

/** So long the same link counts as resolved twice, by the SDK itself and for the app. */
const REPETITION_MILLISECONDS = 5000;

/** Without a callback the SDK writes the answer to the console. */
const ignore = () => undefined;

function withoutRepetitions(tell: (result: DeepLinkResult) => void): (result: DeepLinkResult) => void {
  let last: { link: unknown; time: number } | undefined;
  return (result) => {
    const link = result.data?.link;
    const time = clock.now();
    if (link && link === last?.link && time - last.time < REPETITION_MILLISECONDS) {
      return;
    }
    last = { link, time };
    tell(result);
  };
}

function createAppsFlyer(): typeof played {
  const { default: appsFlyer }: typeof import('react-native-appsflyer') = require('react-native-appsflyer');

  async function stop(isStopped: boolean): Promise<void> {
    appsFlyer.disableAdvertisingIdentifier(isStopped);
    appsFlyer.stop(isStopped, ignore);
  }

  return {
    onInstallConversionData: (listener) =>
      appsFlyer.onInstallConversionData(({ data }) =>
        // Its types say text, its native parts send a truth value.
        listener({ data: data && { ...data, is_first_launch: String(data.is_first_launch) === 'true' } }),
      ),

    onDeepLink(listener) {
      const tell = withoutRepetitions(listener);
      return appsFlyer.onDeepLink((result) =>
        tell(result.deepLinkStatus === 'ERROR' ? { ...result, deepLinkStatus: 'Error' } : result),
      );
    },

    async initSdk(options) {
      // Until it is started, it only resolves links.
      appsFlyer.disableAdvertisingIdentifier(true);
      const domain = process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN;
      if (domain) {
        // Of itself it knows only those of its vendor.
        appsFlyer.setOneLinkCustomDomains([domain], ignore, ignore);
      }
      await appsFlyer.initSdk(options);
    },

    performOnDeepLinking: async () => appsFlyer.performOnDeepLinking(),

    async startSdk() {
      // Once stopped it stays silent, whatever is started.
      await stop(false);
      appsFlyer.startSdk();
    },

    stop,

    async logEvent(name, values) {
      await appsFlyer.logEvent(name, values ?? {});
    },

    getAppsFlyerUID: (callback) => appsFlyer.getAppsFlyerUID(callback),
    setConsentData: (consent) => appsFlyer.setConsentData(consent),
    setCustomerUserId: (userId) => appsFlyer.setCustomerUserId(userId ?? '', ignore),

    performOnAppAttribution: (address, onSuccess, onFailure) =>
      appsFlyer.performOnAppAttribution(address, onSuccess, (error?: Error | string) =>
        onFailure({ message: typeof error === 'string' ? error : String(error?.message) }),
      ),
  };
}

export const installAttribution = isAttributionSetUp() ? loadSdk(createAppsFlyer, played) : played;
