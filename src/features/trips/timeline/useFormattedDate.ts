import { useMemo } from 'react';
import { formatDate } from '../../../core/services/dates/dateLibrary';
import { languageDateFormatAdapter } from '../../../core/services/dates/dateServices';
import { LocalTimestampAdapter, UTCTimestampAdapter } from '../../../core/services/dates/timestampAdapter';

const localTime = new LocalTimestampAdapter();
const universalTime = new UTCTimestampAdapter();

/**
 * A moment in words, by one of the patterns of `DateFormat` or any other. Turn `local` off for times that hold the
 * wall clock of their place, and for days that arrived as text: these show as they were written.
 */
export function useFormattedDate(
  /** Unix seconds or a text. */
  timestamp: number | string | undefined,
  pattern: string,
  local = true,
): string | undefined {
  return useMemo(
    () =>
      timestamp
        ? formatDate(
            (local ? localTime : universalTime).parse(timestamp),
            languageDateFormatAdapter.adapt(pattern),
          )
        : undefined,
    [timestamp, pattern, local],
  );
}
