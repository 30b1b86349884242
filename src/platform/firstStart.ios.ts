import AsyncStorage from '@react-native-async-storage/async-storage';

/**
 * Whether the app has just been installed: then its plain storage holds nothing. It is asked when `keyValueStorage` is
 * loaded, before anything can write there. One that can't be read counts as used.
 */
export const isFirstStart: Promise<boolean> = AsyncStorage.getAllKeys().then(
  (keys) => keys.length === 0,
  () => false,
);
