import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import {
  ConsentTouchpoint,
  ConsentType,
  type GivenConsent,
  PredefinedConsent,
} from '../../../core/services/consent/consentVocabulary';
import { hasSpecificConsents } from '../../../core/services/consent/hasSpecificConsents';
import type { ConsentAnalyticsHelper } from '../analytics/consentAnalyticsHelper';
import type { GetAcceptedConsentsForAnalytics } from '../analytics/getAcceptedConsentsForAnalytics';
import { updateAttributionConsentModeData } from '../attribution/updateAttributionConsentModeData';
import type { GetAdaptedGivenConsent } from './getAdaptedGivenConsent';
import type { MakeConsentDetails } from './makeConsentDetails';
import type { StoreConsent } from './storeConsent';
import type { UpdateAttributionState } from './updateAttributionState';
import type { UpdateConsentsTracking } from './updateConsentsTracking';

export type UpdateConsents = (
  consents: readonly GivenConsent[],
  entryPoint: string,
) => Promise<boolean | undefined>;

/** Stores and applies what was set on the management screen. False when there was nothing that could be stored. */
export const _updateConsents = async function updateConsents(
  updateAttributionState: UpdateAttributionState,
  getAdaptedGivenConsent: GetAdaptedGivenConsent,
  getAcceptedConsentsForAnalytics: GetAcceptedConsentsForAnalytics,
  makeConsentDetails: MakeConsentDetails,
  updateConsentsTracking: UpdateConsentsTracking,
  storeConsent: StoreConsent,
  analyticsHelper: Pick<ConsentAnalyticsHelper, 'managementElementClicked'>,
  consents: readonly GivenConsent[],
  entryPoint: string,
): Promise<boolean> {
  const givenConsents = getAdaptedGivenConsent(consents, PredefinedConsent.NecessaryOnly);
  const details = givenConsents && (await makeConsentDetails(givenConsents, ConsentTouchpoint.Management));
  if (!details) {
    return false;
  }
  // What the service sends at its start already follows the new choice.
  updateAttributionConsentModeData(details.consents);
  await updateAttributionState(hasSpecificConsents([ConsentType.Measurement], consents));
  await storeConsent(details);
  await updateConsentsTracking(consents);
  analyticsHelper.managementElementClicked(getAcceptedConsentsForAnalytics(details.consents), entryPoint);
  return true;
};

export const updateConsents: UpdateConsents = withDependencies(
  atomicAction(_updateConsents),
  ServiceKeys.UpdateAttributionState,
  ServiceKeys.GetAdaptedGivenConsent,
  ServiceKeys.GetAcceptedConsentsForAnalytics,
  ServiceKeys.MakeConsentDetails,
  ServiceKeys.UpdateConsentsTracking,
  ServiceKeys.StoreConsent,
  ServiceKeys.ConsentAnalyticsHelper,
);
