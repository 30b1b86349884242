import '../registration';
import { unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import { UTCTimestampAdapter } from '../../../core/services/dates/timestampAdapter';
import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { widgetManager } from '../../../platform/widgetManager';
import type { Booking } from '../bookingRecords';
import { aBookedHotel, aBookedLeg, aBookedReturnLeg, aBooking, aTripDetails } from '../tripBuilders';
import {
  WidgetBookingAdapter,
  WidgetBookingFlightAdapter,
  WidgetBookingHotelAdapter,
  WidgetBookingsAdapter,
  WidgetBookingsSequenceCreator,
} from './widgetBookingsAdapter';
import { WidgetBookingsRepository } from './widgetBookingsRepository';
import { WidgetUserDefaultRepository } from './widgetUserDefaultRepository';

const at = (date: string) => Date.parse(`${date}Z`) / 1000;
const NOW = at('2027-03-01T12:00:00');
const dates = new UnixDateGenerator(new UTCTimestampAdapter());
const adapter = new WidgetBookingsAdapter(
  new WidgetBookingAdapter(
    new WidgetBookingFlightAdapter(unixDateFormatterUtc),
    new WidgetBookingHotelAdapter(unixDateFormatterUtc),
  ),
  new WidgetBookingsSequenceCreator(dates),
  dates,
);

const stored = new Map<string, string>();
const manager = {
  ...widgetManager,
  setItem: jest.fn(async (key: string, text: string) => void stored.set(key, text)),
  reloadAllTimelines: jest.fn(),
  syncBookings: jest.fn(),
};
const recordError = jest.fn(async () => undefined);

function aRepository({ isiOS = true, areWidgetsSupported = true } = {}) {
  return new WidgetBookingsRepository(
    { areWidgetsSupported: () => areWidgetsSupported },
    { isiOS: () => isiOS, isAndroid: () => !isiOS },
    adapter,
    new WidgetUserDefaultRepository({ getAppGroupName: () => 'group' }, manager),
    { recordError },
    manager,
  );
}
const save = async (...bookings: Booking[]) => {
  await aRepository().save(bookings.map((legacy) => aTripDetails({ legacy })));
  return JSON.parse(stored.get('bookingWidget') ?? '');
};

beforeEach(() => {
  jest.useFakeTimers({ now: NOW * 1000 });
  jest.clearAllMocks();
  stored.clear();
});
afterEach(() => jest.useRealTimers());

test('shows flight, stay and flight back one after the other, each day as it was booked', async () => {
  const entries = await save(aBooking({ hotel: aBookedHotel() }));
  expect(entries).toEqual([
    {
      startDate: NOW,
      endDate: at('2027-03-07T11:35:00'),
      flight: {
        stops: 1,
        code: 'BW553',
        departure: { date: '07 Mar, 10:00', airportCode: 'FCO', city: 'Rome' },
        arrival: { date: '07 Mar, 11:35', airportCode: 'LHR', city: 'London' },
      },
    },
    {
      startDate: at('2027-03-07T11:35:01'),
      endDate: at('2027-03-09T00:00:00'),
      hotel: {
        date: '7 - 9 Mar',
        numberOfGuest: '2',
        nights: '2',
        name: 'The Lantern House',
        rating: 4,
        address: '1 Lantern Row, London United Kingdom',
        image: null,
      },
    },
    expect.objectContaining({ startDate: at('2027-03-09T00:00:01'), endDate: at('2027-03-09T21:50:00') }),
  ]);
  expect(manager.reloadAllTimelines).toHaveBeenCalledTimes(1);
});

test('tells no trips from trips that are over', async () => {
  expect(await save()).toBeNull();
  jest.setSystemTime(new Date('2027-03-09T21:50:00'));
  expect(await save(aBooking())).toEqual([]);
  await aRepository().clear();
  expect(stored.get('bookingWidget')).toBe('');
});

test('west of Greenwich a flight stays until it has landed', async () => {
  // 17:00 in New York, where the flight lands at 21:50.
  jest.setSystemTime(at('2027-03-09T22:00:00') * 1000);
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(300);
  expect(await save(aBooking())).toHaveLength(1);
  offset.mockRestore();
});

test('a flight that begins before the last one has landed waits for it', async () => {
  const legs = [aBookedLeg(), aBookedReturnLeg({ departureTime: at('2027-03-07T11:00:00') })];
  const entries = await save(aBooking({ flight: { legs } }));
  expect(entries[1].startDate).toBe(at('2027-03-07T11:35:01'));
});

test('a stay over a change of month names both', () => {
  const hotelAdapter = new WidgetBookingHotelAdapter(unixDateFormatterUtc);
  expect(hotelAdapter.formatDateForHotel(at('2027-04-28T00:00:00'), at('2027-05-02T00:00:00'))).toBe(
    '28 Apr - 2 May',
  );
});

test('Android fetches its bookings itself, and a brand without widgets does nothing', async () => {
  await aRepository({ isiOS: false }).save([aTripDetails()]);
  await aRepository({ isiOS: false }).clear();
  await aRepository({ areWidgetsSupported: false }).save([aTripDetails()]);
  await aRepository({ isiOS: false, areWidgetsSupported: false }).synchroniseData();
  expect(manager.syncBookings).toHaveBeenCalledTimes(1);
  expect(manager.setItem).not.toHaveBeenCalled();
});

test('a widget that refuses its data fails nobody', async () => {
  manager.setItem.mockRejectedValueOnce(new Error('full'));
  await aRepository().save([aTripDetails()]);
  expect(recordError).toHaveBeenCalledWith(expect.any(Error), 'WidgetBookingsRepository.save');
});
