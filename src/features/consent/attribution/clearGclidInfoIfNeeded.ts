import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import {
  type HasSpecificConsentsInStore,
  hasSpecificConsentsInStore,
} from '../../../core/services/consent/hasSpecificConsentsInStore';
import { attributionStore } from '../../../core/stores/attributionStore';
import { isGclidExpired } from './isGclidExpired';

export type ClearGclidInfoIfNeeded = () => void;

/** Forgets the last ad click when it is too old, or may not be measured. */
export function clearGclidInfoIfNeeded(
  isExpired: (storedSince: number | undefined) => boolean = isGclidExpired,
  hasConsents: HasSpecificConsentsInStore = hasSpecificConsentsInStore,
  store: Pick<typeof attributionStore, 'getState' | 'setState'> = attributionStore,
): void {
  const { gclidInfo } = store.getState();
  if (gclidInfo && (!hasConsents([ConsentType.Measurement]) || isExpired(gclidInfo.storedSince))) {
    store.setState({ gclidInfo: undefined });
  }
}
