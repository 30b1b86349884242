import { atomicAction } from '../../di/atomicAction';
import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import type { NetworkingCancelTokenManager } from './networkingCancelTokenManager';

export const _cancelOngoingRequest = function cancelOngoingRequest(
  cancelTokenManager: NetworkingCancelTokenManager,
  requestId: string,
): void {
  cancelTokenManager.cancelRequest(requestId);
};

export const cancelOngoingRequest = withDependencies(
  atomicAction(_cancelOngoingRequest),
  ServiceKeys.NetworkingCancelTokenManager,
);
