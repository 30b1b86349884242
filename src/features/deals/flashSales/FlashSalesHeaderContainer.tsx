import { useEffect, useState } from 'react';
import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { useFeatureFlag } from '../../../core/config/featureFlags/useFeatureFlag';
import { flashSalesStore } from '../../../core/stores/flashSalesStore';
import { FlashSalesHeader } from './FlashSalesHeader';
import { FlashSalesInfoModal } from './FlashSalesInfoModal';
import { isFlashSalesSearch, loadDefaultFlashSalesPreferences } from './flashSalesPreferences';
import { searchFlashSales } from './flashSalesSearch';

/** Searches the deals when they first show, and again whenever their preferences change. */
export function FlashSalesHeaderContainer() {
  const preferences = flashSalesStore((state) => state.preferences);
  const showCorvantaDeals = useFeatureFlag(FeatureFlagKey.CorVantaDeals);
  const [isInfoVisible, setIsInfoVisible] = useState(false);
  useEffect(() => {
    if (isFlashSalesSearch(preferences)) {
      void searchFlashSales();
    } else {
      // They come back as a change.
      loadDefaultFlashSalesPreferences();
    }
  }, [preferences]);
  return (
    <>
      <FlashSalesHeader showCorvantaDeals={showCorvantaDeals} onInfoPress={() => setIsInfoVisible(true)} />
      <FlashSalesInfoModal
        isVisible={isInfoVisible}
        showCorvantaDeals={showCorvantaDeals}
        onDismiss={() => setIsInfoVisible(false)}
      />
    </>
  );
}
