import { attributionStore } from '../../../core/stores/attributionStore';
import { isGclidExpired } from './isGclidExpired';
import { setGclidInfo } from './setGclidInfo';

/** Only the last ad click counts: a link without one removes it. The same click again keeps its first time. */
export function replaceGclidInfoIfNeeded(
  gclid: string | undefined,
  setGclid: (gclid: string | undefined) => void = setGclidInfo,
  isExpired: (storedSince: number | undefined) => boolean = isGclidExpired,
  store: Pick<typeof attributionStore, 'getState'> = attributionStore,
): void {
  const { gclidInfo } = store.getState();
  if (gclidInfo?.gclid !== gclid || isExpired(gclidInfo?.storedSince)) {
    setGclid(gclid);
  }
}
