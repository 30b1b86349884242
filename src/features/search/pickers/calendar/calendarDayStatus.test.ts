/*
 * Checks which look the status updater gives to the days around a trip, and which days the
 * selection comparator reports as affected when the trip changes. Both work with the real date
 * generator, while the clock is held at the evening of 3 March 2027. All dates are built in local
 * time by march, so the expected days hold in any time zone.
 */
import { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import { CalendarDayBackgroundStatus, CalendarDayTextStatus } from './calendarDayStatus';
import { ProductSearchCalendarDayDateComparator } from './productSearchCalendarDayDateComparator';
import { ProductSearchCalendarDaySelectionComparator } from './productSearchCalendarDaySelectionComparator';
import { ProductSearchCalendarDayStatusUpdater } from './productSearchCalendarDayStatusUpdater';

const dates = new UnixDateGenerator();
const updater = new ProductSearchCalendarDayStatusUpdater(
  dates,
  new ProductSearchCalendarDayDateComparator(dates),
);

/** March 2027 begins on a Monday. */
const march = (day: number, hour = 9) => new Date(2027, 2, day, hour).getTime() / 1000;

// At 20:00 an early hour of the same day is already past, which lets a case below show that today
// stays active as a whole.
beforeEach(() => jest.useFakeTimers({ now: march(3, 20) * 1000 }));
afterEach(() => jest.useRealTimers());

// As the 1st is a Monday, the 14th is a Sunday and ends a row, and the 15th starts the next. The
// trip from 15 to 21 fills one row exactly, so neither end needs a look with a break.
test.each([
  {
    trip: [10, 17],
    looks: {
      9: 'default',
      10: 'departure',
      13: 'inBetween',
      14: 'inBetweenEndOfLine',
      15: 'inBetweenStartOfLine',
      17: 'return',
      18: 'default',
    },
  },
  { trip: [14, 15], looks: { 14: 'departureEndOfLine', 15: 'returnStartOfLine' } },
  { trip: [15, 21], looks: { 15: 'departure', 21: 'return' } },
  { trip: [15, 15], looks: { 15: 'sameDay', 16: 'default' } },
  { trip: [14, null], looks: { 14: 'departureOnly', 15: 'default' } },
])('the band over a trip from $trip.0 to $trip.1 March', ({ trip: [first = null, last = null], looks }) => {
  // The time of day plays no part.
  const departureDate = first && march(first, 23);
  // For the trip from 15 to 15 this return is 22 hours before the departure, and the look must
  // still be sameDay. A missing return stays null.
  const returnDate = last && march(last, 1);
  for (const [day, look] of Object.entries(looks)) {
    const date = march(Number(day));
    const status = updater.getStatus(date, dates.getIsoDayOfTheWeek(date), departureDate, returnDate);
    // The day is part of the compared value so that a failure tells which one it was.
    expect([day, CalendarDayBackgroundStatus[status.background]]).toEqual([day, look]);
    expect(status.text === CalendarDayTextStatus.selected).toBe(look !== 'default');
  }
});

test.each([
  ['yesterday', march(2), 'inactive'],
  ['an hour of today that has passed', march(3, 1), 'active'],
  ['a blank', null, 'inactive'],
  ['a departure that lies in the past', march(1), 'selected'],
])('%s', (_name, date, text) => {
  // Looking up a numeric enum by its value gives the name, which keeps the table readable.
  expect(CalendarDayTextStatus[updater.getTextStatus(date, march(1), null)]).toBe(text);
});

// Days that both trips share count as affected too: from 10-12 to 10-14, the 10th and 11th are in
// the list.
test.each([
  { trip: [10, 12], next: [10, 14], days: [10, 11, 12, 13, 14] },
  { trip: [10, 12], next: [15, null], days: [10, 11, 12, 15] },
  { trip: [10, null], next: [8, null], days: [8, 10] },
  { trip: [10, 12], next: [10, 12], days: [] },
])('from $trip to $next the days $days are drawn anew', ({ trip, next, days }) => {
  const comparator = new ProductSearchCalendarDaySelectionComparator(dates);
  // A missing date stays null instead of becoming a day of March.
  const [departure, back, nextDeparture, nextBack] = [...trip, ...next].map((day) => day && march(day, 23));
  const isAffected = (number: number) => {
    const day = { date: march(number), weekdayIndex: null };
    return comparator.isDayAffectedByTheCurrentOrPreviousSelection(
      day,
      departure,
      back,
      day,
      nextDeparture,
      nextBack,
    );
  };
  // Tries all 31 days, so a day that is reported without need fails the test as well.
  expect(Array.from({ length: 31 }, (_, i) => i + 1).filter(isAffected)).toEqual(days);
});
