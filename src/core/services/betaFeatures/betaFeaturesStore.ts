import { createPersistedStore } from '../../stores/createStore';
import { keptRecords } from '../../stores/keptForm';
import { type BetaFeature, BetaFeatures } from './betaFeature';

export type BetaFeaturesState = { betaFeatures: readonly BetaFeature[] };

/** A change sets a new list with a new entry, so that listeners can compare by identity. */
export const betaFeaturesStore = createPersistedStore<BetaFeaturesState>(
  { betaFeatures: BetaFeatures },
  // A switch that can't be read is reported, and the report asks for a switch: it would never end.
  { name: 'beta-features-store', version: 27, forms: { betaFeatures: keptRecords } },
);
