import './registration';
import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { DateFormat } from './dateFormat';
import { dateToUnixConverter, unixDateFormatterUtc } from './dateServices';
import { LanguageDateFormatAdapter } from './languageDateFormatAdapter';
import { UTCTimestampAdapter } from './timestampAdapter';
import { UnixDateFormatter } from './unixDateFormatter';
import { UnixDateGenerator } from './unixDateGenerator';

// Local times are built with the platform's own Date, so that every case holds in every time zone.
// Run with TZ set to America/New_York, UTC and Europe/Berlin.
const local = (...[year, month, ...rest]: [number, number, ...number[]]) =>
  new Date(year, month - 1, ...(rest.length > 0 ? rest : [1])).getTime() / 1000;
const utc = (text: string) => Date.parse(text) / 1000;
const inLanguage = (code: string) =>
  new LanguageDateFormatAdapter({ getCurrentDisplayedLanguageCode: () => code });

const dates = new UnixDateGenerator();
const datesUtc = new UnixDateGenerator(new UTCTimestampAdapter());
const NOON = 12;

afterEach(() => jest.useRealTimers());

describe('calendar arithmetic', () => {
  test.each<[string, number, number]>([
    ['a month from a long month', dates.addMonths(local(2027, 1, 31, 10), 1), local(2027, 2, 28, 10)],
    ['a year from a leap day', dates.addYears(local(2028, 2, 29), 1), local(2029, 2, 28)],
    ['days over a change of the clocks', dates.addDays(local(2027, 3, 1, 10), 30), local(2027, 3, 31, 10)],
    ['days back', dates.subtractDays(local(2027, 3, 31, 10), 30), local(2027, 3, 1, 10)],
    ['minutes', dates.subtractMinutes(dates.addMinutes(local(2027, 1, 1), 90), 30), local(2027, 1, 1, 1)],
    ['a day beyond the month', dates.addDaysToMonth(local(2027, 2, 10), 31), local(2027, 3, 3)],
    ['the end of a month', dates.getLastDayOfMonth(local(2027, 1, 9, 5)), local(2027, 1, 31, 23, 59, 59)],
    ['the start of a month', dates.getFirstDayOfMonth(local(2027, 1, 9, 5)), local(2027, 1, 1)],
    // The clocks change that night in New York.
    ['the middle of a day', dates.getNoon(local(2027, 3, 14, 22, 30)), local(2027, 3, 14, NOON)],
    ['the start of a day in UTC', datesUtc.subtractTime('2027-05-01T23:30:00Z'), utc('2027-05-01')],
    ['the earlier one', dates.getEarliest('2027-02-02', local(2027, 2, 1)), local(2027, 2, 1)],
  ])('%s', (_name, result, expected) => expect(result).toBe(expected));

  test('counts whole days on the clock, dropping the rest toward zero', () => {
    const [from, to] = [local(2027, 3, 1), local(2027, 3, 31, NOON)];
    expect([dates.diff(from, to), dates.diff(to, from)]).toEqual([30, -30]);
  });

  test('finds the next Friday and the next given weekday', () => {
    const monday = new Date(2027, 0, 4, 15, 20);
    const week = [0, 1, 2, 3, 4, 5, 6].map((day) => dates.addDays(monday.getTime() / 1000, day));
    expect(week.map((day) => dates.getIsoDayOfTheWeek(day))).toEqual([1, 2, 3, 4, 5, 6, 7]);
    expect(week.map((day) => dates.getRemainingNumberOfDaysUntilNextFriday(day))).toEqual([
      4, 3, 2, 1, 7, 6, 5,
    ]);
    const nextFridays = week.map((day) => {
      jest.useFakeTimers({ now: day * 1000 });
      return dates.getNextIsoDay(dates.now(), 5);
    });
    const friday = local(2027, 1, 8, 15, 20);
    const fridayAfter = local(2027, 1, 15, 15, 20);
    expect(nextFridays).toEqual([friday, friday, friday, friday, friday, fridayAfter, fridayAfter]);
  });
});

