import type { UnixDate } from '../../core/services/dates/timestampAdapter';

/** Calendar days at midnight UTC; both ends belong to it. */
export type DateInterval = { minDate: UnixDate; maxDate: UnixDate };
