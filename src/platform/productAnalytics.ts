import { telemetry } from './telemetry';

type Parameters = Record<string, unknown>;

let defaultParameters: Parameters = {};
let userProperties: Parameters = {};
let userId: string | null = null;
let consentMode: Readonly<Record<string, boolean>> = {};

function logEvent(name: string, parameters: Parameters = {}): void {
  telemetry.record(
    'analytics',
    { name, parameters: { ...defaultParameters, ...parameters }, userId, userProperties, consentMode },
    consentMode.analytics_storage !== false,
  );
}

/** What the app tells product analytics. On phones a vendor's SDK takes its place (`productAnalytics.native.ts`). */
export const productAnalytics = {
  logEvent,

  logScreenView(screen: { screen_name: string; screen_class: string }): void {
    logEvent('screen_view', screen);
  },

  logPurchase(purchase: Parameters): void {
    logEvent('purchase', purchase);
  },

  /** They go with every later event of this run. */
  setDefaultEventParameters(parameters: Parameters): void {
    defaultParameters = { ...defaultParameters, ...parameters };
  },

  setUserId(id: string | null): void {
    userId = id;
  },

  setUserProperty(name: string, value: string | null): void {
    userProperties = { ...userProperties, [name]: value };
  },

  /** What the service may do with the events. They stay on the device while "analytics_storage" is denied. */
  async setConsent(signals: Readonly<Record<string, boolean>>): Promise<void> {
    consentMode = signals;
  },
};
