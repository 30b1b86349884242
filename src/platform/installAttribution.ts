import { getInstallationId } from './installationId';
import { sandboxPhone } from './sandboxPhone';
import { telemetry } from './telemetry';

export type AttributionData = Readonly<Record<string, unknown>>;
export type ConversionResult = { data?: AttributionData };
export type DeepLinkResult = {
  deepLinkStatus?: string;
  status?: string;
  type?: string;
  data?: AttributionData;
};

type AttributionOptions = {
  devKey: string;
  appId: string;
  isDebug: boolean;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
  /** How long the first launch waits for the answer to the tracking question. */
  timeToWaitForATTUserAuthorization: number;
  manualStart: boolean;
};

type AttributionConsent = {
  isUserSubjectToGDPR: boolean;
  hasConsentForDataUsage: boolean;
  hasConsentForAdsPersonalization: boolean;
};

const getId = () => getInstallationId('install_attribution_id');

const conversionListeners = new Set<(result: ConversionResult) => void>();
const deepLinkListeners = new Set<(result: DeepLinkResult) => void>();
let isRunning = false;
let userId: string | null = null;
let consent: AttributionConsent | undefined;

/** Nothing leaves the device unless the service runs. */
async function report(type: string, content: AttributionData = {}): Promise<void> {
  telemetry.record(type, { ...content, installation: await getId(), userId, consent }, isRunning);
}

function tellDeepLink(result: DeepLinkResult): void {
  for (const listener of deepLinkListeners) {
    listener(result);
  }
}

export const AppsFlyerConsent = {
  forGDPRUser: (
    hasConsentForDataUsage: boolean,
    hasConsentForAdsPersonalization: boolean,
  ): AttributionConsent => ({
    isUserSubjectToGDPR: true,
    hasConsentForDataUsage,
    hasConsentForAdsPersonalization,
  }),
};

/**
 * The service that tells which advertisement led to an installation, and what a short link leads to. It has the
 * operations of the vendor's SDK, which takes its place on phones (`installAttribution.native.ts`).
 */
export const installAttribution = {
  /** Tells of every answer until the returned function is called. */
  onInstallConversionData(listener: (result: ConversionResult) => void): () => void {
    conversionListeners.add(listener);
    return () => conversionListeners.delete(listener);
  },

  /** Tells of every short link that was resolved, until the returned function is called. */
  onDeepLink(listener: (result: DeepLinkResult) => void): () => void {
    deepLinkListeners.add(listener);
    return () => deepLinkListeners.delete(listener);
  },

  async initSdk(_options: AttributionOptions): Promise<void> {
    sandboxPhone.onDelivery('deepLink', tellDeepLink);
    sandboxPhone.onDelivery('conversion', (data) => {
      for (const listener of conversionListeners) {
        listener({ data });
      }
    });
  },

  /** Android resolves the link that opened the app only when asked. */
  async performOnDeepLinking(): Promise<void> {},

  async startSdk(): Promise<void> {
    isRunning = true;
    await report('attribution_start');
  },

  async stop(isStopped: boolean): Promise<void> {
    isRunning = !isStopped;
  },

  async logEvent(name: string, values: AttributionData | null): Promise<void> {
    await report('attribution_event', { name, values });
  },

  getAppsFlyerUID(callback: (error: unknown, id?: string) => void): void {
    getId().then((id) => callback(undefined, id), callback);
  },

  setConsentData(newConsent: AttributionConsent): void {
    consent = newConsent;
  },

  /** Without an id it forgets the account. */
  setCustomerUserId(newUserId: string | null): void {
    userId = newUserId;
  },

  /** Resolves a short link, which here carries in its query what it leads to. */
  performOnAppAttribution(
    address: string,
    onSuccess: () => void,
    onFailure: (error: { message: string }) => void,
  ): void {
    if (!URL.canParse(address)) {
      onFailure({ message: `No address: ${address}` });
      return;
    }
    const data = { ...Object.fromEntries(new URL(address).searchParams), link: address };
    tellDeepLink({ deepLinkStatus: 'FOUND', status: 'success', type: 'onDeepLinking', data });
    onSuccess();
  },
};
