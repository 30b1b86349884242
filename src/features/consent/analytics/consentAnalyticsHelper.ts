import { type Analytics, AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';

export const ConsentEventAnalyticsKeys = {
  PageShown: 'page_shown',
  ElementClicked: 'element_clicked',
} as const;

export const ConsentPageAnalyticsKeys = {
  Onboarding: 'app_consent',
  Management: 'app_consent_manage',
  UserConsents: 'consent',
} as const;

const shared = () => AnalyticsTrackerApi.getInstance();

/** The events of the consent screens. */
export const consentAnalyticsHelper = {
  logPageShown(analytics: Pick<Analytics, 'log'> = shared()): void {
    void analytics.log(ConsentEventAnalyticsKeys.PageShown, {
      app_screen_name: ConsentPageAnalyticsKeys.Onboarding,
    });
  },

  onboardingElementClicked(action: string, analytics: Pick<Analytics, 'log'> = shared()): void {
    void analytics.log(ConsentEventAnalyticsKeys.ElementClicked, {
      app_screen_name: ConsentPageAnalyticsKeys.Onboarding,
      event_action: action,
    });
  },

  managementElementClicked(
    action: string,
    label: string,
    analytics: Pick<Analytics, 'log'> = shared(),
  ): void {
    void analytics.log(ConsentEventAnalyticsKeys.ElementClicked, {
      app_screen_name: ConsentPageAnalyticsKeys.Management,
      event_action: action,
      event_label: label,
    });
  },

  addConsentsToUser(value: string, analytics: Pick<Analytics, 'setUserProperty'> = shared()): void {
    void analytics.setUserProperty(ConsentPageAnalyticsKeys.UserConsents, value);
  },
};

export type ConsentAnalyticsHelper = typeof consentAnalyticsHelper;
