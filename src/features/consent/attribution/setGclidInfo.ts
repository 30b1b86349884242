import { unixDateGenerator } from '../../../core/services/dates/dateServices';
import { attributionStore } from '../../../core/stores/attributionStore';

/** Keeps an ad click from now on; without one, none is kept. */
export function setGclidInfo(
  gclid: string | undefined,
  dates: { now(): number } = unixDateGenerator,
  store: Pick<typeof attributionStore, 'setState'> = attributionStore,
): void {
  store.setState({ gclidInfo: gclid ? { gclid, storedSince: dates.now() } : undefined });
}
