import '../../../../core/services/registration';
import { getNights, onCalendarDaySelected, tooManyDaysSelected } from './daySelection';

const march = (day: number, hour = 9) => new Date(2027, 2, day, hour).getTime() / 1000;
const toDay = (date: number | null | undefined) => (date ? new Date(date * 1000).getDate() : null);

/** Taps a day of the calendar, whose days have the hour at which it was built. */
function tap(
  product: 'flight' | 'hotel' | 'dp',
  side: string,
  first: number,
  last: number | null,
  day: number,
) {
  let result: (number | string | null)[] = [];
  onCalendarDaySelected(
    product,
    march(day, 20),
    side === 'departure',
    march(first),
    last && march(last),
    (departureDate, returnDate, isSelectingDeparture) => {
      result = [toDay(departureDate), toDay(returnDate), isSelectingDeparture ? 'departure' : 'return'];
    },
  );
  return result;
}

describe('a flight may have no return, or one on the same day', () => {
  test.each([
    ['departure', 10, 15, 12, [12, 15, 'return']],
    ['departure', 10, 15, 15, [15, 15, 'return']],
    ['departure', 10, 15, 16, [16, null, 'return']],
    ['departure', 10, null, 16, [16, null, 'return']],
    ['return', 10, null, 10, [10, 10, 'departure']],
    ['return', 10, 15, 20, [10, 20, 'departure']],
    ['return', 10, 15, 8, [8, null, 'return']],
  ])('choosing the %s of %p to %p, a tap on %p', (side, first, last, day, result) =>
    expect(tap('flight', side, first, last, day)).toEqual(result),
  );
});

describe('a stay has at least one night', () => {
  test.each([
    ['departure', 10, 12, 11, [11, 12, 'return']],
    ['departure', 10, 12, 12, [12, 13, 'return']],
    ['departure', 10, 12, 15, [15, 16, 'return']],
    ['return', 10, 12, 10, [10, 11, 'departure']],
    ['return', 10, 12, 8, [8, 9, 'return']],
    ['return', 10, 12, 14, [10, 14, 'departure']],
  ])('choosing the %s of %p to %p, a tap on %p', (side, first, last, day, result) => {
    expect(tap('hotel', side, first, last, day)).toEqual(result);
    expect(tap('dp', side, first, last, day)).toEqual(result);
  });
});

// In Europe the clocks go back on 31 October 2027 and forward on 28 March; in New York on 7 November and 14 March.
test.each([
  ['autumn', 2027, 9, 10],
  ['spring', 2027, 2, 1],
])('30 nights over the change of the clocks in %s are allowed, 31 are not', (_name, year, month, day) => {
  const checkIn = new Date(year, month, day, 23, 30).getTime() / 1000;
  const checkOutAfter = (nights: number) => new Date(year, month, day + nights, 0, 15).getTime() / 1000;
  expect(getNights(checkIn, checkOutAfter(30))).toBe(30);
  expect(tooManyDaysSelected(checkIn, checkOutAfter(30), 'hotel')).toBe(false);
  expect(tooManyDaysSelected(checkIn, checkOutAfter(31), 'hotel')).toBe(true);
  expect(tooManyDaysSelected(checkIn, checkOutAfter(31), 'dp')).toBe(true);
  expect(tooManyDaysSelected(checkIn, checkOutAfter(31), 'flight')).toBe(false);
});
