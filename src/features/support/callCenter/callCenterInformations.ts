import { isRecord } from '../../../core/isRecord';
import { readText } from '../../../core/readText';
import type { SupportUrls } from '../supportUrls';

/** How to buy by phone, as it is shown. */
export type CallCenterInformations = {
  phoneNumber: string;
  openingHours?: string;
  cost?: string;
  privacyPolicyUrl?: string;
};

/** The first contact of a reply. One without a number is none. */
export function readCallCenterContact(
  reply: unknown,
): Omit<CallCenterInformations, 'privacyPolicyUrl'> | undefined {
  const contact: unknown = isRecord(reply) && Array.isArray(reply.contacts) ? reply.contacts[0] : undefined;
  if (!isRecord(contact)) {
    return undefined;
  }
  const phoneNumber = readText(contact.value);
  return phoneNumber
    ? { phoneNumber, openingHours: readText(contact.hours), cost: readText(contact.cost) }
    : undefined;
}

export function adaptCallCenterInformations(
  reply: unknown,
  { callCenterPrivacyPolicy }: Pick<SupportUrls, 'callCenterPrivacyPolicy'>,
): CallCenterInformations {
  const contact = readCallCenterContact(reply);
  if (!contact) {
    throw new Error('The call centre has no phone number');
  }
  return { ...contact, privacyPolicyUrl: callCenterPrivacyPolicy };
}
