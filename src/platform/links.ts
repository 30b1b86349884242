import { Linking } from 'react-native';
import { launchAddress } from './launchAddress';
import { holdSignInReturn } from './signInReturn';

/** Addresses that open the app from outside. On Android the way back from signing in is one: it comes without its code. */
export const links = {
  /** The address that launched the app, if one did. */
  async getInitialAddress(): Promise<string | null> {
    const address = await launchAddress.read();
    return address && (holdSignInReturn(address) ?? null);
  },

  /** Tells of the addresses that reach the running app, until the returned function is called. */
  subscribe(listener: (address: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      launchAddress.forget();
      const address = holdSignInReturn(url);
      if (address) {
        listener(address);
      }
    });
    return () => subscription.remove();
  },
};
