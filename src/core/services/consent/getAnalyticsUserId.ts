import { ConsentType } from './consentVocabulary';
import { type HasSpecificConsentsInStore, hasSpecificConsentsInStore } from './hasSpecificConsentsInStore';

/** Analytics learn who the traveller is only with the consent to transfer data out of the European Union. */
export function getAnalyticsUserId(
  userId: string | null,
  hasConsents: HasSpecificConsentsInStore = hasSpecificConsentsInStore,
): string | null {
  return hasConsents([ConsentType.NonEU]) ? userId : null;
}
