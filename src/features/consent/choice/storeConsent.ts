import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { ConsentDetails } from '../../../core/services/consent/consentVocabulary';
import type { ConsentState } from '../../../core/stores/consentStore';
import type { StoreInFirebaseService } from '../analytics/storeInFirebaseService';

export type StoreConsent = (consentDetails: ConsentDetails) => Promise<void>;

/** The only way to change the stored choice. It is written before the call returns; then the outside learns of it. */
export const _storeConsent = async function storeConsent(
  store: { setState(state: Pick<ConsentState, 'consentDetails' | 'inSync'>): void },
  tellProductAnalytics: StoreInFirebaseService,
  consentDetails: ConsentDetails,
): Promise<void> {
  store.setState({ consentDetails, inSync: false });
  // On phones it takes no event before, and the other services learn of a first choice only with the home.
  await tellProductAnalytics(consentDetails.consents);
};

export const storeConsent: StoreConsent = withDependencies(
  atomicAction(_storeConsent),
  ServiceKeys.ConsentStore,
  ServiceKeys.StoreInFirebaseService,
);
