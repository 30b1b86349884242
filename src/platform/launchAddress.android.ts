import { clearInitialURL, getLinkingURL } from 'expo-linking';
import { Linking } from 'react-native';

/**
 * Android starts an app that it had ended in the background with the intent of its first start. The new link comes right
 * after it, before any of our code runs. Only Expo hears it there: it keeps the newest of all links.
 */
export const launchAddress = {
  async read(): Promise<string | null> {
    const newest = getLinkingURL();
    clearInitialURL();
    return newest ?? Linking.getInitialURL();
  },

  forget: () => clearInitialURL(),
};
