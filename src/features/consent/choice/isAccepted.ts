import type { ConsentType, GivenConsent } from '../consentVocabulary';

/** The first entry of a category decides. */
export const isAccepted = (type: ConsentType, consents: readonly GivenConsent[]): boolean =>
  consents.find(({ consentType }) => consentType === type)?.accepted ?? false;
