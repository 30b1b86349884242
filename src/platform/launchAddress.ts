import { Linking } from 'react-native';

/** The address that has launched the app, if one did. */
export const launchAddress = {
  read: (): Promise<string | null> => Linking.getInitialURL(),

  /** For one that has been told in another way. */
  forget: (): void => undefined,
};
