import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { ConsentType, type GivenConsent } from '../../../core/services/consent/consentVocabulary';
import { hasSpecificConsents } from '../../../core/services/consent/hasSpecificConsents';
import type { ClearUserAuthenticationState } from '../../../core/user/analytics/clearUserAuthenticationState';
import type { TrackUserAuthenticationState } from '../../../core/user/analytics/trackUserAuthenticationState';
import type { HandleAppTrackingTransparency } from './handleAppTrackingTransparency';

export type UpdateConsentsTracking = (consents: readonly GivenConsent[]) => Promise<void>;

/** Lets analytics know the signed-in account, or forget it, as the choice allows. */
export const _updateConsentsTracking = async function updateConsentsTracking(
  forgetAccount: ClearUserAuthenticationState,
  tellAccount: TrackUserAuthenticationState,
  handleAppTrackingTransparency: HandleAppTrackingTransparency,
  consents: readonly GivenConsent[],
): Promise<void> {
  if (!hasSpecificConsents([ConsentType.Measurement], consents)) {
    await forgetAccount();
    return;
  }
  if (hasSpecificConsents([ConsentType.NonEU], consents)) {
    await tellAccount();
  }
  await handleAppTrackingTransparency();
};

export const updateConsentsTracking: UpdateConsentsTracking = withDependencies(
  atomicAction(_updateConsentsTracking),
  ServiceKeys.ClearUserAuthenticationState,
  ServiceKeys.TrackUserAuthenticationState,
  ServiceKeys.HandleAppTrackingTransparency,
);
