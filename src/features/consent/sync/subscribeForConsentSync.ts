import { atomicAction } from '../../../core/di/atomicAction';
import { localNetworkUtility } from '../../../core/services/device/localNetworkUtility';
import { consentStore } from '../../../core/stores/consentStore';
import { syncStoredConsents } from './syncStoredConsents';

let endSubscriptions: (() => void) | undefined;

/**
 * From now on every stored choice reaches the outside services: at once, or when the connection comes back.
 * Returns a function that ends it.
 */
export const _subscribeForConsentSync = function subscribeForConsentSync(
  store: Pick<typeof consentStore, 'getState' | 'subscribe'> = consentStore,
  network: Pick<typeof localNetworkUtility, 'hasNetworkConnection' | 'subscribe'> = localNetworkUtility,
  sync: () => Promise<void> = syncStoredConsents,
): () => void {
  const syncIfNeeded = () => {
    if (!store.getState().inSync && network.hasNetworkConnection()) {
      void sync();
    }
  };

  endSubscriptions?.();
  const endings = [
    store.subscribe(syncIfNeeded),
    network.subscribe({ onOnline: syncIfNeeded, onOffline: () => undefined }),
  ];
  const end = () => {
    for (const ending of endings) {
      ending();
    }
    endSubscriptions = undefined;
  };
  endSubscriptions = end;
  syncIfNeeded();
  return end;
};

export const subscribeForConsentSync: () => () => void = atomicAction(
  _subscribeForConsentSync,
  () => undefined,
);
