import { type ErrorMonitoring, ErrorMonitoringApi } from './services/errorMonitoring/errorMonitoringApi';

/**
 * Adapts the entries of a reply's list. One that can't be read costs itself, not the list; the first such failure is
 * reported, with the number of entries left out.
 */
export function adaptReadable<Entry, Adapted>(
  entries: readonly Entry[],
  adapt: (entry: Entry) => Adapted,
  name: string,
  errorMonitoring: Pick<ErrorMonitoring, 'recordError'> = ErrorMonitoringApi.getInstance(),
): Adapted[] {
  const failures: unknown[] = [];
  const adapted = entries.flatMap((entry) => {
    try {
      return [adapt(entry)];
    } catch (failure) {
      failures.push(failure);
      return [];
    }
  });
  if (failures.length > 0) {
    void errorMonitoring.recordError(failures[0], name, { leftOut: failures.length });
  }
  return adapted;
}
