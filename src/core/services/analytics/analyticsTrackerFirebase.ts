import { productAnalytics } from '../../../platform/productAnalytics';
import type { AdaptedParameters, AnalyticsParameters, AnalyticsTracker } from './analyticsTracker';

export class AnalyticsTrackerFirebase implements AnalyticsTracker {
  private static instance: AnalyticsTrackerFirebase | undefined;

  static getInstance(): AnalyticsTrackerFirebase {
    AnalyticsTrackerFirebase.instance ??= new AnalyticsTrackerFirebase();
    return AnalyticsTrackerFirebase.instance;
  }

  constructor(private readonly analytics = productAnalytics) {}

  async log(event: string, parameters?: AdaptedParameters): Promise<void> {
    this.analytics.logEvent(event, parameters);
  }

  async logScreenView(screenName: string, screenClass: string): Promise<void> {
    this.analytics.logScreenView({ screen_name: screenName, screen_class: screenClass });
  }

  async logPurchase(purchase: AnalyticsParameters): Promise<void> {
    this.analytics.logPurchase(purchase);
  }

  async setDefaultEventParameters(parameters: AdaptedParameters): Promise<void> {
    this.analytics.setDefaultEventParameters(parameters);
  }

  async setTags(tags: AdaptedParameters = {}): Promise<void> {
    for (const [name, value] of Object.entries(tags)) {
      this.analytics.setUserProperty(name, value ?? null);
    }
  }

  async setUserId(id: string | null): Promise<void> {
    this.analytics.setUserId(id);
  }

  async setUserProperty(name: string, value: string): Promise<void> {
    this.analytics.setUserProperty(name, value);
  }
}
