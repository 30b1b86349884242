import { installAttribution } from '../../../platform/installAttribution';
import { atomicAction } from '../../di/atomicAction';
import { attributionStore } from '../../stores/attributionStore';

/** The attribution service takes an account's id only once it runs. */
export const _updateAttributionUserId = function updateAttributionUserId(
  userId: string | null | undefined,
  store: Pick<typeof attributionStore, 'getState'> = attributionStore,
) {
  if (store.getState().hasInitialized) {
    installAttribution.setCustomerUserId(userId ?? null);
  }
};

export const updateAttributionUserId = atomicAction(_updateAttributionUserId);
