/*
 * Gives the rest of the app the device's CRM id through an atomic action, with the hardware id
 * lookup as a replaceable default argument.
 */
import { atomicAction } from '../../../core/di/atomicAction';
import { getCrmHardwareIdService } from './getCrmHardwareIdService';

export type GetCrmDeviceId = () => Promise<string | undefined>;

export const _getCrmDeviceId = async function getCrmDeviceId(
  getHardwareId: () => Promise<string | undefined> = getCrmHardwareIdService,
): Promise<string | undefined> {
  return getHardwareId();
};

export const getCrmDeviceId: GetCrmDeviceId = atomicAction(_getCrmDeviceId);
