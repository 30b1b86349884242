import { Linking } from 'react-native';
import { resolveAddress } from './address';

/** Opens web pages, mail, telephone and other apps. */
export const linkOpener = {
  open: async (address: string): Promise<void> => {
    await Linking.openURL(resolveAddress(address));
  },
};
