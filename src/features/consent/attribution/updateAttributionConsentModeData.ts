import { atomicAction } from '../../../core/di/atomicAction';
import { ConsentType, type GivenConsent } from '../../../core/services/consent/consentVocabulary';
import { hasSpecificConsents } from '../../../core/services/consent/hasSpecificConsents';
import { AppsFlyerConsent, installAttribution } from '../../../platform/installAttribution';

export type UpdateAttributionConsentModeData = (consents?: readonly GivenConsent[]) => void;

export function setAttributionConsentModeData(isPersonalizationAccepted = false): void {
  installAttribution.setConsentData(AppsFlyerConsent.forGDPRUser(true, isPersonalizationAccepted));
}

/** Tells the attribution service whether its data may serve personal advertising. */
export const _updateAttributionConsentModeData = function updateAttributionConsentModeData(
  consents: readonly GivenConsent[] = [],
  setConsentModeData = setAttributionConsentModeData,
  hasConsents = hasSpecificConsents,
): void {
  setConsentModeData(hasConsents([ConsentType.Personalization], consents));
};

export const updateAttributionConsentModeData: UpdateAttributionConsentModeData = atomicAction(
  _updateAttributionConsentModeData,
);
