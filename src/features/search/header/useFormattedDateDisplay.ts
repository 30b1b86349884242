import { useMemo } from 'react';
import { DateFormat } from '../../../core/services/dates/dateFormat';
import { formatDate } from '../../../core/services/dates/dateLibrary';
import { languageDateFormatAdapter } from '../../../core/services/dates/dateServices';
import { LocalTimestampAdapter } from '../../../core/services/dates/timestampAdapter';
import { getFlexibleDatesDisplay } from '../model/getFlexibleDatesDisplay';
import type { SearchMask, UnixSeconds } from '../model/searchRecords';
import { DatesSelectionType } from '../model/searchVocabulary';

const localTime = new LocalTimestampAdapter();

/** The dates of a search in one line: "Fri, 14 May - Sun, 16 May". */
export function useFormattedDateDisplay(
  departureDate: SearchMask['departureDate'],
  returnDate: SearchMask['returnDate'],
  flexibleDates: SearchMask['flexibleDates'],
  datesSelectionType: SearchMask['datesSelectionType'],
  hasReturn: boolean,
  pattern: string = DateFormat.ShortDayDateMonth,
): string {
  return useMemo(() => {
    if (datesSelectionType === DatesSelectionType.FlexibleDates && flexibleDates) {
      return getFlexibleDatesDisplay(flexibleDates);
    }
    const toText = (date: UnixSeconds) =>
      formatDate(localTime.parse(date), languageDateFormatAdapter.adapt(pattern));
    return [departureDate, hasReturn && returnDate]
      .filter((date): date is UnixSeconds => Boolean(date))
      .map(toText)
      .join(' - ');
  }, [departureDate, returnDate, flexibleDates, datesSelectionType, hasReturn, pattern]);
}
