import { type GetConsentDetails, getConsentDetails } from '../../core/services/consent/getConsentDetails';

/** Until the traveller has chosen, be it nothing, the app asks. */
export function shouldGoToConsentOnboarding(
  getDetails: () => Partial<NonNullable<ReturnType<GetConsentDetails>>> | undefined = getConsentDetails,
): boolean {
  return !getDetails()?.consents;
}
