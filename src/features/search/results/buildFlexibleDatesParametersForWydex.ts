import type { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import type { FlexibleDates } from '../model/searchRecords';

/** The chosen months as the results pages and analytics write them: "2027-02,2027-03". */
export function buildFlexibleDatesParametersForWydex(
  flexibleDates: FlexibleDates | undefined,
  dateGenerator: UnixDateGenerator,
  dateFormatter: UnixDateFormatter,
): string | undefined {
  const now = dateGenerator.now();
  return flexibleDates?.monthsIndexSelection
    .map((index) => dateFormatter.formatToYearMonthWithDash(dateGenerator.addMonths(now, index - 1)))
    .join(',');
}
