import { Linking } from 'react-native';
import { isSignInReturnLink } from './signInReturn';

/** Addresses that open the app from outside. On Android the way back from signing in is one, but leads nowhere. */
export const links = {
  /** The address that launched the app, if one did. */
  async getInitialAddress(): Promise<string | null> {
    const address = await Linking.getInitialURL();
    return address && !isSignInReturnLink(address) ? address : null;
  },

  /** Tells of the addresses that reach the running app, until the returned function is called. */
  subscribe(listener: (address: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (!isSignInReturnLink(url)) {
        listener(url);
      }
    });
    return () => subscription.remove();
  },
};
