import { AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';

export const languageAndCountryTrackingHelper = {
  logContinue(): void {
    void AnalyticsTrackerApi.getInstance().log('change_language_click', { event_action: 'continue' });
  },
  logChange(newLocale: string, oldLocale: string): void {
    void AnalyticsTrackerApi.getInstance().log('change_language_click', {
      new_lang: newLocale,
      old_lang: oldLocale,
    });
  },
};
