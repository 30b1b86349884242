import { Linking } from 'react-native';
import { resolveAddress } from './address';

/** Opens web pages, mail, telephone and other apps. */
export const linkOpener = {
  open: async (address: string): Promise<void> => {
    await Linking.openURL(resolveAddress(address));
  },
  /** Phones say no to every scheme that the app doesn't declare (`scripts/withLinkSchemes.js`). */
  canOpen: async (address: string): Promise<boolean> => Linking.canOpenURL(resolveAddress(address)),
};
