import { getAnalyticsUserId } from '../consent/getAnalyticsUserId';
import { LoggingDataLevelTypes, LoggingDataTypes } from '../developerLog/loggingVocabulary';
import { sendToDeveloperLog } from '../developerLog/sendToDeveloperLog';
import { adaptLogAttributes } from '../errorMonitoring/adaptLogAttributes';
import type { AdaptedParameters, AnalyticsParameters, AnalyticsTracker } from './analyticsTracker';
import { AnalyticsTrackerFirebase } from './analyticsTrackerFirebase';
import { AnalyticsTrackerSentry } from './analyticsTrackerSentry';

/** Changes what trackers learn, for instance to what the traveller has consented to. */
export type ParameterModifier = (parameters: AnalyticsParameters) => AnalyticsParameters;

/**
 * The one way to product analytics. Every call goes to all trackers and, as the caller made it, to the
 * developer log. Callers don't wait for it.
 */
export class AnalyticsTrackerApi {
  private static instance: AnalyticsTrackerApi | undefined;

  static getInstance(): AnalyticsTrackerApi {
    AnalyticsTrackerApi.instance ??= AnalyticsTrackerApi.createInstance([]);
    return AnalyticsTrackerApi.instance;
  }

  static createInstance(modifiers: readonly ParameterModifier[]): AnalyticsTrackerApi {
    return new AnalyticsTrackerApi(
      [AnalyticsTrackerFirebase.getInstance(), AnalyticsTrackerSentry.getInstance()],
      modifiers,
    );
  }

  /** As the callers set them, and as the trackers know them. */
  private tags: AnalyticsParameters | undefined;
  private toldTags: AdaptedParameters = {};

  constructor(
    private readonly trackers: readonly AnalyticsTracker[],
    private modifiers: readonly ParameterModifier[] = [],
  ) {}

  async log(event: string, parameters?: AnalyticsParameters): Promise<void> {
    this.sendEvent('Log Event', LoggingDataTypes.Analytics, { event, parameters });
    const adapted = this.normaliseParameters(parameters);
    await this.tellAll((tracker) => tracker.log(event, adapted));
  }

  async logScreenView(screenName: string, screenClass: string): Promise<void> {
    this.sendEvent('Log Screen View', LoggingDataTypes.Screen, { screenName, screenClass });
    await this.tellAll((tracker) => tracker.logScreenView(screenName, screenClass));
  }

  async logPurchase(purchase: AnalyticsParameters): Promise<void> {
    this.sendEvent('Log Purchase', LoggingDataTypes.Analytics, purchase);
    await this.tellAll((tracker) => tracker.logPurchase?.(purchase));
  }

  /** They go with every later event. */
  async setDefaultEventParameters(parameters?: AnalyticsParameters): Promise<void> {
    this.sendEvent('Default Event Parameters', LoggingDataTypes.Analytics, parameters);
    const adapted = this.normaliseParameters(parameters);
    await this.tellAll((tracker) => tracker.setDefaultEventParameters?.(adapted));
  }

  async setTags(tags?: AnalyticsParameters): Promise<void> {
    this.sendEvent('Tags', LoggingDataTypes.Analytics, tags);
    this.tags = tags ? { ...this.tags, ...tags } : this.tags;
    await this.tellTags();
  }

  /** Trackers learn the id only with the traveller's consent. */
  async setUserId(id: string | null): Promise<void> {
    const userId = getAnalyticsUserId(id);
    this.sendEvent('User Id', LoggingDataTypes.UserProperty, { id, userId });
    await this.tellAll((tracker) => tracker.setUserId(userId));
  }

  async setUserProperty(name: string, value: string): Promise<void> {
    this.sendEvent('User Property', LoggingDataTypes.UserProperty, { name, value });
    await this.tellAll((tracker) => tracker.setUserProperty(name, value));
  }

  /** Replaces the modifiers. They run in their order over event parameters, default parameters and tags. */
  setModifiers(modifiers: readonly ParameterModifier[]): void {
    this.modifiers = modifiers;
    void this.tellTags();
  }

  normaliseParameters(parameters?: AnalyticsParameters): AdaptedParameters {
    return parameters
      ? adaptLogAttributes(this.modifiers.reduce((previous, modify) => modify(previous), parameters))
      : {};
  }

  private sendEvent(action: string, dataType: LoggingDataTypes, properties?: AnalyticsParameters): void {
    sendToDeveloperLog(action, dataType, LoggingDataLevelTypes.Info, properties);
  }

  /** Trackers keep tags, so they are told too which ones the traveller's consents don't allow any more. */
  private async tellTags(): Promise<void> {
    const withdrawn = Object.fromEntries(Object.keys(this.toldTags).map((name) => [name, undefined]));
    const tags = { ...withdrawn, ...this.normaliseParameters(this.tags) };
    this.toldTags = tags;
    await this.tellAll((tracker) => tracker.setTags(tags));
  }

  private async tellAll(tell: (tracker: AnalyticsTracker) => Promise<void> | undefined): Promise<void> {
    await Promise.all(this.trackers.map(tell));
  }
}

export type Analytics = Pick<AnalyticsTrackerApi, keyof AnalyticsTrackerApi>;
