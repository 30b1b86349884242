/*
 * Reports a purchase to the CRM service when the traveller's consent and a feature flag both allow
 * it; otherwise it ends quietly.
 */
import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import type { HasSpecificConsentsInStore } from '../../../core/services/consent/hasSpecificConsentsInStore';
import type { TrackCrmEvent } from './trackCrmEvent';

export type TrackCrmPurchaseEvent = (productCategory?: string) => Promise<void>;

export const _trackCrmPurchaseEvent = async function trackCrmPurchaseEvent(
  trackCrmEvent: TrackCrmEvent,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  hasConsents: HasSpecificConsentsInStore,
  productCategory?: string,
): Promise<void> {
  // This is the consent check that trackCrmEvent leaves to its callers. Consent to measurement
  // alone isn't enough, even with the feature on.
  if (hasConsents([ConsentType.Personalization]) && isFeatureFlagEnabled(FeatureFlagKey.SearchAbandoned)) {
    // Not awaited, so the returned promise doesn't tell whether the event was sent. The fallback
    // keeps the attribute a string when no category is given.
    void trackCrmEvent('purchase', { product: productCategory ?? '' });
  }
};

export const trackCrmPurchaseEvent: TrackCrmPurchaseEvent = withDependencies(
  atomicAction(_trackCrmPurchaseEvent),
  ServiceKeys.TrackCrmEvent,
  ServiceKeys.IsFeatureFlagEnabled,
  ServiceKeys.HasSpecificConsentsInStore,
);
