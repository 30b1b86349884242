import { useContext } from 'react';
import { dailyDealsStore } from '../../../core/stores/dailyDealsStore';
import type { DailyDeal } from '../dailyDeal';
import { DailyDealsContext } from './DailyDealsContext';
import { DailyDealsItem } from './DailyDealsItem';
import { getDefaultDailyDealsSortConfiguration } from './dailyDealsConfiguration';
import { dailyDealsTrackingHelper } from './dailyDealsTrackingHelper';
import { navigateToDPResults } from './navigateToDPResults';

export function DailyDealsItemContainer({ item }: { item: DailyDeal }) {
  const { height } = useContext(DailyDealsContext);
  const lengthOfStay = dailyDealsStore((state) => state.lengthOfStay);
  return (
    <DailyDealsItem
      item={item}
      lengthOfStay={lengthOfStay}
      height={height}
      onItemPress={() => {
        dailyDealsTrackingHelper.logTap(getDefaultDailyDealsSortConfiguration());
        navigateToDPResults(item, dailyDealsStore.getState().areStaticResults);
      }}
    />
  );
}
