import { useMemo } from 'react';
import { DateFormat } from '../../../../core/services/dates/dateFormat';
import { formatDate } from '../../../../core/services/dates/dateLibrary';
import { languageDateFormatAdapter } from '../../../../core/services/dates/dateServices';
import { LocalTimestampAdapter, UTCTimestampAdapter } from '../../../../core/services/dates/timestampAdapter';
import { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import { getLocalizedValueFor } from '../../../../localization/localize';

/** "Any time", then the current month and those after it: "Mar '26". They stay when a month ends meanwhile. */
export function useFormattedMonthsAhead(
  count: number,
  isInDeviceTime = true,
  dateFormatAdapter: { adapt(pattern: string): string } = languageDateFormatAdapter,
): string[] {
  return useMemo(() => {
    const timestamps = isInDeviceTime ? new LocalTimestampAdapter() : new UTCTimestampAdapter();
    const dates = new UnixDateGenerator(timestamps);
    const now = dates.now();
    const pattern = dateFormatAdapter.adapt(DateFormat.ShortMonthShortYear);
    return [
      getLocalizedValueFor('mobile_app.search.any_time'),
      ...Array.from({ length: count }, (_, months) =>
        formatDate(timestamps.parse(dates.addMonths(now, months)), pattern),
      ),
    ];
  }, [count, isInDeviceTime, dateFormatAdapter]);
}
