import { type CustomerMessaging, customerMessaging } from '../../../platform/customerMessaging';

export type GetCrmInstance = () => Promise<CustomerMessaging | undefined>;

/** The CRM service, once it knows for which application it works. Never fails. */
export async function getCrmInstance(
  service: CustomerMessaging = customerMessaging,
): Promise<CustomerMessaging | undefined> {
  try {
    const code: unknown = await service.getApplicationCode();
    return typeof code === 'string' && code.length > 0 ? service : undefined;
  } catch {
    return undefined;
  }
}
