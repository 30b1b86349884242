import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import {
  type HasSpecificConsentsInStore,
  hasSpecificConsentsInStore,
} from '../../../core/services/consent/hasSpecificConsentsInStore';
import { attributionStore } from '../../../core/stores/attributionStore';
import type { LaunchAttributionTracking } from '../attribution/launchAttributionTracking';
import type { StartAttributionTracking } from '../attribution/startAttributionTracking';
import type { StopAttributionTracking } from '../attribution/stopAttributionTracking';

export type UpdateAttributionState = (isMeasurementAccepted: boolean) => Promise<void>;

/** Compares the new choice with the stored one, so call it before the new one is stored. */
export const _updateAttributionState = async function updateAttributionState(
  launchTracking: LaunchAttributionTracking,
  startTracking: StartAttributionTracking,
  stopTracking: StopAttributionTracking,
  isMeasurementAccepted: boolean,
  wasAccepted: HasSpecificConsentsInStore = hasSpecificConsentsInStore,
  store: Pick<typeof attributionStore, 'getState'> = attributionStore,
): Promise<void> {
  if (wasAccepted([ConsentType.Measurement])) {
    if (!isMeasurementAccepted) {
      await stopTracking();
    }
  } else if (isMeasurementAccepted && store.getState().hasInitialized) {
    await startTracking();
  } else {
    await launchTracking(isMeasurementAccepted);
  }
};

export const updateAttributionState: UpdateAttributionState = withDependencies(
  atomicAction(_updateAttributionState),
  ServiceKeys.LaunchAttributionTracking,
  ServiceKeys.StartAttributionTracking,
  ServiceKeys.StopAttributionTracking,
);
