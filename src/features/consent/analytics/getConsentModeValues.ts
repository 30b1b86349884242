import {
  consentModeToAppMap,
  type GivenConsent,
  GoogleConsentModeKeys,
} from '../../../core/services/consent/consentVocabulary';
import { hasSpecificConsents } from '../../../core/services/consent/hasSpecificConsents';

type ConsentModeValues = Record<GoogleConsentModeKeys, boolean>;

export function getConsentModeValues(consents: readonly GivenConsent[] = []): ConsentModeValues {
  const isGranted = (signal: GoogleConsentModeKeys) =>
    hasSpecificConsents(consentModeToAppMap[signal], consents);
  return {
    analytics_storage: isGranted(GoogleConsentModeKeys.AnalyticsStorage),
    ad_storage: isGranted(GoogleConsentModeKeys.AdStorage),
    ad_user_data: isGranted(GoogleConsentModeKeys.AdUserData),
    ad_personalization: isGranted(GoogleConsentModeKeys.AdPersonalization),
  };
}
