import {
  dateToUnixConverterLocal,
  unixDateFormatter,
  unixDateGenerator,
} from '../../../core/services/dates/dateServices';
import type { DateToUnixConverter } from '../../../core/services/dates/dateToUnixConverter';
import type { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';

/**
 * "3 - 10 Mar 2027", with as much of the first day as the second doesn't say. The dates are unix seconds or texts;
 * the services have to work in one time zone, or a day isn't told again as it was read.
 */
export function getFormattedTripDates(
  startDate: number | string = 0,
  endDate: number | string = 0,
  dates: Pick<UnixDateGenerator, 'isSameInDays' | 'isSameInMonths' | 'isSameInYears'> = unixDateGenerator,
  dateReader: Pick<DateToUnixConverter, 'convertFromFullDate'> = dateToUnixConverterLocal,
  formatter: Pick<
    UnixDateFormatter,
    'formatToDay' | 'formatToDayMonthInWords' | 'formatToDayMonthInWordsYear'
  > = unixDateFormatter,
): string | undefined {
  const read = (date: number | string) =>
    typeof date === 'string' && date ? dateReader.convertFromFullDate(date) : Number(date);
  const [start, end] = [read(startDate), read(endDate)];
  if (!start) {
    return undefined;
  }
  if (!end) {
    return formatter.formatToDayMonthInWordsYear(start);
  }
  const lastDay = formatter.formatToDayMonthInWordsYear(end);
  if (dates.isSameInDays(start, end)) {
    return lastDay;
  }
  const formatFirstDay = () => {
    if (!dates.isSameInYears(start, end)) {
      return formatter.formatToDayMonthInWordsYear(start);
    }
    return dates.isSameInMonths(start, end)
      ? formatter.formatToDay(start)
      : formatter.formatToDayMonthInWords(start);
  };
  return `${formatFirstDay()} - ${lastDay}`;
}
