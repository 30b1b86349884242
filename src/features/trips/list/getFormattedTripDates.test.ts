import { dateToUnixConverter, unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import { UTCTimestampAdapter } from '../../../core/services/dates/timestampAdapter';
import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { getFormattedTripDates } from './getFormattedTripDates';

const inUtc = [
  new UnixDateGenerator(new UTCTimestampAdapter()),
  dateToUnixConverter,
  unixDateFormatterUtc,
] as const;
const at = (date: string) => Date.parse(`${date}Z`) / 1000;

// These hold in every time zone. Run them with TZ set to America/Los_Angeles, too.
test.each([
  { start: undefined, end: '2027-03-03', label: undefined },
  { start: '', end: '2027-03-03', label: undefined },
  { start: '2027-03-03', end: undefined, label: '3 Mar 2027' },
  { start: '2027-03-03T00:30:00', end: '2027-03-03T23:30:00', label: '3 Mar 2027' },
  { start: '2027-03-03', end: '2027-03-10', label: '3 - 10 Mar 2027' },
  { start: '2027-02-28', end: '2027-03-03', label: '28 Feb - 3 Mar 2027' },
  { start: '2026-12-30', end: '2027-01-02', label: '30 Dec 2026 - 2 Jan 2027' },
  { start: '2026-03-03', end: '2027-03-03', label: '3 Mar 2026 - 3 Mar 2027' },
])('from $start to $end: $label', ({ start, end, label }) => {
  expect(getFormattedTripDates(start, end, ...inUtc)).toBe(label);
  expect(getFormattedTripDates(start, end)).toBe(label);
});

test('times that hold a wall clock keep their days', () => {
  const [start, end] = [at('2027-03-03T00:30:00'), at('2027-03-10T23:30:00')];
  expect(getFormattedTripDates(start, end, ...inUtc)).toBe('3 - 10 Mar 2027');
});
