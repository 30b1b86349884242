import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { LocalDeviceUtility } from '../../../../core/services/device/localDeviceUtility';
import { showToast } from '../../../../core/services/events/showToast';
import { ToastNotificationType } from '../../../../core/services/events/toast';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { CalendarPermission, type DeviceCalendar } from '../../../../platform/calendarEvents';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { MakeCalendarEvents } from '../../data/calendar/makeCalendarEvents';
import type {
  AddBookingCalendarEvents,
  BookingAlreadyHasEvents,
} from '../../data/calendar/savedCalendarEvents';
import type { TripDetailsItem } from '../../tripRecords';

const { success, error } = ToastNotificationType;

/** The orders whose events are being saved: a second tap meanwhile would save them twice. */
const running = new Set<number>();

export const _addToCalendar = async function addToCalendar(
  makeEvents: MakeCalendarEvents,
  calendar: DeviceCalendar,
  hasEvents: BookingAlreadyHasEvents,
  device: Pick<LocalDeviceUtility, 'isAndroid'>,
  rememberEvents: AddBookingCalendarEvents,
  trip: TripDetailsItem,
  publish = showToast,
): Promise<void> {
  const { orderId } = trip;
  const tell = (type: ToastNotificationType, key: TranslationKey) =>
    publish({ type, message: getLocalizedValueFor(key), bottom: LayoutDimensions.spacing10x });

  const save = async () => {
    const calendars = device.isAndroid() ? await calendar.findCalendars() : [];
    const calendarId = calendars.find(({ isPrimary }) => isPrimary)?.id ?? '';
    const events = makeEvents(trip, calendarId);
    return Promise.all(events.map((event) => calendar.saveEvent(`Booking #${orderId}`, event)));
  };

  if (running.has(orderId)) {
    return;
  }
  running.add(orderId);
  try {
    if (await hasEvents(orderId)) {
      tell(success, 'mobile_app.bookings.calendar.already_added');
      return;
    }
    let permission = await calendar.checkPermissions();
    if (permission === CalendarPermission.Undetermined) {
      permission = await calendar.requestPermissions();
    }
    if (permission === CalendarPermission.Denied) {
      tell(error, 'app.account.toast.error');
    } else if (permission === CalendarPermission.Authorized) {
      const eventIds = await save().catch(() => []);
      if (eventIds.length === 0) {
        tell(error, 'app.account.toast.error');
        return;
      }
      tell(success, 'mobile_app.bookings.calendar.add_to_calendar_success');
      // Until it is remembered a further tap would add the events again.
      await rememberEvents(orderId, eventIds);
    }
  } finally {
    running.delete(orderId);
  }
};

/** Puts a trip into the device's calendar, once, and tells how that went. */
export const addToCalendar: (trip: TripDetailsItem) => Promise<void> = withDependencies(
  atomicAction(_addToCalendar),
  ServiceKeys.MakeCalendarEvents,
  ServiceKeys.CVCalendarEventsModule,
  ServiceKeys.BookingAlreadyHasEvents,
  ServiceKeys.LocalDeviceUtility,
  ServiceKeys.AddBookingCalendarEvents,
);
