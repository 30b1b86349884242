/** Whether the app may write into the device's calendar. */
export const CalendarPermission = {
  Denied: 'denied',
  Restricted: 'restricted',
  Authorized: 'authorized',
  Undetermined: 'undetermined',
} as const;
export type CalendarPermission = (typeof CalendarPermission)[keyof typeof CalendarPermission];

export type CalendarEventDetails = {
  /** The device's wall clock, such as "2027-03-07T10:00:00". */
  startDate: string;
  /** Like the start. */
  endDate?: string;
  /** Empty for the default calendar, which Android doesn't have. */
  calendarId: string;
  skipAndroidTimezone: boolean;
  location: string;
  notes?: string;
  description?: string;
};

export type DeviceCalendar = {
  checkPermissions(): Promise<CalendarPermission>;
  requestPermissions(): Promise<CalendarPermission>;
  findCalendars(): Promise<{ id: string; isPrimary: boolean }[]>;
  /** Gives the id of the new event. */
  saveEvent(title: string, details: CalendarEventDetails): Promise<string>;
};

const MIDNIGHT = 'T00:00:00';
const DAY_MS = 24 * 60 * 60 * 1000;

/**
 * An entry from midnight to midnight stands for whole days, the last one included. Gives the midnights of the first and
 * of the day after the last in UTC, where every day has one.
 */
export function findWholeDays({
  startDate,
  endDate = startDate,
}: Pick<CalendarEventDetails, 'startDate' | 'endDate'>): { start: Date; end: Date } | undefined {
  return startDate.endsWith(MIDNIGHT) && endDate.endsWith(MIDNIGHT)
    ? { start: new Date(`${startDate}Z`), end: new Date(Date.parse(`${endDate}Z`) + DAY_MS) }
    : undefined;
}
