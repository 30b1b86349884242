import {
  AuthRequest,
  type AuthSessionResult,
  exchangeCodeAsync,
  makeRedirectUri,
  refreshAsync,
  TokenError,
  type TokenResponse,
} from 'expo-auth-session';
import { resolveAddress } from './address';
import type { Credentials, IdentityTenant } from './identityProvider';
import { modalQueue } from './modalQueue';
import { SIGN_IN_RETURN_PATH, SIGN_IN_RETURN_SCHEME } from './signInReturn';
import { withinTime } from './withinTime';

type Parameters = Readonly<Record<string, string>>;

const CANCELLED = 'The sign-in was cancelled';
/** How a provider's own page tells that the traveller has left it by its cancel button. */
const CANCELLATION = /^$|aborted|did not authorize/i;
/** Of a renewal: a blocked account stays blocked, under whatever code the provider says so. */
const BLOCKED = /user is blocked/i;
const OPEN_ID = 'openid';
/** Meanwhile the traveller looks at a loader. */
const LONGEST_EXCHANGE = 30_000;

const endpointsOf = ({ domain }: IdentityTenant) => ({
  authorizationEndpoint: resolveAddress(`https://${domain}/authorize`),
  tokenEndpoint: resolveAddress(`https://${domain}/oauth/token`),
});

function toCredentials({
  accessToken,
  idToken,
  refreshToken,
  issuedAt,
  expiresIn,
}: TokenResponse): Credentials {
  if (!accessToken) {
    throw new Error('The identity provider sent no access token');
  }
  return { accessToken, idToken, refreshToken, expiresAt: expiresIn && issuedAt + expiresIn };
}

/** Why there is no code. A page that was closed, or left by its cancel button, counts as cancelled. */
function describeFailure(result: AuthSessionResult): string {
  if (result.type !== 'error') {
    return CANCELLED;
  }
  const { error, error_description: description = '' } = result.params;
  if (error === 'access_denied' && CANCELLATION.test(description)) {
    return CANCELLED;
  }
  return description ? `${error}: ${description}` : (result.error?.message ?? 'The sign-in failed');
}

/** Opens the provider's page: authorisation code with a proof key, in the system browser or a popup. */
export async function authorize(tenant: IdentityTenant, parameters: Parameters): Promise<Credentials> {
  const endpoints = endpointsOf(tenant);
  const { clientId } = tenant;
  const redirectUri = makeRedirectUri({ scheme: SIGN_IN_RETURN_SCHEME, path: SIGN_IN_RETURN_PATH });
  // Without this scope the provider sends no identity token.
  const scope = [OPEN_ID, parameters.scope].filter(Boolean).join(' ');
  const request = new AuthRequest({ clientId, redirectUri, extraParams: { ...parameters, scope } });
  const result = await modalQueue.during(() => request.promptAsync(endpoints));
  if (result.type !== 'success') {
    throw new Error(describeFailure(result));
  }
  const proof = { code_verifier: request.codeVerifier ?? '' };
  const { code } = result.params;
  const exchange = exchangeCodeAsync({ clientId, code, redirectUri, extraParams: proof }, endpoints);
  return toCredentials(await withinTime(exchange, LONGEST_EXCHANGE));
}

/** A refusal names the refresh token; any other failure (no connection) says nothing about the session. */
export async function renew(
  tenant: IdentityTenant,
  refreshToken: string,
  parameters: Parameters,
): Promise<Credentials> {
  const { clientId } = tenant;
  try {
    return toCredentials(
      await refreshAsync({ clientId, refreshToken, extraParams: { ...parameters } }, endpointsOf(tenant)),
    );
  } catch (error) {
    if (
      error instanceof TokenError &&
      (error.code === 'invalid_grant' || BLOCKED.test(error.description ?? ''))
    ) {
      throw new Error(`An error occurred while trying to use the refresh token: ${error.description}`);
    }
    throw error;
  }
}
