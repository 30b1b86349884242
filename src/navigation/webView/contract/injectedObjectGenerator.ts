import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';

/** What a page can read of the app. */
export type InjectedObject = { showCorvantaDeals: boolean };

export class InjectedObjectGenerator {
  constructor(private readonly isFeatureFlagEnabled: IsFeatureFlagEnabled) {}

  generate(): InjectedObject {
    return { showCorvantaDeals: this.isFeatureFlagEnabled(FeatureFlagKey.CorVantaDeals) };
  }
}
