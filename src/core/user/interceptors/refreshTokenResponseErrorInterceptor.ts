import {
  type HttpRequestConfiguration,
  type HttpResponse,
  httpClient,
  isTransportError,
} from '../../../platform/httpClient';
import { getErrorMessage } from '../../errorMessage';
import { NetworkingClientErrorCodes } from '../../networking/client/networkingClientErrorCodes';
import { DistributedSessionConstants } from '../../networking/tokens/distributedSessionConstants';
import { encryptedAuthenticationTokenProvider } from '../../networking/tokens/encryptedAuthenticationTokenProvider';
import { ErrorMonitoringApi } from '../../services/errorMonitoring/errorMonitoringApi';
import { UserNetworkingClientServiceProvider } from '../account/userNetworkingClientServiceProvider';
import { AuthError, AuthenticationExpiredError } from '../session/authError';
import { getValidCredentials } from '../session/getValidCredentials';
import { signOut } from '../session/signOut';
import { Auth0Service } from '../signIn/auth0Service';
import { userAuthenticationStoreHandler } from '../userSession';
import { getNetworkResponseErrorStatusCode } from './getNetworkResponseErrorStatusCode';
import type { Interceptor } from './interceptor';

const NAME = 'RefreshTokenResponseErrorInterceptor';
const HANDLED_STATUSES: readonly number[] = [NetworkingClientErrorCodes.Unauthorized];

const record = (step: string, error: unknown) =>
  void ErrorMonitoringApi.getInstance().recordErrorByName(NAME, { step, error: String(error) });

const configurationOf = (failure: unknown): HttpRequestConfiguration | undefined =>
  isTransportError(failure) ? failure.config : undefined;

/** The traveller's token, where the request was made with it. A refusal of any other says nothing about the session. */
const sentTokenOf = ({ headers }: HttpRequestConfiguration): string | undefined =>
  headers?.Authorization ? String(headers.Authorization).replace(/^bearer /i, '') : undefined;

async function sendOnceMore(configuration: HttpRequestConfiguration): Promise<HttpResponse> {
  const refusedToken = sentTokenOf(configuration);
  await getValidCredentials({
    getCredentials: () => Auth0Service.getInstance().getCredentials(refusedToken),
  });
  const token = await encryptedAuthenticationTokenProvider.get();
  if (!token) {
    throw new AuthenticationExpiredError(AuthError.NO_NEW_TOKEN);
  }
  return httpClient.request({
    ...configuration,
    retry: true,
    endsSession: configuration.endsSession ?? refusedToken !== undefined,
    headers: {
      ...configuration.headers,
      Authorization: token,
      [DistributedSessionConstants.KestTokenHeader]: await encryptedAuthenticationTokenProvider.get(true),
    },
  });
}

async function endSession({ headers }: HttpRequestConfiguration): Promise<never> {
  record('onHandleFailedRetry', new Error('Call retry failed'));
  // On a slow network the refusal may come when somebody has signed in anew. A sign-in under way cleans up itself.
  const isSameSession = headers?.Authorization === (await encryptedAuthenticationTokenProvider.get());
  if (isSameSession && (await userAuthenticationStoreHandler.userExists())) {
    await signOut();
  }
  throw new Error('Session has been cleared');
}

/** Answers an expired session: renews it and sends the request once more. Refused again with its token, it signs out. */
export const refreshTokenResponseErrorInterceptor: Interceptor<unknown, HttpResponse> = {
  shouldHandle(failure) {
    try {
      const status = getNetworkResponseErrorStatusCode(failure);
      const { url, isForeign } = configurationOf(failure) ?? {};
      // There a refusal means that the old password is wrong.
      const isPasswordChange = url?.includes(UserNetworkingClientServiceProvider.ChangePassword().path);
      return Boolean(url) && !isForeign && !isPasswordChange && HANDLED_STATUSES.includes(status);
    } catch (error) {
      record('ShouldHandle', error);
      return false;
    }
  },

  async handle(failure) {
    const configuration = configurationOf(failure) ?? {};
    if (configuration.isSameSession?.() === false) {
      // Sent once more, it would take what was meant for the last traveller's account to the next one's.
      throw failure;
    }
    if (configuration.retry) {
      return configuration.endsSession ? endSession(configuration) : Promise.reject(failure);
    }
    try {
      return await sendOnceMore(configuration);
    } catch (error) {
      if (!(error instanceof AuthenticationExpiredError)) {
        record('Handle', error);
      }
      throw new Error(`Interceptor error: ${getErrorMessage(error)}`);
    }
  },
};
