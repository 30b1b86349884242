import type { ConsentType, GivenConsent } from './consentVocabulary';

/** Whether every one of the types is accepted. */
export function hasSpecificConsents(
  types: readonly ConsentType[],
  consents: readonly GivenConsent[] = [],
): boolean {
  return types.every((type) =>
    consents.some(({ consentType, accepted }) => consentType === type && accepted === true),
  );
}
