import { type TimestampAdapter, type UnixDate, UTCTimestampAdapter } from './timestampAdapter';

/** Reads the date texts of the back ends, as UTC unless another adapter is given. */
export class DateToUnixConverter {
  constructor(private readonly adapter: TimestampAdapter = new UTCTimestampAdapter()) {}

  convertFromFullDate(date: string): UnixDate {
    return this.adapter.normalize(date);
  }

  convertFromSeparatedFields(year: number | string, month: number | string, day: number | string): UnixDate {
    return this.adapter.normalize(`${year}-${month}-${day}`);
  }
}
