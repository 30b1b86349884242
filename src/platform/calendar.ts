import { downloadInBrowser } from './browserDownload';
import {
  type CalendarEventDetails,
  CalendarPermission,
  type DeviceCalendar,
  findWholeDays,
} from './calendarEvents';

type Entry = { id: string; title: string; details: CalendarEventDetails };

/** "20270307T090000Z" */
const writeTime = (time: Date) => time.toISOString().replace(/[-:]|\.\d+/g, '');
const writeText = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

function writeDates(details: CalendarEventDetails): string[] {
  const days = findWholeDays(details);
  if (days) {
    const writeDay = (day: Date) => writeTime(day).slice(0, 'yyyyMMdd'.length);
    return [`DTSTART;VALUE=DATE:${writeDay(days.start)}`, `DTEND;VALUE=DATE:${writeDay(days.end)}`];
  }
  const { startDate, endDate = startDate } = details;
  return [`DTSTART:${writeTime(new Date(startDate))}`, `DTEND:${writeTime(new Date(endDate))}`];
}

function writeEvent({ id, title, details }: Entry): string[] {
  const { location, notes } = details;
  return [
    'BEGIN:VEVENT',
    `UID:${id}`,
    `DTSTAMP:${writeTime(new Date())}`,
    ...writeDates(details),
    `SUMMARY:${writeText(title)}`,
    `LOCATION:${writeText(location)}`,
    ...(notes ? [`DESCRIPTION:${writeText(notes)}`] : []),
    'END:VEVENT',
  ];
}

/** The format cuts lines after 75 bytes. No character takes more than three bytes for each of its units. */
const fold = (line: string) => line.replace(/.{24}(?=.)/gu, '$&\r\n ');

function writeCalendar(entries: readonly Entry[]): string {
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Vantoro//Trips//EN',
    ...entries.flatMap(writeEvent),
    'END:VCALENDAR',
  ];
  return `${lines.map(fold).join('\r\n')}\r\n`;
}

let entries: Entry[] = [];

function download(): void {
  const name = entries[0].title.replace(/[^\p{L}\d]+/gu, '-');
  downloadInBrowser(new Blob([writeCalendar(entries)], { type: 'text/calendar' }), `${name}.ics`);
  entries = [];
}

/** A browser reaches no calendar: the traveller gets a file for it, with all events that are saved together. */
export const calendar: DeviceCalendar = {
  checkPermissions: async () => CalendarPermission.Authorized,
  requestPermissions: async () => CalendarPermission.Authorized,
  findCalendars: async () => [],
  async saveEvent(title, details) {
    const entry = { id: crypto.randomUUID(), title, details };
    entries.push(entry);
    if (entries.length === 1) {
      setTimeout(download);
    }
    return entry.id;
  },
};
