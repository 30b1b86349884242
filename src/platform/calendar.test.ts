import { downloadInBrowser } from './browserDownload';
import { calendar } from './calendar';

jest.mock('./browserDownload');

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
  await new Promise((resolve) => setTimeout(resolve));
  const [[file, name], ...others] = jest.mocked(downloadInBrowser).mock.calls;
  expect([name, others]).toEqual(['Booking-4711.ics', []]);
  const text = await file.text();
  const lines = text.replace(/\r\n /g, '').split('\r\n');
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
