import { Linking } from 'react-native';
import { resolveAddress } from './address';

/** Opens web pages, mail, telephone and other apps. */
export const linkOpener = {
  canOpen: (address: string): Promise<boolean> => Linking.canOpenURL(resolveAddress(address)),
  open: async (address: string): Promise<void> => {
    await Linking.openURL(resolveAddress(address));
  },
};
