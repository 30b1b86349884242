import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { ConsentDetails } from '../../../core/services/consent/consentVocabulary';
import type { ConsentState } from '../../../core/stores/consentStore';

export type StoreConsent = (consentDetails: ConsentDetails) => Promise<void>;

/** The only way to change the stored choice. It is written before the call returns; then the outside learns of it. */
export const _storeConsent = async function storeConsent(
  store: { setState(state: Pick<ConsentState, 'consentDetails' | 'inSync'>): void },
  consentDetails: ConsentDetails,
): Promise<void> {
  store.setState({ consentDetails, inSync: false });
};

export const storeConsent: StoreConsent = withDependencies(
  atomicAction(_storeConsent),
  ServiceKeys.ConsentStore,
);
