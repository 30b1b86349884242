import { getAnalyticsUserId } from '../consent/getAnalyticsUserId';
import { LoggingDataLevelTypes, LoggingDataTypes } from '../developerLog/loggingVocabulary';
import { sendToDeveloperLog } from '../developerLog/sendToDeveloperLog';
import { adaptLogAttributes } from '../errorMonitoring/adaptLogAttributes';
import type { AdaptedParameters, AnalyticsParameters, AnalyticsTracker } from './analyticsTracker';
import { AnalyticsTrackerFirebase } from './analyticsTrackerFirebase';
import { AnalyticsTrackerSentry } from './analyticsTrackerSentry';

type Kept = { given?: AnalyticsParameters; told: AdaptedParameters };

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

  /** What trackers keep: as the callers set it, and as the trackers know it. */
  private readonly tags: Kept = { told: {} };
  private readonly defaultParameters: Kept = { told: {} };
  private userId: string | null | undefined;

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
    const adapted = this.keep(this.defaultParameters, parameters);
    await this.tellAll((tracker) => tracker.setDefaultEventParameters?.(adapted));
  }

  async setTags(tags?: AnalyticsParameters): Promise<void> {
    this.sendEvent('Tags', LoggingDataTypes.Analytics, tags);
    const adapted = this.keep(this.tags, tags);
    await this.tellAll((tracker) => tracker.setTags(adapted));
  }

  /** Trackers learn the id only with the traveller's consent. */
  async setUserId(id: string | null): Promise<void> {
    this.userId = id;
    const userId = getAnalyticsUserId(id);
    this.sendEvent('User Id', LoggingDataTypes.UserProperty, { id, userId });
    await this.tellAll((tracker) => tracker.setUserId(userId));
  }

  async setUserProperty(name: string, value: string): Promise<void> {
    this.sendEvent('User Property', LoggingDataTypes.UserProperty, { name, value });
    await this.tellAll((tracker) => tracker.setUserProperty(name, value));
  }

  /**
   * Replaces the modifiers. They run in their order over event parameters, default parameters and tags. Trackers learn
   * anew what they keep: consents that were withdrawn don't cover it any more.
   */
  setModifiers(modifiers: readonly ParameterModifier[]): void {
    this.modifiers = modifiers;
    const [parameters, tags] = [this.keep(this.defaultParameters), this.keep(this.tags)];
    void this.tellAll((tracker) => tracker.setDefaultEventParameters?.(parameters));
    void this.tellAll((tracker) => tracker.setTags(tags));
    if (this.userId !== undefined) {
      const userId = getAnalyticsUserId(this.userId);
      void this.tellAll((tracker) => tracker.setUserId(userId));
    }
  }

  normaliseParameters(parameters?: AnalyticsParameters): AdaptedParameters {
    return parameters
      ? adaptLogAttributes(this.modifiers.reduce((previous, modify) => modify(previous), parameters))
      : {};
  }

  private sendEvent(action: string, dataType: LoggingDataTypes, properties?: AnalyticsParameters): void {
    sendToDeveloperLog(action, dataType, LoggingDataLevelTypes.Info, properties);
  }

  /** Gives what trackers must know now; without a value stands what they have to forget. */
  private keep(kept: Kept, changes?: AnalyticsParameters): AdaptedParameters {
    kept.given = changes ? { ...kept.given, ...changes } : kept.given;
    const forgotten = Object.fromEntries(Object.keys(kept.told).map((name) => [name, undefined]));
    kept.told = { ...forgotten, ...this.normaliseParameters(kept.given) };
    return kept.told;
  }

  private async tellAll(tell: (tracker: AnalyticsTracker) => Promise<void> | undefined): Promise<void> {
    await Promise.all(this.trackers.map(tell));
  }
}

export type Analytics = Pick<AnalyticsTrackerApi, keyof AnalyticsTrackerApi>;
