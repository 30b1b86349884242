import { type AttributionState, attributionStore } from '../../../core/stores/attributionStore';
import type { AttributionData } from '../../../platform/installAttribution';
import { generateMmpParams } from './generateMmpParams';
import { replaceGclidInfoIfNeeded } from './replaceGclidInfoIfNeeded';

export type UpdateAttributionMmpParams = (data: AttributionData) => void;

/**
 * Keeps what the attribution service tells of the advertisement, whatever the consents: readers ask for them.
 * A missing value never clears the one that is kept.
 */
export const updateAttributionMmpParams: UpdateAttributionMmpParams = (data) => {
  const current = attributionStore.getState();
  const { mmpParams, gclid } = generateMmpParams(data);
  const changes: Partial<AttributionState> = {};
  for (const { mmpKey, mmpValue } of mmpParams) {
    changes[mmpKey] = mmpValue || current[mmpKey];
  }
  attributionStore.setState(changes);
  replaceGclidInfoIfNeeded(gclid);
};
