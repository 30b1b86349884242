import * as SecureStore from 'expo-secure-store';

/** On some Android phones the key store fails now and then, and does it the next time. */
const insist = <T>(operation: () => Promise<T>): Promise<T> => operation().catch(operation);

/** The key chain on iOS, the key store on Android. */
export const keyChain = {
  getItem: (name: string): Promise<string | null> => insist(() => SecureStore.getItemAsync(name)),
  setItem: (name: string, text: string): Promise<void> => insist(() => SecureStore.setItemAsync(name, text)),
  /** Once only: asked again, Android takes for removed what it couldn't remove from a full device. */
  removeItem: (name: string): Promise<void> => SecureStore.deleteItemAsync(name),
};
