/*
 * Checks the installed version against the remote gate and writes the outcome to the app store.
 * The gate is validated first, then the message and the comparison are worked out, and a single
 * write sets the whole update state. Whatever throws on the way is logged and ends in the state
 * without an update. The exported function gets its services from the container, while the
 * underscored one takes them as arguments.
 */
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import type { FirebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import type { TargetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { getErrorMessage } from '../../../core/errorMessage';
import { isRecord } from '../../../core/isRecord';
import { isLowerVersion } from '../../../core/semanticVersion';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import type { LocalDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { type AppUpdateState, appStore, noAppUpdate } from '../../../core/stores/appStore';
import { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';

const ANY_VERSION = '0.0.0';

type Gate = { minimum: string; isForced: boolean; messages: Record<string, unknown> };

/**
 * Throws on a gate that can't be used, which the caller turns into a logged failure. Missing
 * fields are no failure: an empty record gives a minimum of 0.0.0, no force and no messages.
 */
function readGate(configuration: unknown): Gate {
  if (!isRecord(configuration)) {
    throw new Error('The version gate is no record');
  }
  const { min_app_version: minimum = ANY_VERSION, force_update: isForced, update_message } = configuration;
  if (typeof minimum !== 'string') {
    throw new Error('The lowest version is no text');
  }
  // Strict, so a 1 or the text "true" doesn't lock anybody out by accident.
  return { minimum, isForced: isForced === true, messages: isRecord(update_message) ? update_message : {} };
}

/** Compares the installed app with the lowest version that may go on. A failure never keeps a traveller out. */
export function _checkForAppUpdates(
  brandAttributes: Pick<TargetBrandAttributesRetriever, 'getPlayStoreUrl' | 'getAppStoreUrl'>,
  remoteConfiguration: Pick<FirebaseRemoteConfiguration, 'getConfigurationAsJson'>,
  device: Pick<LocalDeviceUtility, 'getAppVersion' | 'isAndroid'>,
  analytics: Pick<Analytics, 'log'>,
  translations: Pick<
    LocalizedTranslationRepository,
    'getCurrentDisplayedLanguageCode'
  > = new LocalizedTranslationRepository(),
  store: { setState: (state: AppUpdateState) => void } = appStore,
): void {
  try {
    const gate = readGate(
      remoteConfiguration.getConfigurationAsJson(FirebaseRemoteConfigKeys.AppVersionGateConfig),
    );
    // Looked up before the versions are compared, so an error here counts as a failed check even
    // when the app is new enough. A language without a text gives undefined, which becomes null in
    // the state.
    const message = gate.messages[translations.getCurrentDisplayedLanguageCode()];
    // The debug suffix goes first, so that 5.3.0.debug equals a minimum of 5.3.0 and needs no
    // update.
    const isUpdateAvailable = isLowerVersion(device.getAppVersion().replace('.debug', ''), gate.minimum);
    store.setState(
      isUpdateAvailable
        ? {
            isUpdateAvailable,
            isForcedUpdated: gate.isForced,
            updateMessage: typeof message === 'string' && message ? message : null,
            storeUrl: device.isAndroid()
              ? brandAttributes.getPlayStoreUrl()
              : brandAttributes.getAppStoreUrl(),
          }
        : noAppUpdate,
    );
  } catch (error) {
    void analytics.log('app_update_fetch_error', { message: getErrorMessage(error) });
    store.setState(noAppUpdate);
  }
}

/**
 * The keys have to stand in the order of the first four parameters. The translations and the store
 * have no key here and fall back to their defaults.
 */
export const checkForAppUpdates = withDependencies(
  _checkForAppUpdates,
  ServiceKeys.TargetBrandAttributesRetriever,
  ServiceKeys.FirebaseRemoteConfiguration,
  ServiceKeys.LocalDeviceUtility,
  ServiceKeys.AnalyticsTrackerApi,
);
