import type { UnixDateFormatter } from '../../../../core/services/dates/unixDateFormatter';
import type { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import type { FlexibleDates } from '../../../search/model/searchRecords';

/** The first day of the first chosen month and the last day of the last one: "2027-03-01,2027-05-31". */
export function buildFlexibleDatesParametersForHostrove(
  flexibleDates: FlexibleDates | undefined,
  dateGenerator: UnixDateGenerator,
  dateFormatter: UnixDateFormatter,
): string | undefined {
  const months = flexibleDates?.monthsIndexSelection ?? [];
  const [first, last] = [months[0], months.at(-1)];
  if (first === undefined || last === undefined) {
    return undefined;
  }
  const now = dateGenerator.now();
  const start = dateGenerator.getFirstDayOfMonth(dateGenerator.addMonths(now, first - 1));
  const end = dateGenerator.getLastDayOfMonth(dateGenerator.addMonths(now, last - 1));
  return [start, end].map((date) => dateFormatter.formatToYearMonthDayWithDash(date)).join(',');
}
