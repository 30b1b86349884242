import { diContainer } from '../di/container';
import { ServiceKeys } from '../di/serviceKeys';
import type { ConsentDetails } from '../services/consent/consentVocabulary';
import { createPersistedStore, type Store } from './createStore';
import { keptFields, keptRecords, keptWith } from './keptForm';

export type ConsentState = {
  consentDetails?: ConsentDetails;
  consentBeingShown: boolean;
  /** The stored choice has reached the consent hub. */
  inSync: boolean;
};

export const initialState: ConsentState = {
  consentDetails: undefined,
  consentBeingShown: false,
  inSync: false,
};

const FIRST_VERSION_IN_SYNC_WITH_HUB = 3;

/** Without a restored state (its entry was unreadable) analytics follow what the store holds. */
function applyConsentsToAnalytics(restored: ConsentState = consentStore.getState()): void {
  try {
    diContainer.get(ServiceKeys.RecreateAnalyticsWithConsents)(restored);
  } catch {
    // The restored choice counts, whatever becomes of analytics.
  }
}

export const consentStore: Store<ConsentState> = createPersistedStore(initialState, {
  name: 'consent-store',
  version: FIRST_VERSION_IN_SYNC_WITH_HUB,
  fields: ['consentDetails', 'inSync'],
  // Without its categories a choice can't be shown or changed: the traveller is asked again.
  forms: { consentDetails: keptWith(['consents'], keptFields({ consents: keptRecords })) },
  migrate: (stored, version) =>
    version < FIRST_VERSION_IN_SYNC_WITH_HUB ? { ...stored, inSync: false } : stored,
  afterRestore: applyConsentsToAnalytics,
});
