import { ToastNotificationType } from '../../../../core/services/events/toast';
import { CalendarPermission, type DeviceCalendar } from '../../../../platform/calendarEvents';
import { aTripDetails } from '../../tripBuilders';
import { _addToCalendar } from './addToCalendar';

const trip = aTripDetails({ orderId: 4711 });
const event = { startDate: '2027-03-07T10:00:00', skipAndroidTimezone: true, location: 'Fiumicino' };
const { success, error } = ToastNotificationType;

type Case = {
  isAndroid?: boolean;
  isSaved?: boolean;
  permission?: CalendarPermission;
  answer?: CalendarPermission;
  events?: number;
  saveEvent?: DeviceCalendar['saveEvent'];
};

function setUp({
  isAndroid = false,
  isSaved = false,
  permission = CalendarPermission.Authorized,
  answer = CalendarPermission.Authorized,
  events = 2,
  saveEvent = async (_title, { location }) => `id of ${location}`,
}: Case) {
  const calendar = {
    checkPermissions: jest.fn(async () => permission),
    requestPermissions: jest.fn(async () => answer),
    findCalendars: async () => [
      { id: 'work', isPrimary: false },
      { id: 'own', isPrimary: true },
    ],
    saveEvent: jest.fn(saveEvent),
  };
  const remember = jest.fn(async () => {});
  const publish = jest.fn();
  const add = () =>
    _addToCalendar(
      (_trip, calendarId) => Array.from({ length: events }, () => ({ ...event, calendarId })),
      calendar,
      async () => isSaved,
      { isAndroid: () => isAndroid },
      remember,
      trip,
      publish,
    );
  return { calendar, remember, add, getToasts: () => publish.mock.calls.map(([{ type }]) => type) };
}

test.each<Case & { name: string; toasts: ToastNotificationType[]; saved: number }>([
  { name: 'allowed already', toasts: [success], saved: 2 },
  { name: 'allowed when asked', permission: 'undetermined', toasts: [success], saved: 2 },
  { name: 'refused when asked', permission: 'undetermined', answer: 'denied', toasts: [error], saved: 0 },
  { name: 'refused before', permission: 'denied', toasts: [error], saved: 0 },
  { name: 'not for this traveller to allow', permission: 'restricted', toasts: [], saved: 0 },
  { name: 'added before', isSaved: true, toasts: [success], saved: 0 },
  { name: 'a trip without events', events: 0, toasts: [error], saved: 0 },
])('$name: $saved events, toasts $toasts', async ({ toasts, saved, ...given }) => {
  const { calendar, remember, add, getToasts } = setUp(given);
  await add();
  expect(getToasts()).toEqual(toasts);
  expect(calendar.saveEvent).toHaveBeenCalledTimes(saved);
  expect(remember).toHaveBeenCalledTimes(saved > 0 ? 1 : 0);
});

test('events that can not be saved are not remembered as added', async () => {
  const { remember, add, getToasts } = setUp({ saveEvent: async () => Promise.reject(new Error('full')) });
  await add();
  expect(getToasts()).toEqual([error]);
  expect(remember).not.toHaveBeenCalled();
});

test('on Android they go into the primary calendar', async () => {
  const { calendar, remember, add } = setUp({ isAndroid: true, events: 1 });
  await add();
  expect(calendar.saveEvent).toHaveBeenCalledWith('Booking #4711', { ...event, calendarId: 'own' });
  expect(remember).toHaveBeenCalledWith(4711, ['id of Fiumicino']);
});

test('a second tap while the first still saves does not save them twice', async () => {
  const { calendar, add, getToasts } = setUp({});
  await Promise.all([add(), add()]);
  expect(calendar.saveEvent).toHaveBeenCalledTimes(2);
  expect(getToasts()).toEqual([success]);
});
