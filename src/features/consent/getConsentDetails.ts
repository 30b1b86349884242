/*
 * Reads the consent choice from the store anew at each call. It is a snapshot without a
 * subscription, so a component that calls it isn't rendered again when the choice changes.
 */
import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { ConsentState } from '../../core/stores/consentStore';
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
