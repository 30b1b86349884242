import { Platform } from 'react-native';
import { downloadInBrowser } from './browserDownload';
import { calendar } from './calendar';
import { calendar as phoneCalendar } from './calendar.native';

jest.mock('./browserDownload');
const mockCreateEvent = jest.fn(async (_event: Record<string, unknown>) => ({ id: 'new' }));
jest.mock('expo-calendar', () => ({ ExpoCalendar: { get: async () => ({ createEvent: mockCreateEvent }) } }));

async function readFile(): Promise<[lines: string[], name: string, text: string]> {
  await new Promise((resolve) => setTimeout(resolve));
  const [[file, name]] = jest.mocked(downloadInBrowser).mock.calls;
  const text = await file.text();
  return [text.replace(/\r\n /g, '').split('\r\n'), name, text];
}

beforeEach(() => jest.clearAllMocks());

test('all events of a trip come in one file, in UTC', async () => {
  const details = { calendarId: '', skipAndroidTimezone: true, location: 'Rome, Fiumicino' };
  const link = `https://link.example/${'a'.repeat(80)}`;
  const ids = await Promise.all([
    calendar.saveEvent('Booking #4711', { ...details, startDate: '2027-03-07T10:00:00', notes: link }),
    calendar.saveEvent('Booking #4711', {
      ...details,
      startDate: '2027-03-09T18:20:00',
      endDate: '2027-03-09T21:50:00',
    }),
  ]);
  const [lines, name, text] = await readFile();
  expect(name).toBe('Booking-4711.ics');
  expect(downloadInBrowser).toHaveBeenCalledTimes(1);
  const inUtc = (time: string) => new Date(time).toISOString().replace(/[-:]|\.000/g, '');
  expect(lines.filter((line) => /^(UID|DTSTART|DTEND)/.test(line))).toEqual([
    `UID:${ids[0]}`,
    `DTSTART:${inUtc('2027-03-07T10:00:00')}`,
    `DTEND:${inUtc('2027-03-07T10:00:00')}`,
    `UID:${ids[1]}`,
    `DTSTART:${inUtc('2027-03-09T18:20:00')}`,
    `DTEND:${inUtc('2027-03-09T21:50:00')}`,
  ]);
  expect(lines).toContain('LOCATION:Rome\\, Fiumicino');
  expect(lines).toContain(`DESCRIPTION:${link}`);
  expect(Math.max(...text.split('\r\n').map((line) => line.length))).toBeLessThanOrEqual(75);
});

const inUtc = (day: string) => new Date(`${day}T00:00:00Z`);
const here = (day: string) => new Date(`${day}T00:00:00`);

test.each([
  { name: 'a stay', endDate: '2027-03-14T00:00:00', last: '2027-03-14', next: '2027-03-15' },
  { name: 'an entry without an end', endDate: undefined, last: '2027-03-07', next: '2027-03-08' },
])('$name covers whole days in every time zone', async ({ endDate, last, next }) => {
  const details = { startDate: '2027-03-07T00:00:00', endDate, location: 'Rome' };
  const save = async (target: typeof calendar) =>
    target.saveEvent('Stay', { ...details, calendarId: 'own', skipAndroidTimezone: true });

  await save(calendar);
  const [lines] = await readFile();
  expect(lines).toContain('DTSTART;VALUE=DATE:20270307');
  expect(lines).toContain(`DTEND;VALUE=DATE:${next.replaceAll('-', '')}`);

  const system = jest.replaceProperty(Platform, 'OS', 'android');
  await save(phoneCalendar);
  system.replaceValue('ios');
  await save(phoneCalendar);
  system.restore();
  expect(mockCreateEvent.mock.calls).toMatchObject([
    [{ allDay: true, timeZone: 'UTC', startDate: inUtc('2027-03-07'), endDate: inUtc(next) }],
    [{ allDay: true, startDate: here('2027-03-07'), endDate: here(last) }],
  ]);
});
