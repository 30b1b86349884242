import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(done: (anyRemoved: boolean) => void): void;
}

/** Android's web views share their cookies with one another and with the app's requests. */
export const webViewCookies = {
  clearAll: (): Promise<boolean> =>
    new Promise((resolve) =>
      TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(resolve),
    ),
};
