import '../../../core/services/registration';
import '../registration';
import { hotelStore } from '../../../core/stores/hotelStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { getBookingWebviewUrl } from '../../../navigation/helpers/getBookingWebviewUrl';
import { DatesSelectionType, LengthOfStay } from '../../search/model/searchVocabulary';
import {
  type Booking,
  BookingFlightETicketStatus,
  BookingFlightSupplier,
  BookingStatus,
} from '../bookingRecords';
import { getBookingFlightCheckInDefaultParams } from '../timeline/bookingTrackingParameters';
import { tripDetailsSelectorById, tripItemSelectorById } from '../timeline/tripSelectors';
import {
  aBookedLeg,
  aBookedReturnLeg,
  aBookedSegment,
  aBooking,
  anItinerary,
  aTrip,
  aTripDetails,
} from '../tripBuilders';
import {
  allowsAddLuggage,
  getAirlineIconUrl,
  getAirlinesOf,
  getFormattedPassengerFlightDetails,
  hasActions,
} from './bookingFlightLegHelpers';
import { isPendingBooking, isRefundBooking, upcomingRyanair } from './bookingStatusHelpers';
import { _adaptBookingToHotelPreferences, getHotelCrossSellingDates } from './hotelCrossSelling';

// These hold in every time zone. Run them with TZ set to America/Los_Angeles, too.

const atLocalTime = (...[year, month, ...time]: [number, number, number, number, number]) =>
  jest.useFakeTimers({ now: new Date(year, month - 1, ...time) });

afterEach(() => jest.useRealTimers());

describe('a leg', () => {
  const flownBy = (...codes: string[]) =>
    aBookedLeg({ segments: codes.map((code) => aBookedSegment({ airline: { code } })) });

  test('has the icon of its airline, when there is one alone', () => {
    expect(getAirlineIconUrl(flownBy('BW', 'BW'), 'icons/')).toBe('icons/BW.png');
    expect(getAirlineIconUrl(flownBy('BW', 'XY'), 'icons/')).toBeUndefined();
    expect(getAirlinesOf(flownBy('BW', 'XY', 'BW')).map(({ code }) => code)).toEqual(['BW', 'XY']);
    expect(getFormattedPassengerFlightDetails(flownBy('BW', 'XY'), getLocalizedValueFor)).toBe(
      '(FCO - LHR) Flight BW553 & Flight XY553',
    );
  });

  test('tells its airline once, also when the flight number names it', () => {
    const segment = aBookedSegment({ airline: { code: 'FR' }, flight: { number: 'FR1234' } });
    expect(
      getFormattedPassengerFlightDetails(aBookedLeg({ segments: [segment] }), getLocalizedValueFor),
    ).toBe('(FCO - LHR) Flight FR1234');
  });

  test('takes more luggage until the day before its departure', () => {
    atLocalTime(2027, 3, 6, 23, 55);
    expect(allowsAddLuggage(aBookedLeg())).toBe(true);
    const { RyanairOfflineIntegration: supplier } = BookingFlightSupplier;
    expect(allowsAddLuggage(aBookedLeg({ supplier }))).toBe(false);
    atLocalTime(2027, 3, 7, 0, 5);
    expect(allowsAddLuggage(aBookedLeg())).toBe(false);
  });

  test('has something to open with a reference alone', () => {
    const eTicketStatus = BookingFlightETicketStatus.None;
    expect(hasActions(aBookedLeg({ eTicketStatus }))).toBe(true);
    expect(hasActions(aBookedLeg({ eTicketStatus, confirmationCode: undefined }))).toBe(false);
  });

  test('tells analytics its flight, leg and airlines', () => {
    const leg = { ...flownBy('BW', 'BW'), legId: '7-2' };
    expect(getBookingFlightCheckInDefaultParams(aBooking(), leg)).toEqual({
      booking_id: '4711',
      airline: 'BW,BW',
      pnr: 'QK7P2X',
      flight_detail: 'inbound',
      flight_id: '7',
      leg_id: '2',
    });
  });
});

test.each([
  [BookingStatus.RefundSent, false, true],
  [BookingStatus.InboundCancelled, true, false],
  [BookingStatus.Confirmed, false, false],
  [BookingStatus.Other, false, false],
])('%s: pending %s, refunded %s', (status, isPending, isRefunded) => {
  const trip = aTrip({ legacy: aBooking({ status }) });
  expect([isPendingBooking(trip), isRefundBooking(trip)]).toEqual([isPending, isRefunded]);
});

