import { atomicAction } from '../../../core/di/atomicAction';
import { dateToUnixConverter } from '../../../core/services/dates/dateServices';
import { dailyDealsStore } from '../../../core/stores/dailyDealsStore';
import { keepCalendarDay } from '../../search/model/keepCalendarDay';
import type { SearchMask } from '../../search/model/searchRecords';
import { DatesSelectionType, SearchProductType } from '../../search/model/searchVocabulary';
import { type ShowResults, showResults } from '../../search/results/showResults';
import type { DailyDeal } from '../dailyDeal';
import { getDefaultDailyDealsLengthOfStayConfiguration } from './dailyDealsConfiguration';
import { getDailyDealsSearchMask } from './dailyDealsSearch';

const toDay = (date?: string) =>
  date ? keepCalendarDay(dateToUnixConverter.convertFromFullDate(date)) : undefined;

/** Built-in deals have no days of their own: they are searched in this month and the next two. */
const getDates = ({ dateFrom, dateTo }: DailyDeal): SearchMask => ({
  departureDate: toDay(dateFrom),
  returnDate: toDay(dateTo),
  datesSelectionType: DatesSelectionType.Calendar,
});

/** Leads from a deal to the packages of its city, on its days. */
export const navigateToDPResults = atomicAction(function navigateToDPResults(
  item: DailyDeal,
  areStaticResults: boolean | undefined,
  store: Pick<typeof dailyDealsStore, 'getState'> = dailyDealsStore,
  show: ShowResults = showResults,
): void {
  const { origin, lengthOfStay = getDefaultDailyDealsLengthOfStayConfiguration() } = store.getState();
  show(SearchProductType.dp, {
    ...getDailyDealsSearchMask(lengthOfStay, origin),
    ...(!areStaticResults && getDates(item)),
    destination: item.destination,
  });
});
