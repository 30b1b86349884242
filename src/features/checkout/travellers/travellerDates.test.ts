import { dayjs } from '../../../core/services/dates/dateLibrary';
import { unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import { type DateValue, TimestampAdapter } from '../../../core/services/dates/timestampAdapter';
import { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import { clock } from '../../../platform/clock';
import type { DateInterval } from '../../../ui/forms/dateInterval';
import { UnixDateIntervalProvider, UnixDatePlaceholderProvider } from './travellerDates';

const format = (date: number) => unixDateFormatterUtc.formatToYearMonthDayWithDash(date);
const daysOf = ({ minDate, maxDate }: DateInterval) => `${format(minDate)} ${format(maxDate)}`;
const isIn = ({ minDate, maxDate }: DateInterval, day: string) => {
  const date = Date.parse(day) / 1000;
  return minDate <= date && date <= maxDate;
};

/** A device whose clock is so many hours ahead of UTC. */
class DeviceTime extends TimestampAdapter {
  constructor(private readonly hoursAhead: number) {
    super();
  }

  parse(date?: DateValue) {
    return dayjs.utc(typeof date === 'number' ? date * 1000 : date).utcOffset(this.hoursAhead * 60);
  }
}

const at = (localTime: string, hoursAhead: number) => Date.parse(`${localTime}Z`) / 1000 - hoursAhead * 3600;
const stayAt = (localTime: string, hoursAhead: number) => {
  jest.spyOn(clock, 'now').mockReturnValue(at(localTime, hoursAhead) * 1000);
  const localDates = new UnixDateFormatter(new DeviceTime(hoursAhead));
  return {
    intervals: new UnixDateIntervalProvider(undefined, localDates),
    placeholders: new UnixDatePlaceholderProvider(undefined, localDates),
  };
};

afterEach(() => jest.restoreAllMocks());

// At most of these hours UTC has another day.
describe.each([
  ['in London', 0, '12:00'],
  ['in Rome, from midnight on', 1, '00:00'],
  ['in Rome', 1, '12:00'],
  ['in Los Angeles', -8, '20:00'],
  ['in Auckland', 13, '08:00'],
])('%s', (_, hoursAhead, hour) => {
  test.each([
    ['2015-07-10', 'adult'],
    ['2015-07-11', 'child'],
    ['2025-07-10', 'child'],
    ['2025-07-11', 'infant'],
    ['2027-01-01', 'infant'],
    ['2027-01-02', undefined],
  ])('who is born on %s travels as %s', (birthDate, expected) => {
    const { intervals } = stayAt(`2027-01-01T${hour}`, hoursAhead);
    const flightDate = at(`2027-07-10T${hour}`, hoursAhead);
    const fits = {
      adult: isIn(intervals.getAdultDatesIntervalFrom(flightDate), birthDate),
      child: isIn(intervals.getChildDatesIntervalFrom(flightDate), birthDate),
      infant: isIn(intervals.getInfantDatesIntervalFrom(flightDate), birthDate),
    };
    const types = Object.entries(fits).flatMap(([type, doesFit]) => (doesFit ? type : []));
    expect(types).toEqual(expected ? [expected] : []);
  });

  test('documents and companions count from today', () => {
    const { intervals, placeholders } = stayAt(`2027-01-01T${hour}`, hoursAhead);
    expect(daysOf(intervals.getTravelDocumentIssueDatesIntervalFrom())).toBe('1906-12-31 2027-01-01');
    expect(daysOf(intervals.getTravelDocumentExpiryDatesDatesIntervalFrom())).toBe('2027-01-01 2047-01-01');
    expect(daysOf(intervals.getGenericTravellerDatesIntervalFromToday())).toBe('1907-01-01 2026-12-31');
    const starts = [placeholders.getAdult(), placeholders.getChild(), placeholders.getInfant()];
    expect(starts.map(format)).toEqual(['1987-01-01', '2021-01-01', '2026-01-01']);
  });
});

test('no child on a flight in three years is born later than today', () => {
  const { intervals } = stayAt('2027-01-01T12:00', 0);
  const flightDate = at('2030-01-10T12:00', 0);
  expect(daysOf(intervals.getChildDatesIntervalFrom(flightDate))).toBe('2018-01-11 2027-01-01');
});
