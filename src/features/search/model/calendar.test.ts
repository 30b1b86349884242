import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { ProductsSearchCalendarDatesFactory } from './productsSearchCalendarDatesFactory';

const factory = new ProductsSearchCalendarDatesFactory(new UnixDateGenerator());
const toDate = (unix: number | null) => (unix === null ? null : new Date(unix * 1000));

test.each([
  ['February 2021, all of it', 2021, 1, [7, 7, 7, 7]],
  ['October 2025, from Wednesday to Friday', 2025, 9, [5, 7, 7, 7, 5]],
  ['March 2025, from Saturday to Monday', 2025, 2, [2, 7, 7, 7, 7, 1]],
])('weeks of %s', (_name, year, month, daysPerWeek) => {
  const weeks = factory.getWeeksInMonth({ date: new Date(year, month, 15).getTime() / 1000 });
  expect(weeks.map(({ days }) => days.filter(({ date }) => date !== null).length)).toEqual(daysPerWeek);
  for (const { days } of weeks) {
    expect(days.map(({ weekdayIndex }, position) => weekdayIndex ?? position + 1)).toEqual([
      1, 2, 3, 4, 5, 6, 7,
    ]);
  }
});

test('from the last day of a month no month is left out and every day keeps the time', () => {
  const { months } = factory.get(new Date(2027, 0, 31, 23, 30).getTime() / 1000);
  expect(months.map(({ date }) => toDate(date)?.getMonth())).toEqual([
    0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 0,
  ]);
  expect(toDate(months[1]?.date ?? 0)?.getDate()).toBe(28);
  const days = months.flatMap(({ weeks }) =>
    weeks.flatMap((week) => week.days.map(({ date }) => toDate(date))),
  );
  const times = new Set(days.map((date) => date && `${date.getHours()}:${date.getMinutes()}`));
  expect([...times].filter(Boolean)).toEqual(['23:30']);
});
