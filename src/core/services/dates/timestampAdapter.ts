import { clock } from '../../../platform/clock';
import { type Dayjs, dayjs } from './dateLibrary';

/** Whole seconds since 1970-01-01T00:00:00 UTC: the form in which the app keeps every date. */
export type UnixDate = number;
/** Unix seconds or an ISO 8601 text; without a value, now. */
export type DateValue = UnixDate | string | undefined;

function toMilliseconds(date: UnixDate | undefined): number {
  return date === undefined ? clock.now() : date * 1000;
}

/** Decides the time zone in which a date's day, month and hour are told. */
export abstract class TimestampAdapter {
  abstract parse(date?: DateValue): Dayjs;

  format(date: Dayjs): UnixDate {
    return date.unix();
  }

  now(): UnixDate {
    return Math.floor(clock.now() / 1000);
  }

  normalize(date?: DateValue): UnixDate {
    return this.format(this.parse(date));
  }
}

/** The device's time zone. A text without an offset is read as local time. */
export class LocalTimestampAdapter extends TimestampAdapter {
  parse(date?: DateValue): Dayjs {
    return dayjs(typeof date === 'string' ? date : toMilliseconds(date));
  }
}

/** UTC. A calendar day that comes as text is midnight here, and only here is it the same day everywhere. */
export class UTCTimestampAdapter extends TimestampAdapter {
  parse(date?: DateValue): Dayjs {
    return dayjs.utc(typeof date === 'string' ? date : toMilliseconds(date));
  }
}
