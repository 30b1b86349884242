import { DateFormat } from './dateFormat';
import { formatDate } from './dateLibrary';
import { LanguageDateFormatAdapter } from './languageDateFormatAdapter';
import { type DateValue, LocalTimestampAdapter, type TimestampAdapter } from './timestampAdapter';

/**
 * Writes dates as texts, in the device's time zone unless another adapter is given. A calendar day that came
 * as text (a birthday, a check-in day) needs the UTC adapter: west of Greenwich its midnight is the day before.
 */
export class UnixDateFormatter {
  constructor(
    private readonly adapter: TimestampAdapter = new LocalTimestampAdapter(),
    private readonly languageFormat: Pick<
      LanguageDateFormatAdapter,
      'adapt'
    > = new LanguageDateFormatAdapter(),
  ) {}

  formatToYearMonthWithDash(date?: DateValue): string {
    return this.format(date, 'YYYY-MM');
  }

  formatToYearMonthDayWithDash(date?: DateValue): string {
    return this.format(date, 'YYYY-MM-DD');
  }

  formatToYearMonthDay(date?: DateValue): string {
    return this.format(date, 'YYYYMMDD');
  }

  formatToDay(date?: DateValue): string {
    return this.format(date, 'D');
  }

  formatToMonth(date?: DateValue): string {
    return this.format(date, 'MMM');
  }

  formatToFullMonth(date?: DateValue): string {
    return this.format(date, 'MMMM');
  }

  formatToDayMonthInWords(date?: DateValue): string {
    return this.format(date, this.languageFormat.adapt(DateFormat.DateMonth));
  }

  formatToDayMonthInWordsYear(date?: DateValue): string {
    return this.format(date, this.languageFormat.adapt(DateFormat.DateMonthYear));
  }

  formatToDowDayMonthInWords(date?: DateValue): string {
    return this.format(date, this.languageFormat.adapt(DateFormat.ShortDayDateMonth));
  }

  formatToDayMonthYear(date?: DateValue): string {
    return this.format(date, 'DD/MM/YYYY');
  }

  formatToDayMonthYearWithDots(date?: DateValue): string {
    return this.format(date, 'DD.MM.YYYY');
  }

  /** The wall clock of the adapter's time zone followed by "Z": a true UTC time only over the UTC adapter. */
  formatToFullTimezoneDate(date?: DateValue): string {
    return `${this.format(date, 'yyyy-MM-DDTHH:mm:ss.SSS')}Z`;
  }

  formatToDateWithSeconds(date?: DateValue): string {
    return this.format(date, 'yyyy-MM-DDTHH:mm:ss');
  }

  /** The same pattern in every language. */
  formatToMonthInWordsYear(date?: DateValue): string {
    return this.format(date, 'MMM YY');
  }

  formatDateMonthWithTime(date?: DateValue): string {
    return this.format(date, 'DD MMM, HH:mm');
  }

  /** The same pattern in every language. */
  formatToDayMonth(date?: DateValue): string {
    return this.format(date, DateFormat.DateMonth);
  }

  private format(date: DateValue, pattern: string): string {
    return formatDate(this.adapter.parse(date), pattern);
  }
}