test.each([
  ['before it opens', '2027-03-01T00:00:00Z', true],
  ['a second after it has closed', '2027-03-07T08:00:01Z', false],
])('the leg of an offline supplier has its check-in ahead %s: %s', (_when, now, isAhead) => {
  jest.useFakeTimers({ now: new Date(now) });
  const legs = [aBookedLeg({ supplier: BookingFlightSupplier.RyanairOfflineIntegration })];
  const unknownLeg = anItinerary({ id: '9-9' });
  const trip = aTripDetails({
    itineraries: [unknownLeg, anItinerary()],
    legacy: aBooking({ flight: { legs } }),
  });
  expect(upcomingRyanair(trip)?.id).toBe(isAhead ? '1-1' : undefined);
  expect(upcomingRyanair({ ...trip, legacy: aBooking() })).toBeUndefined();
});

test("the booking's page is told who asks", () => {
  const kestFrontEndBaseUrl = 'https://www.corvanta.example/it/';
  expect(getBookingWebviewUrl({ bookingId: 42, kestFrontEndBaseUrl, businessProfileId: 'A&B' })).toBe(
    'https://www.corvanta.example/account/orders/42?businessProfileId=A%26B&channel=APP&chatEntryPoint=MOBILE',
  );
});

test('trips are found by the number of their booking', () => {
  const state = {
    tripList: { data: [aTrip({ id: 1 }), aTrip({ id: 2 })], isLoading: false },
    tripsDetails: { isLoading: false },
  };
  expect(tripItemSelectorById(2)(state)).toBe(state.tripList.data[1]);
  expect(tripDetailsSelectorById(2)(state)).toBeUndefined();
});

describe('a hotel for a flight', () => {
  const search = (booking: Booking) =>
    _adaptBookingToHotelPreferences(getHotelCrossSellingDates, hotelStore, booking, 'S01');
  // Whatever the time of the landing, the search begins on its day, as the device reads it.
  const daysOf = (booking: Booking) => {
    const { departureDate = 0, returnDate } = search(booking)?.regularDates ?? {};
    return [departureDate, returnDate ?? 0].map((date) => new Date(date * 1000).toDateString());
  };

  test.each(['00:30', '12:00', '23:30'])('landing at %s is searched from the day of the landing', (time) => {
    const arrivalTime = Date.parse(`2027-06-10T${time}Z`) / 1000;
    const departureTime = Date.parse(`2027-06-17T${time}Z`) / 1000;
    const wayOut = aBookedLeg({ arrivalTime });
    expect(daysOf(aBooking({ flight: { legs: [wayOut, aBookedReturnLeg({ departureTime })] } }))).toEqual([
      'Thu Jun 10 2027',
      'Thu Jun 17 2027',
    ]);
    expect(daysOf(aBooking({ flight: { legs: [wayOut] } }))).toEqual(['Thu Jun 10 2027', 'Fri Jun 11 2027']);
  });

  test('a single night stays one where the clocks change', () => {
    const arrivalTime = Date.parse('2027-10-30T23:30Z') / 1000;
    expect(daysOf(aBooking({ flight: { legs: [aBookedLeg({ arrivalTime })] } }))).toEqual([
      'Sat Oct 30 2027',
      'Sun Oct 31 2027',
    ]);
  });

  test('takes all passengers as adults and keeps the rest of the last search', () => {
    const flexibleDates = { lengthOfStay: LengthOfStay.Weekend, monthsIndexSelection: [] };
    hotelStore.setState({
      searchPreferences: {
        regularDates: {},
        datesSelectionType: DatesSelectionType.FlexibleDates,
        rooms: [],
        vtSubSource: '',
        flexibleDates,
      },
    });
    expect(search(aBooking({ destinationCity: undefined }))).toMatchObject({
      destinationCity: { displayTitle: 'London', code: 'LHR', type: 'hotelCity' },
      datesSelectionType: DatesSelectionType.Calendar,
      vtSubSource: 'S01',
      rooms: [{ adultsNumber: 1, children: [] }],
      flexibleDates,
    });
    expect(search(aBooking({ flight: undefined }))).toBeUndefined();
  });
});
