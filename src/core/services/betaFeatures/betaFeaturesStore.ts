import { createPersistedStore } from '../../stores/createStore';
import { type BetaFeature, BetaFeatures } from './betaFeature';

export type BetaFeaturesState = { betaFeatures: readonly BetaFeature[] };

/** A change sets a new list with a new entry, so that listeners can compare by identity. */
export const betaFeaturesStore = createPersistedStore<BetaFeaturesState>(
  { betaFeatures: BetaFeatures },
  { name: 'beta-features-store', version: 27 },
);
