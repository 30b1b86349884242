import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { isFeatureFlagEnabled } from '../../../core/config/featureFlags/isFeatureFlagEnabled';
import { atomicAction } from '../../../core/di/atomicAction';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';

/** Nobody compares more deals than this. */
const MAX_COUNT = 300;

export const flashSalesResultsHelper = {
  /** "57 results for Flash Sale deals"; nothing without results. */
  getNumberOfFlashSalesResultsLabel: atomicAction(function getNumberOfFlashSalesResultsLabel(
    count: number,
    isFlagEnabled: typeof isFeatureFlagEnabled = isFeatureFlagEnabled,
  ): string | undefined {
    if (count === 0) {
      return undefined;
    }
    const deals = isFlagEnabled(FeatureFlagKey.CorVantaDeals) ? 'corvanta_deals' : 'flash_sales';
    return count === 1
      ? getLocalizedValueFor(`mobile_app.${deals}.results.count.singular`)
      : getLocalizedWithPlaceHoldersValueFor(`mobile_app.${deals}.results.count`, [
          count < MAX_COUNT ? String(count) : `+${MAX_COUNT}`,
        ]);
  }),
};
