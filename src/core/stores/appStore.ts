import { createStore } from './createStore';

/** Whether the installed app is too old, and what to tell the traveller about it. Checked at every start. */
export type AppUpdateState = {
  isUpdateAvailable: boolean;
  /** The traveller can't go on with this version. */
  isForcedUpdated: boolean;
  /** Replaces the usual words of the prompt. */
  updateMessage: string | null;
  /** The app's page in this phone's store. */
  storeUrl: string | null;
};

export const noAppUpdate: AppUpdateState = {
  isUpdateAvailable: false,
  isForcedUpdated: false,
  updateMessage: null,
  storeUrl: null,
};

export const appStore = createStore<AppUpdateState>(noAppUpdate);
