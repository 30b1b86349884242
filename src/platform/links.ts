import { Linking } from 'react-native';

/** Addresses that open the app from outside. */
export const links = {
  /** The address that launched the app, if one did. */
  getInitialAddress: (): Promise<string | null> => Linking.getInitialURL(),

  /** Tells of the addresses that reach the running app, until the returned function is called. */
  subscribe(listener: (address: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
