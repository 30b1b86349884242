import type { PermissionResponse } from 'expo-calendar';
import { Platform } from 'react-native';
import {
  type CalendarEventDetails,
  CalendarPermission,
  type DeviceCalendar,
  findWholeDays,
} from './calendarEvents';

/** Few travellers need it, and nobody at the start. */
const loadLibrary = () => import('expo-calendar');

const permissions: Readonly<Record<string, CalendarPermission>> = {
  granted: CalendarPermission.Authorized,
  denied: CalendarPermission.Denied,
};

const toPermission = ({ status }: PermissionResponse): CalendarPermission =>
  permissions[status] ?? CalendarPermission.Undetermined;

/** Android counts whole days in UTC, up to the day after the last; iOS in the device's time zone, up to the last. */
function toDates(details: Pick<CalendarEventDetails, 'startDate' | 'endDate'>) {
  const { startDate, endDate = startDate } = details;
  const days = findWholeDays(details);
  return days && Platform.OS === 'android'
    ? { startDate: days.start, endDate: days.end, allDay: true, timeZone: 'UTC' }
    : { startDate: new Date(startDate), endDate: new Date(endDate), allDay: days !== undefined };
}

/** iOS gives its default calendar only to apps that may read too, so full access is asked for. */
export const calendar: DeviceCalendar = {
  async checkPermissions() {
    const { getCalendarPermissions } = await loadLibrary();
    return toPermission(await getCalendarPermissions());
  },

  async requestPermissions() {
    const { requestCalendarPermissions } = await loadLibrary();
    return toPermission(await requestCalendarPermissions());
  },

  async findCalendars() {
    const { EntityTypes, getCalendars } = await loadLibrary();
    const calendars = await getCalendars(EntityTypes.EVENT);
    return calendars.map(({ id, isPrimary }) => ({ id, isPrimary: isPrimary === true }));
  },

  async saveEvent(title, { calendarId, location, notes, ...dates }) {
    if (!calendarId && Platform.OS === 'android') {
      throw new Error('The device has no primary calendar');
    }
    const { ExpoCalendar, getDefaultCalendarSync } = await loadLibrary();
    const target = calendarId ? await ExpoCalendar.get(calendarId) : getDefaultCalendarSync();
    const { id } = await target.createEvent({ title, ...toDates(dates), location, notes });
    return id;
  },
};
