import { atomicAction } from '../../di/atomicAction';
import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import type { ConsentType } from './consentVocabulary';
import type { GetConsentDetails } from './getConsentDetails';
import { hasSpecificConsents } from './hasSpecificConsents';

export type HasSpecificConsentsInStore = (
  types: readonly ConsentType[],
  getDetails?: GetConsentDetails,
) => boolean;

export const _hasSpecificConsentsInStore = function hasSpecificConsentsInStore(
  getStoredDetails: GetConsentDetails,
  types: readonly ConsentType[],
  getDetails: GetConsentDetails = getStoredDetails,
): boolean {
  const consents = getDetails()?.consents ?? [];
  return consents.length > 0 && hasSpecificConsents(types, consents);
};

/** False while the traveller hasn't chosen. The getter is for a choice other than the stored one. */
export const hasSpecificConsentsInStore: HasSpecificConsentsInStore = withDependencies(
  atomicAction(_hasSpecificConsentsInStore, false),
  ServiceKeys.GetConsentDetails,
);
