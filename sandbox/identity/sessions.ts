import type { Account } from '../accounts';
import type { Sandbox } from '../state';
import { inSeconds, issueToken, readToken } from '../tokens';

export const ACCESS_TOKEN_LIFETIME = 3600;
const IDENTITY_TOKEN_LIFETIME = 36_000;

export function issueAccessToken(account: Account): string {
  return issueToken({ use: 'access', sub: account.id, exp: inSeconds(ACCESS_TOKEN_LIFETIME) });
}

export function issueRefreshToken(account: Account): string {
  return issueToken({ use: 'refresh', sub: account.id });
}

/** Says who signed in and how. */
export function issueIdentityToken(account: Account, clientId: string, nonce?: string): string {
  const { email, strategy, confirmed, profile } = account;
  return issueToken({
    sub: `${strategy}|${account.id}`,
    aud: clientId,
    nonce,
    exp: inSeconds(IDENTITY_TOKEN_LIFETIME),
    strategy,
    email,
    email_verified: confirmed,
    given_name: profile.name,
    family_name: profile.lastName,
  });
}

/** The account of a token that is still good. */
export function accountOfToken(
  { state }: Sandbox,
  token: string | undefined,
  use: 'access' | 'refresh' = 'access',
): Account | undefined {
  const claims = readToken(token);
  if (!claims || claims.use !== use || Number(claims.iat) < state.sessionsEndedAt) {
    return undefined;
  }
  return state.accounts.find(String(claims.sub));
}
