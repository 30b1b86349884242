import type { HttpResponse } from '../../../platform/httpClient';
import { DistributedSessionConstants } from '../../networking/tokens/distributedSessionConstants';
import { encryptedStorageMPTokenProvider } from '../../networking/tokens/encryptedStorageMPTokenProvider';
import { AnalyticsTrackerApi } from '../../services/analytics/analyticsTrackerApi';
import { ErrorMonitoringApi } from '../../services/errorMonitoring/errorMonitoringApi';
import { jwtTokenDecoder } from '../../services/tools/jwtTokenDecoder';
import { MembershipClaims } from '../session/mptUserSubscriptionRetriever';
import { onSessionUpdate } from '../session/onSessionUpdate';
import type { Interceptor } from './interceptor';

const NAME = 'MpTokenResponseSuccessInterceptor';

type Reply = Pick<HttpResponse, 'headers' | 'config'>;

const record = (step: string, error: unknown) =>
  void ErrorMonitoringApi.getInstance().recordErrorByName(`${NAME}.${step}`, { error: String(error) });

function getToken({ headers }: Reply): string {
  return headers[DistributedSessionConstants.MPTokenHeader] ?? '';
}

function tellAnalytics(token: string): void {
  const claims = jwtTokenDecoder.decode(token);
  const proposed = claims[MembershipClaims.Proposed];
  void AnalyticsTrackerApi.getInstance().setDefaultEventParameters({
    user_session_id: claims.id,
    user_uid: claims.uuid,
    user_subscribed_program_id: claims[MembershipClaims.Subscribed] ?? '',
    user_proposed_program_id: Array.isArray(proposed) ? proposed.join('|') : '',
  });
}

/** Any of our back ends may answer with a renewed multipurpose token. It is kept, and what it says is spread. */
export const mpTokenResponseSuccessInterceptor: Interceptor<Reply> = {
  shouldHandle(response) {
    try {
      return !response.config.isForeign && getToken(response).length > 0;
    } catch (error) {
      record('ShouldHandle', error);
      return false;
    }
  },

  async handle(response) {
    try {
      const token = getToken(response);
      if (!token) {
        return;
      }
      await encryptedStorageMPTokenProvider.set(token);
      await onSessionUpdate();
      tellAnalytics(token);
    } catch (error) {
      record('Handle', error);
      throw error;
    }
  },
};
