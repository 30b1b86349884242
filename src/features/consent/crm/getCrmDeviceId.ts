import { atomicAction } from '../../../core/di/atomicAction';
import { type GetCrmInstance, getCrmInstance } from './getCrmInstance';

export type GetCrmDeviceId = () => Promise<string | undefined>;

/** The CRM service's id of this device; nothing while the service isn't set up. */
export const _getCrmDeviceId = async function getCrmDeviceId(
  getInstance: GetCrmInstance = getCrmInstance,
): Promise<string | undefined> {
  const crm = await getInstance();
  const id: unknown = await crm?.getHardwareId();
  return id ? String(id) : undefined;
};

export const getCrmDeviceId: GetCrmDeviceId = atomicAction(_getCrmDeviceId);
