import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { PermissionAuthorizationStatus } from '../../../core/services/permissions/permissionAuthorizationStatus';

type PermissionHandler = Record<
  'getAuthorizationStatus' | 'requestAuthorization',
  () => Promise<PermissionAuthorizationStatus | undefined>
>;

export type HandleAppTrackingTransparency = () => Promise<void>;

/** Asks for the permission to track across apps, unless the traveller has answered before. */
export const _handleAppTrackingTransparency = async function handleAppTrackingTransparency(
  permissionHandler: PermissionHandler,
): Promise<void> {
  const status = await permissionHandler.getAuthorizationStatus();
  if (status === PermissionAuthorizationStatus.notDetermined) {
    await permissionHandler.requestAuthorization();
  }
};

export const handleAppTrackingTransparency: HandleAppTrackingTransparency = withDependencies(
  atomicAction(_handleAppTrackingTransparency),
  ServiceKeys.PermissionHandler,
);
