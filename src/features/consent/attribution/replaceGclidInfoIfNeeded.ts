import { unixDateGenerator } from '../../../core/services/dates/dateServices';
import { attributionStore } from '../../../core/stores/attributionStore';
import { isGclidExpired } from './isGclidExpired';

/** Only the last ad click counts: a link without one removes it. The same click again keeps its first time. */
export function replaceGclidInfoIfNeeded(gclid: string | undefined): void {
  const { gclidInfo } = attributionStore.getState();
  if (gclidInfo?.gclid !== gclid || isGclidExpired(gclidInfo?.storedSince)) {
    const storedSince = unixDateGenerator.now();
    attributionStore.setState({ gclidInfo: gclid ? { gclid, storedSince } : undefined });
  }
}
