import {
  EntityTypes,
  ExpoCalendar,
  getCalendarPermissions,
  getCalendars,
  getDefaultCalendarSync,
  type PermissionResponse,
  requestCalendarPermissions,
} from 'expo-calendar';
import { Platform } from 'react-native';
import { CalendarPermission, type DeviceCalendar } from './calendarEvents';

const permissions: Readonly<Record<string, CalendarPermission>> = {
  granted: CalendarPermission.Authorized,
  denied: CalendarPermission.Denied,
};

const toPermission = ({ status }: PermissionResponse): CalendarPermission =>
  permissions[status] ?? CalendarPermission.Undetermined;

/** iOS gives its default calendar only to apps that may read too, so full access is asked for. */
export const calendar: DeviceCalendar = {
  checkPermissions: async () => toPermission(await getCalendarPermissions()),
  requestPermissions: async () => toPermission(await requestCalendarPermissions()),

  async findCalendars() {
    const calendars = await getCalendars(EntityTypes.EVENT);
    return calendars.map(({ id, isPrimary }) => ({ id, isPrimary: isPrimary === true }));
  },

  async saveEvent(title, { calendarId, startDate, endDate = startDate, location, notes }) {
    if (!calendarId && Platform.OS === 'android') {
      throw new Error('The device has no primary calendar');
    }
    const target = calendarId ? await ExpoCalendar.get(calendarId) : getDefaultCalendarSync();
    const { id } = await target.createEvent({
      title,
      startDate: new Date(startDate),
      endDate: new Date(endDate),
      location,
      notes,
    });
    return id;
  },
};
