/** Where the identity provider sends the traveller back to: a path of the web app, a link on phones. */
export const SIGN_IN_RETURN_PATH = 'signin';
export const SIGN_IN_RETURN_SCHEME = 'vantoro';

const RETURN_LINK = `${SIGN_IN_RETURN_SCHEME}://${SIGN_IN_RETURN_PATH}`;

export const isSignInReturn = (): boolean => globalThis.location?.pathname === `/${SIGN_IN_RETURN_PATH}`;

export const isSignInReturnLink = (address: string): boolean => address.startsWith(RETURN_LINK);

/** Much longer than the window that waits for the answer needs. */
const CLOSING_DELAY_MS = 3000;

let heldLink: string | undefined;
let isAwaited = false;

/** While the provider's page is open, whoever has opened it hears of the way back, too. */
export async function awaitSignInReturn<T>(openPage: () => Promise<T>): Promise<T> {
  isAwaited = true;
  try {
    return await openPage();
  } finally {
    isAwaited = false;
  }
}

/**
 * Such a link carries the code that signs the traveller in: nobody but the sign-in itself may see it. So it is kept here,
 * and the app is told of a bare one, or of none where the sign-in waits for it. Other links stay as they are.
 */
export function holdSignInReturn(address: string): string | undefined {
  if (!isSignInReturnLink(address)) {
    return address;
  }
  if (isAwaited) {
    return undefined;
  }
  heldLink = address;
  return RETURN_LINK;
}

/** The link that is kept here, once. */
export function takeSignInReturn(): string | undefined {
  const link = heldLink;
  heldLink = undefined;
  return link;
}

/**
 * In the browser the provider's page is a popup, and it ends by loading the app once more, at the path above.
 * That copy only hands the answer to the window that opened it. False when no sign-in waits for one.
 */
export async function completeSignIn(): Promise<boolean> {
  const { maybeCompleteAuthSession } = await import('expo-web-browser');
  const isHandedOver = maybeCompleteAuthSession().type === 'success';
  if (isHandedOver) {
    // The window that waits for the answer closes this one, unless it was loaded anew meanwhile.
    setTimeout(() => window.close(), CLOSING_DELAY_MS);
  }
  return isHandedOver;
}
