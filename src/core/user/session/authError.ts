/** Texts, in capitals, by which the identity provider's failures tell an expired session. */
export const AuthError = {
  REFRESH_TOKEN_EXPIRED: 'UNKNOWN OR INVALID REFRESH TOKEN',
  REFRESH_TOKEN_FAILURE: 'AN ERROR OCCURRED WHILE TRYING TO USE THE REFRESH TOKEN',
  NO_SAVED_CREDENTIALS_FOUND: 'NO CREDENTIALS',
  /** The message after a renewal that left no account token. */
  NO_NEW_TOKEN: 'No new token received',
} as const;

const expiredSessionTexts = [
  AuthError.REFRESH_TOKEN_EXPIRED,
  AuthError.REFRESH_TOKEN_FAILURE,
  AuthError.NO_SAVED_CREDENTIALS_FOUND,
];

export function isExpiredSession(message: string): boolean {
  const capitals = message.toUpperCase();
  return expiredSessionTexts.some((text) => capitals.includes(text));
}

/** The session can't be renewed: the traveller has to sign in again. */
export class AuthenticationExpiredError extends Error {}
