import '../../../../core/config/registration';
import '../../../../core/services/registration';
import '../../registration';
import { ErrorMonitoringApi } from '../../../../core/services/errorMonitoring/errorMonitoringApi';
import { aBooking } from '../../tripBuilders';
import { StatusMessageSeverity, TripNotificationAction } from '../../tripRecords';
import { aLabel, anOrder, aTripDetailsReply, aTripReply } from '../replyBuilders';
import type { CheckInReply, LabelReply, NotificationReply } from '../tripReplies';
import { adaptCheckInInfo } from './adaptCheckInInfo';
import { adaptPlaceholdersForTripApiResponse } from './adaptPlaceholdersForTripApiResponse';
import { adaptTripList, adaptTripMergedList } from './adaptTripList';
import { adaptTripNotification } from './adaptTripNotification';
import { adaptTripsDetails } from './adaptTripsDetails';

const at = (date: string) => Date.parse(date) / 1000;

afterEach(() => jest.useRealTimers());

test('a trip is listed only together with its booking', () => {
  const withoutCounts = { travellersNumber: null } as never;
  const trips = [
    aTripReply({ orderId: 1 }),
    aTripReply({ orderId: 2, classification: 'NO_ACTIVE', status: undefined, infoPills: withoutCounts }),
    aTripReply({ orderId: 3 }),
  ];
  const [one, two] = [aBooking({ id: 1 }), aBooking({ id: 2 })];
  expect(adaptTripList({ data: { trips } }, [two, one])).toMatchObject([
    {
      id: 1,
      arrivalCity: 'London',
      status: { label: 'mobile_app.booking_status.confirmed', severity: StatusMessageSeverity.Success },
      nights: 2,
      isUpcoming: true,
      legacy: one,
    },
    {
      id: 2,
      status: { label: undefined, severity: undefined },
      amountOfTravellers: undefined,
      isUpcoming: false,
    },
  ]);
});

test('the merged list brings the orders along, and may lack a status', () => {
  const trip = {
    id: 4711,
    destinationImageUrl: '',
    arrivalCity: 'London',
    startDate: '2027-03-07',
    isUpcoming: true,
  };
  const damaged = anOrder({ payload: { airports: {} } });
  const data = [
    { ...trip, legacy: anOrder() },
    { ...trip, legacy: damaged },
  ];
  expect(adaptTripMergedList({ response: { data } })).toMatchObject([
    { ...trip, status: {}, legacy: { id: 4711 } },
  ]);
});

test('the details of a trip, joined with its booking', () => {
  const withoutBooking = aTripDetailsReply({ orderId: 1 });
  const withoutStatus = aTripDetailsReply({ status: undefined, future: false });
  const damaged = aTripDetailsReply({ products: {} as never });
  const report = jest.spyOn(ErrorMonitoringApi.getInstance(), 'recordError').mockResolvedValue();
  const [trip, ...others] = adaptTripsDetails([aBooking()], [damaged, withoutBooking, withoutStatus]);
  expect(report).toHaveBeenCalledTimes(1);
  expect(others).toEqual([]);
  expect(trip).toMatchObject({
    orderId: 4711,
    status: { label: 'app.my_bookings.timeline_banner.check_status.text', severity: undefined },
    isUpcoming: false,
    legacy: { id: 4711 },
    itineraries: [
      {
        id: '1-1',
        hops: [
          {
            pnr: 'QK7P2X',
            transportation: { code: 'BW', name: 'Britannic Airways' },
            departure: { hub: { name: 'Fiumicino' }, dateTime: at('2027-03-07T09:00:00Z') },
          },
        ],
      },
    ],
    summary: {
      startJourneyDate: at('2027-03-07T10:00:00Z'),
      travellers: {
        label: {
          key: 'mobile_app.trip_details.summary.booking_detail.traveller',
          placeholders: { quantity: '1' },
        },
      },
    },
  });
});

test.each<[LabelReply['placeholders'][string], string]>([
  [{ type: 'NUMBER', value: 3 }, '3'],
  [{ type: 'DATE', value: '2027-03-05' }, '5 Mar 2027'],
  // A day is the same everywhere, however its time zone is told.
  [{ type: 'DATE', value: '2027-03-05T00:00:00Z' }, '5 Mar 2027'],
  [{ type: 'DATE', value: '2027-03-05T23:30:00-08:00' }, '5 Mar 2027'],
  [{ type: 'YEAR_MONTH', value: '2027-03' }, 'Mar 27'],
  [{ type: 'MONEY', value: { currency: 'EUR', value: 120 } }, '€120'],
  [{ type: 'TIME', value: '09:40' }, '09:40'],
])('%j is written "%s"', (placeholder, text) => {
  expect(adaptPlaceholdersForTripApiResponse({ value: placeholder })).toEqual({ value: text });
});

