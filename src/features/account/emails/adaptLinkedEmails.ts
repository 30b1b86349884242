import { LinkedEmail } from '../linkedEmail';
import type { LinkedEmailAddresses } from './kestBackendLinkedEmailService';

/** The primary address comes first, whether the back end repeats it or not. */
export function adaptLinkedEmails(
  { linked, toLink }: LinkedEmailAddresses,
  primaryEmail: string,
): LinkedEmail[] {
  return [
    new LinkedEmail(primaryEmail, true, false),
    ...linked
      .filter((address) => address !== primaryEmail)
      .map((address) => new LinkedEmail(address, false, false)),
    ...toLink.map((address) => new LinkedEmail(address, false, true)),
  ];
}
