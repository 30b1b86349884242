import AsyncStorage from '@react-native-async-storage/async-storage';
import './firstStart';

/** The device's plain key-value storage. What is secret belongs in `encryptedStorage`. */
export const keyValueStorage = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  clear: (): Promise<void> => AsyncStorage.clear(),
};
