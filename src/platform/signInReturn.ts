/** Where the identity provider sends the traveller back to: a path of the web app, a link on phones. */
export const SIGN_IN_RETURN_PATH = 'signin';
export const SIGN_IN_RETURN_SCHEME = 'vantoro';

const RETURN_LINK = `${SIGN_IN_RETURN_SCHEME}://${SIGN_IN_RETURN_PATH}`;

export const isSignInReturn = (): boolean => globalThis.location?.pathname === `/${SIGN_IN_RETURN_PATH}`;

/** Such a link carries the code that signs the traveller in: nobody but the sign-in itself may see it. */
export const isSignInReturnLink = (address: string): boolean => address.startsWith(RETURN_LINK);

/**
 * In the browser the provider's page is a popup, and it ends by loading the app once more, at the path above.
 * That copy only hands the answer to the window that opened it. False when no sign-in waits for one.
 */
export async function completeSignIn(): Promise<boolean> {
  const { maybeCompleteAuthSession } = await import('expo-web-browser');
  return maybeCompleteAuthSession().type === 'success';
}
