import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import {
  type HasSpecificConsentsInStore,
  hasSpecificConsentsInStore,
} from '../../../core/services/consent/hasSpecificConsentsInStore';
import { attributionStore } from '../../../core/stores/attributionStore';
import { isGclidExpired } from './isGclidExpired';

export type ClearGclidInfoIfNeeded = (isMeasuring?: boolean) => void;

/**
 * Forgets the last ad click when it is too old, or may not be measured. A first choice is stored only after it has
 * started the measuring.
 */
export function clearGclidInfoIfNeeded(
  isMeasuring = false,
  isExpired: (storedSince: number | undefined) => boolean = isGclidExpired,
  hasConsents: HasSpecificConsentsInStore = hasSpecificConsentsInStore,
  store: Pick<typeof attributionStore, 'getState' | 'setState'> = attributionStore,
): void {
  const { gclidInfo } = store.getState();
  if (!gclidInfo) {
    return;
  }
  const isAllowed = isMeasuring || hasConsents([ConsentType.Measurement]);
  if (!isAllowed || isExpired(gclidInfo.storedSince)) {
    store.setState({ gclidInfo: undefined });
  }
}
