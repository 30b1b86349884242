import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import type { HasSpecificConsentsInStore } from '../../../core/services/consent/hasSpecificConsentsInStore';
import type { UpdateSpecificConsent } from '../choice/updateSpecificConsent';
import type { GetNotificationPermissionState } from './getNotificationPermissionState';
import { PermissionState } from './permissionState';

/** Who allows push messages consents to personal offers. Until then the invitation stays open. */
export const _updatePersonalisationConsentWithNotification =
  async function updatePersonalisationConsentWithNotification(
    getPermissionState: GetNotificationPermissionState,
    hasConsents: HasSpecificConsentsInStore,
    updateSpecificConsent: UpdateSpecificConsent,
    onClose: () => void,
  ): Promise<void> {
    const isConsentMissing = !hasConsents([ConsentType.Personalization]);
    if ((await getPermissionState()) !== PermissionState.Granted) {
      return;
    }
    if (isConsentMissing) {
      await updateSpecificConsent(ConsentType.Personalization, true);
    }
    onClose();
  };

export const updatePersonalisationConsentWithNotification: (onClose: () => void) => Promise<void> =
  withDependencies(
    atomicAction(_updatePersonalisationConsentWithNotification),
    ServiceKeys.GetNotificationPermissionState,
    ServiceKeys.HasSpecificConsentsInStore,
    ServiceKeys.UpdateSpecificConsent,
  );
