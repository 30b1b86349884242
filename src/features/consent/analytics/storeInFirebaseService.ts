import type { GivenConsent } from '../../../core/services/consent/consentVocabulary';
import { productAnalytics } from '../../../platform/productAnalytics';
import { getConsentModeValues } from './getConsentModeValues';

export type StoreInFirebaseService = (consents?: readonly GivenConsent[]) => Promise<void>;

/** Tells product analytics what it may store and use. */
export async function storeInFirebaseService(
  consents: readonly GivenConsent[] = [],
  analytics: Pick<typeof productAnalytics, 'setConsent'> = productAnalytics,
  getValues = getConsentModeValues,
): Promise<void> {
  await analytics.setConsent(getValues(consents));
}
