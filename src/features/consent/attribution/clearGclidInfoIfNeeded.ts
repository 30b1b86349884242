import { attributionStore } from '../../../core/stores/attributionStore';
import { ConsentType } from '../consentVocabulary';
import { hasSpecificConsentsInStore } from '../hasSpecificConsentsInStore';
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
