import { reloadAppAsync } from 'expo';

/** Begins anew with all code, as after a new start. */
export const restartApp = (): Promise<void> => reloadAppAsync();
