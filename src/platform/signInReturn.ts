/** Where the identity provider sends the traveller back to: a path of the web app, a link on phones. */
export const SIGN_IN_RETURN_PATH = 'signin';

export const isSignInReturn = (): boolean => globalThis.location?.pathname === `/${SIGN_IN_RETURN_PATH}`;

/**
 * In the browser the provider's page is a popup, and it ends by loading the app once more, at the path above.
 * That copy only hands the answer to the window that opened it. False when no sign-in waits for one.
 */
export async function completeSignIn(): Promise<boolean> {
  const { maybeCompleteAuthSession } = await import('expo-web-browser');
  return maybeCompleteAuthSession().type === 'success';
}
