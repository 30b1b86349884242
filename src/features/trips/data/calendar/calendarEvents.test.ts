import { KeyValueStorage } from '../../../../core/networking/storage/keyValueStorage';
import { UnixDateFormatter } from '../../../../core/services/dates/unixDateFormatter';
import { aTripDetails } from '../../tripBuilders';
import { ProductTypeEnum, type TripDetailsItem } from '../../tripRecords';
import { _makeCalendarEvents } from './makeCalendarEvents';
import { _addBookingCalendarEvents, _bookingAlreadyHasEvents } from './savedCalendarEvents';

const make = (trip: TripDetailsItem, link?: string) =>
  _makeCalendarEvents(() => link, new UnixDateFormatter(), trip, 'work');
const instantOf = (localTime: string | undefined) => new Date(localTime ?? '').toISOString();

test('a trip of flights has an event for each, at the time that the device shows then', () => {
  const events = make(aTripDetails(), 'https://link.example/4711');
  expect(
    events.map(({ startDate, endDate, location }) => [instantOf(startDate), instantOf(endDate), location]),
  ).toEqual([
    ['2027-03-07T09:00:00.000Z', '2027-03-07T11:35:00.000Z', 'Fiumicino'],
    ['2027-03-09T18:20:00.000Z', '2027-03-09T20:50:00.000Z', 'Heathrow'],
  ]);
  expect(events[0]).toMatchObject({ calendarId: 'work', notes: 'https://link.example/4711' });
  expect(make(aTripDetails({ itineraries: [] }))).toEqual([]);
});

test('a trip with a hotel is one event, on the same days everywhere', () => {
  const { summary } = aTripDetails();
  const products = [...summary.products, { ...summary.products[0], type: ProductTypeEnum.HOTEL }];
  const toUnixDate = (day: string) => Date.parse(`${day}T00:00:00Z`) / 1000;
  const startJourneyDate = toUnixDate('2027-03-07');
  const makeStay = (endJourneyDate?: number) =>
    make(aTripDetails({ summary: { ...summary, products, startJourneyDate, endJourneyDate } }));
  expect(makeStay()[0].endDate).toBeUndefined();
  expect(makeStay(toUnixDate('2027-03-14'))).toEqual([
    {
      startDate: '2027-03-07T00:00:00',
      endDate: '2027-03-14T00:00:00',
      location: 'London',
      calendarId: 'work',
      skipAndroidTimezone: true,
      notes: undefined,
      description: undefined,
    },
  ]);
});

test('bookings that are added at once are all remembered', async () => {
  const storage = new KeyValueStorage();
  await expect(_bookingAlreadyHasEvents(storage, 1)).resolves.toBe(false);
  await Promise.all([1, 2].map((id) => _addBookingCalendarEvents(storage, id, [`event-${id}`])));
  await _addBookingCalendarEvents(storage, 1, ['event-3']);
  expect(JSON.parse((await storage.getItem('saved_events')) ?? '')).toEqual({
    1: ['event-3'],
    2: ['event-2'],
  });
  await expect(_bookingAlreadyHasEvents(storage, 2)).resolves.toBe(true);
});
