import duration, { type DurationUnitType } from 'dayjs/plugin/duration';
import { dayjs } from '../../core/services/dates/dateLibrary';

dayjs.extend(duration);

const MINUTES_PER_HOUR = 60;
const MINUTES_PER_DAY = 24 * MINUTES_PER_HOUR;

type RemainingTime = { days: number; hours: number; minutes: number };

export class DurationFormatter {
  /** All whole days, however many, and the hours and minutes beyond them. */
  getRemainingTime(amount: number, unit: DurationUnitType = 'seconds'): RemainingTime {
    const minutes = Math.trunc(dayjs.duration(amount, unit).asMinutes());
    return {
      days: Math.trunc(minutes / MINUTES_PER_DAY),
      hours: Math.trunc((minutes % MINUTES_PER_DAY) / MINUTES_PER_HOUR),
      minutes: minutes % MINUTES_PER_HOUR,
    };
  }
}
