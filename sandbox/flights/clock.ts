/** Whole minutes since 1970 in UTC: what flights are compared by. */
export type Moment = number;
/** Whole days since 1970: a calendar day, wherever it is read. */
export type Day = number;

const MINUTES_PER_DAY = 24 * 60;
const MINUTES_PER_HOUR = 60;
const MILLISECONDS_PER_MINUTE = 60_000;
const THURSDAY = 4;

export const currentMoment = (): Moment => Math.floor(Date.now() / MILLISECONDS_PER_MINUTE);

export const toDay = (text: string): Day =>
  Date.parse(`${text}T00:00:00Z`) / MILLISECONDS_PER_MINUTE / MINUTES_PER_DAY;

/** 0 for Sunday. */
export const weekdayOf = (day: Day) => (day + THURSDAY) % 7;

/** The clocks of a time zone. */
export class Clock {
  readonly #format: Intl.DateTimeFormat;
  /** How far they are ahead of UTC, by the hour: they are only changed at full hours. */
  readonly #offsets = new Map<number, number>();

  constructor(timeZone: string) {
    this.#format = new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short', timeStyle: 'short' });
  }

  /** The moment at which they show a time of a day. */
  momentOf(day: Day, minutesOfDay: number): Moment {
    const shown = day * MINUTES_PER_DAY + minutesOfDay;
    return shown - this.#offsetAt(shown - this.#offsetAt(shown));
  }

  dayAt(moment: Moment): Day {
    return Math.floor((moment + this.#offsetAt(moment)) / MINUTES_PER_DAY);
  }

  /** "2027-03-07T10:00:00" */
  show(moment: Moment): string {
    return new Date((moment + this.#offsetAt(moment)) * MILLISECONDS_PER_MINUTE).toISOString().slice(0, 19);
  }

  #offsetAt(moment: Moment): number {
    const hour = Math.floor(moment / MINUTES_PER_HOUR);
    const known = this.#offsets.get(hour);
    if (known !== undefined) {
      return known;
    }
    const utc = hour * MINUTES_PER_HOUR;
    const shown = this.#format.format(utc * MILLISECONDS_PER_MINUTE).replace(' ', 'T');
    const offset = Date.parse(`${shown}Z`) / MILLISECONDS_PER_MINUTE - utc;
    this.#offsets.set(hour, offset);
    return offset;
  }
}
