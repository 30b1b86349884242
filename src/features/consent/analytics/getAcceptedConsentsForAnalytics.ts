import type { GivenConsent } from '../consentVocabulary';

export type GetAcceptedConsentsForAnalytics = (consents?: readonly GivenConsent[]) => string;

export const getAcceptedConsentsForAnalytics: GetAcceptedConsentsForAnalytics = (consents = []) =>
  consents
    .filter(({ accepted }) => accepted)
    .map(({ consentType }) => consentType)
    .join(', ');
