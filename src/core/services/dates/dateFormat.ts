/** Patterns for dates that travellers read. `LanguageDateFormatAdapter` fits them to the displayed language. */
export const DateFormat = {
  DateMonth: 'D MMM',
  MonthDate: 'MMM DD',
  DateMonthYear: 'D MMM YYYY',
  ShortDayDateMonth: 'ddd, D MMM',
  ShortDayDateMonthNoSeparator: 'ddd D MMM',
  ShortDayMonthDate: 'ddd, MMM DD',
  LongDayDateMonth: 'dddd, D MMMM',
  TimeShortDayDateShortMonth: 'HH:mm, ddd D MMM',
  Time: 'HH:mm',
  ShortMonthShortYear: 'MMM YY',
} as const;
export type DateFormat = (typeof DateFormat)[keyof typeof DateFormat];
