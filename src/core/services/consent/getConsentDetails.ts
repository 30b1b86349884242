import { atomicAction } from '../../di/atomicAction';
import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import type { ConsentState } from '../../stores/consentStore';
import type { ConsentDetails } from './consentVocabulary';

export type GetConsentDetails = () => ConsentDetails | undefined;

export const _getConsentDetails = function getConsentDetails(store: {
  getState(): Pick<ConsentState, 'consentDetails'>;
}): ConsentDetails | undefined {
  return store.getState().consentDetails;
};

export const getConsentDetails: GetConsentDetails = withDependencies(
  atomicAction(_getConsentDetails),
  ServiceKeys.ConsentStore,
);
