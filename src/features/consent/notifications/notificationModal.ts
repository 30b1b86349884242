import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import type { FirebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { createOperationQueue } from '../../../platform/operationQueue';
import type { NotificationEntryPoint, notificationStore } from './notificationStore';
import { shouldOfferNotifications } from './shouldOfferNotifications';
import type { ShouldShowModalForFrequency } from './shouldShowModalForFrequency';

/** One invitation in a run of the app, and not again at the same place for a while. */
export const _shouldShowNotificationModalFor = async function shouldShowNotificationModalFor(
  store: Pick<typeof notificationStore, 'getState' | 'restored'>,
  configuration: Pick<FirebaseRemoteConfiguration, 'getConfigurationAsNumber'>,
  shouldShowForFrequency: ShouldShowModalForFrequency,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  entryPoint: NotificationEntryPoint,
  shouldOffer: () => Promise<boolean> = shouldOfferNotifications,
): Promise<boolean> {
  const isOfUse = await shouldOffer();
  // This may be the store's first use, and without its entry every invitation would be the first one.
  await store.restored;
  const { alreadySeenInThisSession, entryPoints } = store.getState();
  if (!isOfUse || !isFeatureFlagEnabled(FeatureFlagKey.PushNotifications) || alreadySeenInThisSession) {
    return false;
  }
  const lastShown = entryPoints[entryPoint];
  const frequency = configuration.getConfigurationAsNumber(
    FirebaseRemoteConfigKeys.NotificationModalFrequency,
  );
  return lastShown ? shouldShowForFrequency(lastShown, frequency) : true;
};

const checkModal = withDependencies(
  atomicAction(_shouldShowNotificationModalFor, false),
  ServiceKeys.NotificationStore,
  ServiceKeys.FirebaseRemoteConfiguration,
  ServiceKeys.ShouldShowModalForFrequency,
  ServiceKeys.IsFeatureFlagEnabled,
);

const inTurn = createOperationQueue();

/** Checks take turns, so that two places don't both show their invitation. */
export const shouldShowNotificationModalFor = (entryPoint: NotificationEntryPoint): Promise<boolean> =>
  inTurn(() => checkModal(entryPoint));

/** Records the invitation as shown; call it before navigating. */
export const _consumeNotificationModalFor = function consumeNotificationModalFor(
  store: Pick<typeof notificationStore, 'getState' | 'setState'>,
  dates: Pick<UnixDateGenerator, 'now'>,
  entryPoint: NotificationEntryPoint,
): void {
  const { entryPoints } = store.getState();
  if (entryPoints) {
    store.setState({
      entryPoints: { ...entryPoints, [entryPoint]: dates.now() },
      alreadySeenInThisSession: true,
    });
  }
};

export const consumeNotificationModalFor: (entryPoint: NotificationEntryPoint) => void = withDependencies(
  atomicAction(_consumeNotificationModalFor),
  ServiceKeys.NotificationStore,
  ServiceKeys.UnixDateGenerator,
);
