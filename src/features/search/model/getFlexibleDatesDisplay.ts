import { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { getLocalizedValueFor } from '../../../localization/localize';
import { getLengthOfStayLocalisedKey } from './getLengthOfStayLocalisedKey';
import type { FlexibleDates } from './searchRecords';
import { MonthsIndexTypes } from './searchVocabulary';

/** A choice of flexible dates in words: "2-3 nights, in Mar 25, Apr 25". */
export function getFlexibleDatesDisplay(
  { lengthOfStay, monthsIndexSelection }: FlexibleDates,
  dateGenerator = new UnixDateGenerator(),
  dateFormatter = new UnixDateFormatter(),
): string {
  const now = dateGenerator.now();
  const getMonthLabel = (index: number) =>
    dateFormatter.formatToMonthInWordsYear(dateGenerator.addMonths(now, index - 1));
  const months =
    monthsIndexSelection[0] === MonthsIndexTypes.Anytime
      ? getLocalizedValueFor('mobile_app.search.any_time')
      : `${getLocalizedValueFor('mobile_app.search.dates.in')} ${monthsIndexSelection.map(getMonthLabel).join(', ')}`;
  return lengthOfStay
    ? `${getLocalizedValueFor(getLengthOfStayLocalisedKey(lengthOfStay))}, ${months}`
    : months;
}
