import { type GetCrmInstance, getCrmInstance } from './getCrmInstance';

/** The CRM service's id of this device; nothing while the service isn't set up. */
export async function getCrmHardwareIdService(
  getInstance: GetCrmInstance = getCrmInstance,
): Promise<string | undefined> {
  const crm = await getInstance();
  const id: unknown = await crm?.getHardwareId();
  return id ? String(id) : undefined;
}