describe('comparisons', () => {
  const [early, late, nextDay] = [
    local(2027, 1, 1, 0, 5),
    local(2027, 1, 1, 23, 55),
    local(2027, 1, 2, 0, 5),
  ];

  test.each<[string, boolean]>([
    ['same day', dates.isSameInDays(early, late)],
    ['not the same day', !dates.isSameInDays(late, nextDay)],
    ['same month, year', dates.isSameInMonths(early, nextDay) && dates.isSameInYears(early, nextDay)],
    ['January of another year', !dates.isSameInMonths(early, dates.addYears(early, 1))],
    ['a later instant of the day', dates.isAfter(late, early) && !dates.isAfterInDays(late, early)],
    ['a later, an earlier day', dates.isAfterInDays(nextDay, late) && dates.isBeforeInDays(late, nextDay)],
    ['closed interval', dates.isBetweenCloseIntervalInDays(early, late, nextDay)],
    ['open interval', !dates.isBetweenOpenIntervalInDays(early, late, nextDay)],
    ['minutes', dates.isBetweenCloseIntervalInMinutes(early, early + 30, late)],
    ['dash-separated text', dates.isSameAsYearMonthDayDashSeparated(late, '2027-01-01')],
    ['today', dates.isSameOrAfterTodayInDays(dates.subtractTime())],
    ['yesterday', !dates.isSameOrAfterTodayInDays(dates.subtractDays(undefined, 1))],
  ])('%s', (_name, holds) => expect(holds).toBe(true));

  test('are false for an unreadable date', () => {
    const compare = ['isSameInDays', 'isAfter', 'isBeforeInDays', 'isSameOrAfterInDays'] as const;
    expect(compare.map((name) => dates[name]('no date', early))).toEqual([false, false, false, false]);
    expect(dates.isBetweenCloseIntervalInDays('no date', early, late)).toBe(false);
    expect(dates.addDays('no date', 1)).toBeNaN();
  });
});

describe('texts', () => {
  test.each([
    ['formatToYearMonthWithDash', '2027-03'],
    ['formatToYearMonthDayWithDash', '2027-03-05'],
    ['formatToYearMonthDay', '20270305'],
    ['formatToDay', '5'],
    ['formatToMonth', 'Mar'],
    ['formatToFullMonth', 'March'],
    ['formatToDayMonthInWords', '5 Mar'],
    ['formatToDayMonthInWordsYear', '5 Mar 2027'],
    ['formatToDowDayMonthInWords', 'Fri, 5 Mar'],
    ['formatToDayMonthYear', '05/03/2027'],
    ['formatToDayMonthYearWithDots', '05.03.2027'],
    ['formatToFullTimezoneDate', '2027-03-05T10:30:00.000Z'],
    ['formatToDateWithSeconds', '2027-03-05T10:30:00'],
    ['formatToMonthInWordsYear', 'Mar 27'],
    ['formatDateMonthWithTime', '05 Mar, 10:30'],
    ['formatToDayMonth', '5 Mar'],
  ] as const)('%s writes the local date', (operation, expected) => {
    expect(new UnixDateFormatter()[operation](local(2027, 3, 5, 10, 30))).toBe(expected);
  });

  test('patterns follow the displayed language', () => {
    const german = new UnixDateFormatter(undefined, inLanguage('de'));
    const day = local(2027, 3, 5);
    expect([german.formatToDayMonthInWords(day), german.formatToDayMonth(day)]).toEqual(['5. Mar', '5 Mar']);
    expect(
      ['de', 'en', 'en-GB', 'fr'].map((code) => inLanguage(code).adapt(DateFormat.ShortMonthShortYear)),
    ).toEqual(['MMM YY', "MMM 'YY", "MMM 'YY", 'MMM YY']);
  });

  test('a day that came as text stays that day when it is shown or sent again', () => {
    const birthday = dateToUnixConverter.convertFromFullDate('1990-05-01');
    expect(birthday).toBe(utc('1990-05-01T00:00:00Z'));
    expect(dateToUnixConverter.convertFromSeparatedFields(1990, 5, 1)).toBe(birthday);
    expect(unixDateFormatterUtc.formatToFullTimezoneDate(birthday)).toBe('1990-05-01T00:00:00.000Z');

    const asLocalTime = diContainer
      .get(ServiceKeys.DateToUnixConverterLocal)
      .convertFromFullDate('1990-05-01');
    expect(diContainer.get(ServiceKeys.UnixDateFormatter).formatToDayMonthYear(asLocalTime)).toBe(
      '01/05/1990',
    );
  });
});
