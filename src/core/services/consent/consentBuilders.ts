import { type ConsentDetails, ConsentTouchpoint, ConsentType, type GivenConsent } from './consentVocabulary';

/** Tests' stored choice: every category, accepted where it is named. */
export function aConsentChoice(accepted: readonly ConsentType[], changes: Partial<ConsentDetails> = {}) {
  const consents: GivenConsent[] = Object.values(ConsentType).map((consentType) => ({
    consentType,
    accepted: accepted.includes(consentType),
  }));
  const details: ConsentDetails = {
    udid: 'device-1',
    language: 'en',
    country: 'GB',
    brand: 'vantoro',
    bp: 'VANTORO_UK',
    touchpoint: ConsentTouchpoint.Onboarding,
    consents,
    creation: 1_741_529_225,
  };
  return { ...details, ...changes };
}
