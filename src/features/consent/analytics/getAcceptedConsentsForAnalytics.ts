import type { GivenConsent } from '../../../core/services/consent/consentVocabulary';

export type GetAcceptedConsentsForAnalytics = (consents?: readonly GivenConsent[]) => string;

export const getAcceptedConsentsForAnalytics: GetAcceptedConsentsForAnalytics = (consents = []) =>
  consents
    .filter(({ accepted }) => accepted)
    .map(({ consentType }) => consentType)
    .join(', ');