describe("the airline's check-in", () => {
  const window = {
    openingDateTimeUtc: '2027-03-05T09:00:00Z',
    closingDateTimeUtc: '2027-03-07T08:00:00Z',
  };
  const procedures = [{ hopId: 1, reservationData: { pnr: { title: aLabel('pnr'), value: 'QK7P2X' } } }];
  const checkInAt = (now: string, changes: Partial<CheckInReply>) => {
    jest.useFakeTimers({ now: new Date(now) });
    return adaptCheckInInfo({ checkInTimeWindow: window, procedures, ...changes });
  };

  test.each([
    ['2027-03-05T08:59:00Z', 'NOT_OPEN_YET', 'NOT_OPEN_YET'],
    ['2027-03-05T09:00:00Z', 'NOT_OPEN_YET', 'OPEN'],
    ['2027-03-07T08:00:00Z', 'NOT_OPEN_YET', 'OPEN'],
    ['2027-03-07T08:00:01Z', 'OPEN', 'CLOSED'],
    ['2027-03-07T08:00:01Z', 'BOARDING_PASS_WAITING', 'BOARDING_PASS_WAITING'],
    ['2027-03-06T08:00:00Z', 'SOMETHING_NEW', undefined],
  ])('at %s, told as %s, is %s', (now, status, shown) => {
    const checkInStatus = { status, title: aLabel('sent.title') };
    const content = checkInAt(now, { checkInStatus }).checkInStatus;
    expect(content?.status).toBe(shown);
    expect(content?.title?.key).toBe(
      shown === 'CLOSED' ? 'mobile_app.trip_details.webcheckin.status.title.closed' : 'mobile_app.sent.title',
    );
  });

  test('stays closed without a way to check in', () => {
    const checkInStatus = { status: 'NOT_OPEN_YET' };
    const checkIn = checkInAt('2027-03-06T08:00:00Z', { checkInStatus, procedures: [] });
    expect(checkIn.checkInStatus).toEqual({ status: 'NOT_OPEN_YET', title: undefined, content: undefined });
  });

  test('a procedure names its flight by its position', () => {
    const sent = [...procedures, { hopId: 0, reservationData: {} }];
    const checkIn = checkInAt('2027-03-06T08:00:00Z', { procedures: sent });
    expect(checkIn.procedures).toMatchObject([
      { hopId: 0, reservationData: { pnr: { title: { key: 'mobile_app.pnr' }, value: 'QK7P2X' } } },
      { hopId: undefined, checkInUrl: undefined },
    ]);
  });
});

describe('notifications', () => {
  const supplier: NotificationReply = {
    type: 'SUPPLIER_NOTIFICATION',
    usecase: 'ryanair_supplier',
    title: { key: 'title' },
    action: { label: { key: 'action' }, cta: { type: 'ACTION', value: 'SEE_CREDENTIALS' } },
  };
  const payment: NotificationReply = { type: 'PAYMENT_NOTIFICATION', usecase: '' };
  const adapt = (...notifications: NotificationReply[]) =>
    adaptTripNotification(aTripDetailsReply({ notifications }));

  test("only the first one counts, and only a supplier's is shown", () => {
    expect(adapt(supplier, payment)).toEqual({
      title: 'mobile_app.bookings.title',
      body: 'empty',
      cta: { label: 'mobile_app.bookings.action', action: TripNotificationAction.ShowCredentials },
    });
    expect([adapt(), adapt(payment, supplier), adapt({ ...supplier, usecase: 'other' })]).toEqual([
      undefined,
      undefined,
      undefined,
    ]);
  });

  test('a button whose action the app does not know does nothing', () => {
    const link = { label: { key: 'action' }, cta: { type: 'LINK', value: 'SEE_CREDENTIALS' } };
    expect(adapt({ ...supplier, action: link })?.cta.action).toBe(TripNotificationAction.None);
    expect(adapt({ ...supplier, action: undefined })?.cta).toEqual({ label: 'empty', action: 0 });
  });
});
