import type { References } from '../bookingOrder';

export function adaptAncillaryPnr({ pnr, pnrSystem }: References): string | undefined {
  return [pnr, pnrSystem].filter(Boolean).join(' - ') || undefined;
}

/** Phones load no pictures over an open connection. */
export const urlSanitizer = (address: string): string => address.replace('http:', 'https:');

/** Phones dial a number with "+" from every country. */
export function addInternationalPrefix(phoneNumber: string | undefined): string | undefined {
  if (!phoneNumber || phoneNumber.includes('+')) {
    return phoneNumber || undefined;
  }
  return `+${phoneNumber.replace(/^\s*00/, '')}`;
}
