import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import { hasSpecificConsentsInStore } from '../../../core/services/consent/hasSpecificConsentsInStore';
import { attributionStore } from '../../../core/stores/attributionStore';
import { isGclidExpired } from './isGclidExpired';

export type ClearGclidInfoIfNeeded = () => void;

/** Forgets the last ad click when it is too old, or may not be measured. */
export const clearGclidInfoIfNeeded: ClearGclidInfoIfNeeded = () => {
  const { gclidInfo } = attributionStore.getState();
  const isMeasured = () => hasSpecificConsentsInStore([ConsentType.Measurement]);
  if (gclidInfo && (!isMeasured() || isGclidExpired(gclidInfo.storedSince))) {
    attributionStore.setState({ gclidInfo: undefined });
  }
};
