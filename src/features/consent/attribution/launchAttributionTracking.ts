import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { AttributionState } from '../../../core/stores/attributionStore';
import type { ClearGclidInfoIfNeeded } from './clearGclidInfoIfNeeded';
import type { InitializeAttributionSDK } from './initializeAttributionSDK';
import type { LoadAttributionUID } from './loadAttributionUID';
import type { SetDeepLinkListener } from './setDeepLinkListener';
import type { StartAttributionTracking } from './startAttributionTracking';

export type LaunchAttributionTracking = (shouldStart?: boolean) => Promise<void>;

/** Without a start the service only resolves links: it measures nothing. */
export const _launchAttributionTracking = async function launchAttributionTracking(
  setDeepLinkListener: SetDeepLinkListener,
  initialize: InitializeAttributionSDK,
  startTracking: StartAttributionTracking,
  loadUID: LoadAttributionUID,
  clearGclidInfo: ClearGclidInfoIfNeeded,
  store: { getState(): Pick<AttributionState, 'hasInitialized'> },
  shouldStart = true,
): Promise<void> {
  if (!store.getState().hasInitialized) {
    await setDeepLinkListener();
    await initialize();
    if (shouldStart) {
      await startTracking();
      await loadUID();
    }
  }
  clearGclidInfo(shouldStart);
};

export const launchAttributionTracking: LaunchAttributionTracking = withDependencies(
  atomicAction(_launchAttributionTracking),
  ServiceKeys.SetDeepLinkListener,
  ServiceKeys.InitializeAttributionSDK,
  ServiceKeys.StartAttributionTracking,
  ServiceKeys.LoadAttributionUID,
  ServiceKeys.ClearGclidInfoIfNeeded,
  ServiceKeys.AttributionStore,
);
