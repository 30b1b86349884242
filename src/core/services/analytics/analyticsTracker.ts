export type AnalyticsParameters = Readonly<Record<string, unknown>>;
/** What a tracker receives: every value is a text. */
export type AdaptedParameters = Readonly<Record<string, string | undefined>>;

/** A service that takes the app's product analytics. The optional operations are left out where it has none. */
export interface AnalyticsTracker {
  log(event: string, parameters?: AdaptedParameters): Promise<void>;
  logScreenView(screenName: string, screenClass: string): Promise<void>;
  setTags(tags?: AdaptedParameters): Promise<void>;
  setUserId(id: string | null): Promise<void>;
  setUserProperty(name: string, value: string): Promise<void>;
  logPurchase?(purchase: AnalyticsParameters): Promise<void>;
  setDefaultEventParameters?(parameters: AdaptedParameters): Promise<void>;
}
