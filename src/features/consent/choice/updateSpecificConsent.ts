import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { ConsentType } from '../../../core/services/consent/consentVocabulary';
import type { ConsentState } from '../../../core/stores/consentStore';
import type { StoreConsent } from './storeConsent';

export type UpdateSpecificConsent = (type: ConsentType, accepted: boolean) => Promise<void>;

/**
 * Changes one category of the stored choice. Nothing may wait between reading and storing: a choice made
 * meanwhile would be lost.
 */
export const _updateSpecificConsent = async function updateSpecificConsent(
  store: { getState(): Pick<ConsentState, 'consentDetails'> },
  storeConsent: StoreConsent,
  type: ConsentType,
  accepted: boolean,
): Promise<void> {
  const { consentDetails } = store.getState();
  const changed = consentDetails?.consents?.find(({ consentType }) => consentType === type);
  if (consentDetails && changed) {
    const consents = consentDetails.consents.map((consent) =>
      consent === changed ? { ...consent, accepted } : consent,
    );
    await storeConsent({ ...consentDetails, consents });
  }
};

export const updateSpecificConsent: UpdateSpecificConsent = withDependencies(
  atomicAction(_updateSpecificConsent),
  ServiceKeys.ConsentStore,
  ServiceKeys.StoreConsent,
);
