import {
  AuthRequest,
  type AuthSessionResult,
  exchangeCodeAsync,
  makeRedirectUri,
  refreshAsync,
  TokenError,
  type TokenResponse,
} from 'expo-auth-session';
import { Platform } from 'react-native';
import { resolveAddress } from './address';
import type { Credentials, IdentityTenant } from './identityProvider';
import { modalQueue } from './modalQueue';
import { signInAttempt } from './signInAttempt';
import {
  awaitSignInReturn,
  SIGN_IN_RETURN_PATH,
  SIGN_IN_RETURN_SCHEME,
  takeSignInReturn,
} from './signInReturn';
import { signInWindow } from './signInWindow';
import { withinTime } from './withinTime';

type Parameters = Readonly<Record<string, string>>;

const CANCELLED = 'The sign-in was cancelled';
/** How a provider's own page tells that the traveller has left it by its cancel button. */
const CANCELLATION = /^$|aborted|did not authorize/i;
/** Of a renewal: a blocked account stays blocked, under whatever code the provider says so. */
const BLOCKED = /user is blocked/i;
/** Of a way back that doesn't come from the open page. Anybody may have made it, so what else it says is ignored. */
const FOREIGN = 'state_mismatch';
const OPEN_ID = 'openid';
/** In a way back: which page it comes from. */
const STATE = /[?&]state=([^&#]+)/;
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
  if (result.error?.code === FOREIGN) {
    return result.error.message;
  }
  const { error, error_description: description = '' } = result.params;
  if (error === 'access_denied' && CANCELLATION.test(description)) {
    return CANCELLED;
  }
  return description ? `${error}: ${description}` : (result.error?.message ?? 'The sign-in failed');
}

const getRedirectUri = () => makeRedirectUri({ scheme: SIGN_IN_RETURN_SCHEME, path: SIGN_IN_RETURN_PATH });

/** What the provider's page has ended with, turned into credentials. */
async function exchange(
  tenant: IdentityTenant,
  result: AuthSessionResult,
  proofKey: string,
): Promise<Credentials> {
  if (result.type !== 'success') {
    throw new Error(describeFailure(result));
  }
  const { clientId } = tenant;
  const { code } = result.params;
  const proof = { code_verifier: proofKey };
  const reply = exchangeCodeAsync(
    { clientId, code, redirectUri: getRedirectUri(), extraParams: proof },
    endpointsOf(tenant),
  );
  return toCredentials(await withinTime(reply, LONGEST_EXCHANGE));
}

/** Opens the provider's page: authorisation code with a proof key, in the system browser or a popup. */
export async function authorize(tenant: IdentityTenant, parameters: Parameters): Promise<Credentials> {
  const endpoints = endpointsOf(tenant);
  const { clientId, domain } = tenant;
  // Without this scope the provider sends no identity token.
  const scope = [OPEN_ID, parameters.scope].filter(Boolean).join(' ');
  const extraParams = { ...parameters, scope };
  const request = new AuthRequest({ clientId, redirectUri: getRedirectUri(), extraParams });
  if (signInWindow.isClosed()) {
    throw new Error(CANCELLED);
  }
  const canReturnLate = Platform.OS === 'android';
  if (canReturnLate) {
    await request.makeAuthUrlAsync(endpoints);
    const { state, codeVerifier: proofKey = '' } = request;
    // Who stays on the page signs in without it, too.
    await signInAttempt.keep({ domain, state, proofKey }).catch(() => undefined);
  }
  const result = await awaitSignInReturn(() =>
    modalQueue.during(() => request.promptAsync(endpoints, signInWindow.options)),
  );
  if (canReturnLate && result.type === 'success') {
    await signInAttempt.forget().catch(() => undefined);
  }
  return exchange(tenant, result, request.codeVerifier ?? '');
}

/**
 * Android counts the provider's page as closed as soon as the traveller looks at the app, and may end the app meanwhile.
 * The page is still there, and its way back comes when nobody waits for it. This gives what signs in with it, once, and
 * nothing unless it belongs to the last page that was opened.
 */
export async function resume(tenant: IdentityTenant): Promise<(() => Promise<Credentials>) | undefined> {
  const link = takeSignInReturn();
  const attempt = link && (await signInAttempt.read());
  if (!attempt || attempt.domain !== tenant.domain || STATE.exec(link)?.[1] !== attempt.state) {
    return undefined;
  }
  // A code serves once, and Android tells the link that has started the app again when it restarts.
  await signInAttempt.forget();
  const { clientId } = tenant;
  const request = new AuthRequest({ clientId, redirectUri: getRedirectUri(), state: attempt.state });
  return () => exchange(tenant, request.parseReturnUrl(link), attempt.proofKey);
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
