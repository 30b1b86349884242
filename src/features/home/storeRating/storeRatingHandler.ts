import { getErrorMessage } from '../../../core/errorMessage';
import { type Analytics, AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { storeReview } from '../../../platform/storeReview';

export class StoreRatingHandler {
  constructor(
    private readonly analytics: Pick<Analytics, 'log'> = AnalyticsTrackerApi.getInstance(),
    private readonly review: Pick<typeof storeReview, 'request'> = storeReview,
  ) {}

  /** Tells whether the phone could ask for stars. */
  request(): Promise<boolean> {
    return this.review.request();
  }

  async requestAndTrack(app_screen_name: string, event_action: string): Promise<void> {
    const event_label = await this.request().then(
      (isShown) => (isShown ? 'shown' : 'not_shown'),
      (error: unknown) => `error: ${getErrorMessage(error)}`,
    );
    void this.analytics.log('native_review_popup', { event_label, app_screen_name, event_action });
  }
}

export const storeRatingHandler = new StoreRatingHandler();
