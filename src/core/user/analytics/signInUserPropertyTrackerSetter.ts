import { type Analytics, AnalyticsTrackerApi } from '../../services/analytics/analyticsTrackerApi';
import { AuthenticationUserProperty } from './authenticationUserProperty';
import { updateAttributionUserId } from './updateAttributionUserId';

export class SignInUserPropertyTrackerSetter {
  constructor(
    private readonly analytics: Pick<
      Analytics,
      'setUserId' | 'setUserProperty' | 'setTags'
    > = AnalyticsTrackerApi.getInstance(),
    private readonly updateAttribution = updateAttributionUserId,
  ) {}

  set(loginType: string, loggedIn: string, userId: string | undefined, isBeta: boolean): void {
    void this.analytics.setUserProperty(AuthenticationUserProperty.LoggedIn, loggedIn);
    void this.analytics.setUserProperty(AuthenticationUserProperty.LoginType, loginType);
    void this.analytics.setUserId(userId ?? null);
    void this.analytics.setTags({ isBeta: String(isBeta) });
    this.updateAttribution(userId);
  }
}
