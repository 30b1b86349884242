/*
 * Decides from a remotely configured gate whether the installed app is too old, and keeps the
 * answer as a slice of a store. The services go in first and the store second, so the actions can
 * be prepared before a store exists. A check reads the gate, compares versions and replaces all
 * four state fields at once, so nothing of an earlier prompt remains.
 */
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import type { JsonConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import type { TargetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { getErrorMessage } from '../../../core/errorMessage';
import { isRecord } from '../../../core/isRecord';
import { isLowerVersion } from '../../../core/semanticVersion';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import type { LocalDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import type { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';

/** Whether the installed app is too old, and what to tell the traveller about it. */
type AppUpdateState = {
  isUpdateAvailable: boolean;
  /** The traveller can't go on with this version. */
  isForcedUpdated: boolean;
  /** Replaces the usual words of the prompt. */
  updateMessage: string | null;
  /** The app's page in this phone's store. */
  storeUrl: string | null;
};

type AppUpdateActions = {
  /** Compares the app with the lowest version that may go on. A failure never keeps a traveller out. */
  checkForAppUpdates: () => void;
};

export type AppUpdateSlice = AppUpdateState & AppUpdateActions;

export const initialState: AppUpdateState = {
  isUpdateAvailable: false,
  isForcedUpdated: false,
  updateMessage: null,
  storeUrl: null,
};

/**
 * Stands in for a missing minimum, so an empty gate lets every release pass.
 */
const ANY_VERSION = '0.0.0';

type Gate = { minimum: string; isForced: boolean; messages: Record<string, unknown> };

function readGate(configuration: unknown): Gate {
  if (!isRecord(configuration)) {
    throw new Error('The version gate is no record');
  }
  // The default applies to a missing minimum alone. A null stays null and fails the text check
  // below.
  const { min_app_version: minimum = ANY_VERSION, force_update: isForced, update_message } = configuration;
  if (typeof minimum !== 'string') {
    throw new Error('The lowest version is no text');
  }
  // Nothing but a real true forces the update: the text "true" leaves it optional. Messages of the
  // wrong shape count as none, so they don't spoil the check.
  return { minimum, isForced: isForced === true, messages: isRecord(update_message) ? update_message : {} };
}

/** The store that the slice is part of. */
type UpdatedStore = { setState: (state: AppUpdateState) => void };
type CreateActions = (store: UpdatedStore) => AppUpdateActions;

export function createAppUpdateActions(
  brandAttributes: Pick<TargetBrandAttributesRetriever, 'getPlayStoreUrl' | 'getAppStoreUrl'>,
  remoteConfiguration: JsonConfiguration,
  device: Pick<LocalDeviceUtility, 'getAppVersion' | 'isAndroid'>,
  translations: Pick<LocalizedTranslationRepository, 'getCurrentDisplayedLanguageCode'>,
  analytics: Pick<Analytics, 'log'>,
): CreateActions {
  const checkGate = (): AppUpdateState => {
    const gate = readGate(
      remoteConfiguration.getConfigurationAsJson(FirebaseRemoteConfigKeys.AppVersionGateConfig),
    );
    // Debug builds carry a suffix that is no part of the version: 5.3.0.debug is compared as
    // 5.3.0, which isn't lower than a minimum of 5.3.0.
    if (!isLowerVersion(device.getAppVersion().replace('.debug', ''), gate.minimum)) {
      return initialState;
    }
    // Values in the messages are unchecked until here, so a missing, empty or non-text one becomes
    // null below, and the prompt keeps its usual words.
    const message = gate.messages[translations.getCurrentDisplayedLanguageCode()];
    return {
      isUpdateAvailable: true,
      isForcedUpdated: gate.isForced,
      updateMessage: typeof message === 'string' && message ? message : null,
      storeUrl: device.isAndroid() ? brandAttributes.getPlayStoreUrl() : brandAttributes.getAppStoreUrl(),
    };
  };
  return (store) => ({
    checkForAppUpdates: () => {
      try {
        store.setState(checkGate());
      } catch (error) {
        void analytics.log('app_update_fetch_error', { message: getErrorMessage(error) });
        // Also clears an update found by an earlier check, so a gate that has become unreadable no
        // longer holds anybody back.
        store.setState(initialState);
      }
    },
  });
}

/**
 * The initial state comes first and the actions are bound to the store that receives them.
 */
export const createAppUpdateSlice =
  (createActions: CreateActions) =>
  (store: UpdatedStore): AppUpdateSlice => ({ ...initialState, ...createActions(store) });
