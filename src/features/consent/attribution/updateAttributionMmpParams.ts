import { type AttributionState, attributionStore } from '../../../core/stores/attributionStore';
import type { AttributionData } from '../../../platform/installAttribution';
import { generateMmpParams } from './generateMmpParams';
import { replaceGclidInfoIfNeeded } from './replaceGclidInfoIfNeeded';
import { replaceIfDifferentAndTruthy } from './replaceIfDifferentAndTruthy';

export type UpdateAttributionMmpParams = (data: AttributionData) => void;

/** Keeps what the attribution service tells of the advertisement, whatever the consents: readers ask for them. */
export function updateAttributionMmpParams(
  data: AttributionData,
  generateParams = generateMmpParams,
  replaceGclidInfo: (gclid: string | undefined) => void = replaceGclidInfoIfNeeded,
  replaceValue = replaceIfDifferentAndTruthy,
  store: Pick<typeof attributionStore, 'getState' | 'setState'> = attributionStore,
): void {
  const current = store.getState();
  const { mmpParams, gclid } = generateParams(data);
  const changes: Partial<AttributionState> = {};
  for (const { mmpKey, mmpValue } of mmpParams) {
    changes[mmpKey] = replaceValue(current[mmpKey], mmpValue);
  }
  store.setState(changes);
  replaceGclidInfo(gclid);
}
