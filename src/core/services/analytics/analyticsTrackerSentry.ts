import { errorTracking } from '../../../platform/errorTracking';
import type { AdaptedParameters, AnalyticsTracker } from './analyticsTracker';

/** Lets error reports tell who was where when something failed. */
export class AnalyticsTrackerSentry implements AnalyticsTracker {
  private static instance: AnalyticsTrackerSentry | undefined;

  static getInstance(): AnalyticsTrackerSentry {
    AnalyticsTrackerSentry.instance ??= new AnalyticsTrackerSentry();
    return AnalyticsTrackerSentry.instance;
  }

  constructor(private readonly tracking = errorTracking) {}

  /** Events say nothing about errors. */
  async log(): Promise<void> {}

  async logScreenView(screenName: string, screenClass: string): Promise<void> {
    this.tracking.addBreadcrumb({
      category: 'screenView',
      level: 'info',
      message: screenName,
      type: screenClass,
    });
  }

  async setTags(tags: AdaptedParameters = {}): Promise<void> {
    for (const [name, value] of Object.entries(tags)) {
      this.tracking.setTag(name, value);
    }
  }

  async setUserId(id: string | null): Promise<void> {
    this.tracking.setUser({ id });
  }

  /** As a tag, reports can be searched by it. */
  async setUserProperty(name: string, value: string): Promise<void> {
    this.tracking.setTag(name, value);
  }
}
