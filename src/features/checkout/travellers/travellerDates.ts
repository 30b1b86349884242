import { unixDateFormatter, unixDateGeneratorUtc } from '../../../core/services/dates/dateServices';
import type { UnixDate } from '../../../core/services/dates/timestampAdapter';
import type { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import type { DateInterval } from '../../../ui/forms/dateInterval';

const LONGEST_LIFE = 120;
const ADULT_AGE = 12;
const CHILD_AGE = 2;
const LONGEST_VALIDITY = 20;

/**
 * Picked days are midnight in UTC. A date on the device's clock, perhaps with an hour, stands for its day there.
 * `dates` has to count in UTC.
 */
class CalendarDays {
  constructor(
    protected readonly dates: UnixDateGenerator = unixDateGeneratorUtc,
    private readonly localDates: Pick<UnixDateFormatter, 'formatToYearMonthDayWithDash'> = unixDateFormatter,
  ) {}

  protected toCalendarDay(date: UnixDate): UnixDate {
    return this.dates.subtractTime(this.localDates.formatToYearMonthDayWithDash(date));
  }

  protected today(): UnixDate {
    return this.toCalendarDay(this.dates.now());
  }
}

/** The days that a form lets travellers pick. */
export class UnixDateIntervalProvider extends CalendarDays {
  /** Twelve or older on the day of the flight. */
  getAdultDatesIntervalFrom(flightDate: UnixDate): DateInterval {
    const day = this.toCalendarDay(flightDate);
    return {
      minDate: this.dates.subtractYears(this.dates.subtractDays(day, 1), LONGEST_LIFE),
      maxDate: this.dates.subtractYears(day, ADULT_AGE),
    };
  }

  /** From two to eleven. */
  getChildDatesIntervalFrom(flightDate: UnixDate): DateInterval {
    const day = this.toCalendarDay(flightDate);
    return {
      minDate: this.dates.subtractYears(this.dates.addDays(day, 1), ADULT_AGE),
      maxDate: this.dates.getEarliest(this.dates.subtractYears(day, CHILD_AGE), this.today()),
    };
  }

  /** Not yet two, and born before the day of the flight. */
  getInfantDatesIntervalFrom(flightDate: UnixDate): DateInterval {
    const day = this.toCalendarDay(flightDate);
    return {
      minDate: this.dates.subtractYears(this.dates.addDays(day, 1), CHILD_AGE),
      maxDate: this.dates.getEarliest(this.dates.subtractDays(day, 1), this.today()),
    };
  }

  getGenericTravellerDatesIntervalFromToday(): DateInterval {
    const today = this.today();
    return {
      minDate: this.dates.subtractYears(today, LONGEST_LIFE),
      maxDate: this.dates.subtractDays(today, 1),
    };
  }

  getTravelDocumentIssueDatesIntervalFrom(): DateInterval {
    const today = this.today();
    return {
      minDate: this.dates.subtractYears(this.dates.subtractDays(today, 1), LONGEST_LIFE),
      maxDate: today,
    };
  }

  getTravelDocumentExpiryDatesDatesIntervalFrom(): DateInterval {
    const today = this.today();
    return { minDate: today, maxDate: this.dates.addYears(today, LONGEST_VALIDITY) };
  }
}

/** Where the picker of an empty birth date opens. */
export class UnixDatePlaceholderProvider extends CalendarDays {
  getAdult = () => this.yearsAgo(40);
  getChild = () => this.yearsAgo(6);
  getInfant = () => this.yearsAgo(1);

  private yearsAgo(years: number): UnixDate {
    return this.dates.subtractYears(this.today(), years);
  }
}

export const unixDateIntervalProvider = new UnixDateIntervalProvider();
export const unixDatePlaceholderProvider = new UnixDatePlaceholderProvider();
