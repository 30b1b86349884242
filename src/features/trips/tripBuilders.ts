/*
 * Builds complete records for tests, in which a caller names only what matters to it. The builders
 * nest: segments go into legs, legs into a booking, and a booking becomes the `legacy` of a list
 * entry or of trip details, whose itineraries are built from hops and procedures. Changes are
 * spread over the defaults one level deep, so a nested object that is passed replaces the default
 * one whole. The same journey is described twice, in the booking and in the itineraries, and the
 * two sides meet through the ids "1-1" and "1-2".
 */
import {
  type Booking,
  BookingFlightBoardingPassStatus,
  type BookingFlightCheckIn,
  BookingFlightETicketStatus,
  type BookingFlightLeg,
  BookingFlightPassengerType,
  type BookingFlightSegment,
  BookingFlightSupplier,
  type BookingHotel,
  BookingProductType,
  BookingStatus,
} from './bookingRecords';
import {
  type CheckInProcedure,
  CheckInStatusStatus,
  type PlaceholderText,
  ProductTypeEnum,
  StatusMessageSeverity,
  type TripDetailsItem,
  type TripHop,
  type TripItinerary,
  type TripListItem,
} from './tripRecords';

// For tests: a confirmed direct flight from Rome to London and back two days later, as the app keeps it.

const at = (date: string) => Date.parse(`${date}Z`) / 1000;
/**
 * Adds the common prefix: "summary.booking_detail.traveller" becomes
 * "mobile_app.trip_details.summary.booking_detail.traveller".
 */
const aText = (key: string, placeholders: PlaceholderText['placeholders'] = {}): PlaceholderText => ({
  key: `mobile_app.trip_details.${key}`,
  placeholders,
});

/**
 * The dates are texts without a zone and hold the wall clock of each airport.
 */
export const aBookedSegment = (changes: Partial<BookingFlightSegment> = {}): BookingFlightSegment => ({
  segmentId: 1,
  departure: { airport: { iataCode: 'FCO', name: 'Fiumicino', city: 'Rome' }, date: '2027-03-07T10:00:00' },
  arrival: {
    airport: { iataCode: 'LHR', name: 'Heathrow', city: 'London', terminal: '5' },
    date: '2027-03-07T11:35:00',
  },
  airline: { code: 'BW', name: 'Britannic Airways' },
  flight: { number: '553', class: 'Economy' },
  ...changes,
});

/**
 * The automatic check-in isn't bought by default, so a test about it has to set `hasBoughtProduct`
 * as well as a status.
 */
export const aBookedCheckIn = (changes: Partial<BookingFlightCheckIn> = {}): BookingFlightCheckIn => ({
  isActive: true,
  hasBoughtProduct: false,
  status: BookingFlightBoardingPassStatus.None,
  manualCheckInfo: { airline: { code: 'BW', name: 'Britannic Airways' }, pnr: 'QK7P2X', surname: 'Rossi' },
  ...changes,
});

/**
 * The times are the wall clocks of Rome and London written as if they were UTC. From 10:00 to
 * 11:35 is 95 minutes on the clocks; with the hour between the two zones the flight takes the 155
 * minutes given here.
 */
export const aBookedLeg = (changes: Partial<BookingFlightLeg> = {}): BookingFlightLeg => ({
  legId: '1-1',
  confirmationCode: 'QK7P2X',
  departureTime: at('2027-03-07T10:00:00'),
  arrivalTime: at('2027-03-07T11:35:00'),
  segments: [aBookedSegment()],
  minsDuration: 155,
  passengers: [
    {
      passengerId: '1',
      name: 'Giulia Rossi',
      hasPriorityBoarding: false,
      type: BookingFlightPassengerType.Adult,
      luggage: [],
      eTicket: '0551234567890',
    },
  ],
  checkIn: aBookedCheckIn(),
  eTicketStatus: BookingFlightETicketStatus.Ready,
  supplier: BookingFlightSupplier.Unknown,
  ...changes,
});

export const aBookedReturnLeg = (changes: Partial<BookingFlightLeg> = {}): BookingFlightLeg => {
  // The return reuses the airports of the way out with their roles swapped, so terminal 5 moves
  // along to the departure. Only the dates are new. As `changes` comes last, passing `segments`
  // replaces the swapped one.
  const { departure, arrival } = aBookedSegment();
  return aBookedLeg({
    legId: '1-2',
    departureTime: at('2027-03-09T18:20:00'),
    arrivalTime: at('2027-03-09T21:50:00'),
    segments: [
      aBookedSegment({
        segmentId: 2,
        departure: { ...arrival, date: '2027-03-09T18:20:00' },
        arrival: { ...departure, date: '2027-03-09T21:50:00' },
        flight: { number: '552', class: 'Economy' },
      }),
    ],
    ...changes,
  });
};

/**
 * `nights` and `dateToDisplay` are fixed values, not worked out from the dates: a test that moves
 * the stay has to change them too.
 */
export const aBookedHotel = (changes: Partial<BookingHotel> = {}): BookingHotel => ({
  id: 'H1',
  confirmationCode: 'HTL-88',
  name: 'The Lantern House',
  startDate: at('2027-03-07T00:00:00'),
  endDate: at('2027-03-09T00:00:00'),
  dateToDisplay: '7 - 9 Mar 2027',
  nights: 2,
  images: [],
  rating: 4,
  room: { name: 'Double room', display: [{ id: '1', adults: 2, children: 0 }], mealPlan: 'BB' },
  address: {
    city: 'London',
    fullAddress: '1 Lantern Row, London United Kingdom',
    coords: { latitude: 51.5, longitude: -0.12 },
  },
  contact: { phoneNumber: '+442071234567', email: 'stay@lantern.example' },
  checkTimes: { checkIn: { from: '15:00', to: '23:00' }, checkOut: { from: '07:00', to: '11:00' } },
  ...changes,
});

/**
 * The journey dates repeat those of the default legs and don't follow other legs that are passed.
 * A key given as `undefined` also wins over its default, which is how a booking without flights is
 * made.
 */
export const aBooking = (changes: Partial<Booking> = {}): Booking => ({
  id: 4711,
  isUpcoming: true,
  contact: { name: 'Giulia Rossi', email: 'giulia@rossi.example' },
  status: BookingStatus.Confirmed,
  productType: BookingProductType.Flight,
  language: 'en',
  startJourneyDate: '2027-03-07T10:00:00',
  endJourneyDate: '2027-03-09T21:50:00',
  originCity: 'Rome',
  destinationCity: 'London',
  passengers: 1,
  flight: { legs: [aBookedLeg(), aBookedReturnLeg()] },
  ...changes,
});

export const aTrip = (changes: Partial<TripListItem> = {}): TripListItem => {
  // An id or `isUpcoming` given for the trip goes into the default booking, so `aTrip({ id: 1 })`
  // has 1 in both places. With a booking of its own the trip takes both from that booking, unless
  // `changes` names them too; then they have to agree, since lookups go by the booking's id.
  const { id = 4711, isUpcoming = true, legacy = aBooking({ id, isUpcoming }) } = changes;
  return {
    id: legacy.id,
    destinationImageUrl: 'https://images.example/upload/london.jpg',
    departureCity: 'Rome',
    arrivalCity: 'London',
    status: { label: 'mobile_app.booking_status.confirmed', severity: StatusMessageSeverity.Success },
    startDate: legacy.startJourneyDate,
    endDate: legacy.endJourneyDate,
    amountOfTravellers: 1,
    nights: 2,
    isUpcoming: legacy.isUpcoming,
    ...changes,
    legacy,
  };
};

/**
 * Unlike the booked leg, a hop holds instants. The departure at 10:00 in Rome is 09:00 UTC here,
 * and 11:35 in London stays 11:35.
 */
export const aTripHop = (changes: Partial<TripHop> = {}): TripHop => ({
  pnr: 'QK7P2X',
  transportation: { code: 'BW', name: 'Britannic Airways' },
  departure: { hub: { name: 'Fiumicino' }, dateTime: at('2027-03-07T09:00:00') },
  arrival: { hub: { name: 'Heathrow' }, dateTime: at('2027-03-07T11:35:00') },
  ...changes,
});

/**
 * Without a `hopId` the procedure covers the whole leg.
 */
export const aCheckInProcedure = (changes: Partial<CheckInProcedure> = {}): CheckInProcedure => ({
  instruction: aText('webcheckin.instruction.content'),
  reservationData: { pnr: { title: aText('webcheckin.check_in_data.pnr.title'), value: 'QK7P2X' } },
  checkInUrl: {
    label: aText('webcheckin.check_in_url.label.airline', { airline: 'Britannic Airways' }),
    url: 'https://britannic.example/check-in',
  },
  ...changes,
});

/** The way out, with its check-in open from two days before. */
export const anItinerary = (changes: Partial<TripItinerary> = {}): TripItinerary => ({
  id: '1-1',
  flightId: 1,
  legId: 1,
  checkInInfo: {
    checkInStatus: { status: CheckInStatusStatus.OPEN },
    checkInTimeWindow: {
      openingDateTimeUtc: at('2027-03-05T09:00:00'),
      closingDateTimeUtc: at('2027-03-07T08:00:00'),
    },
    procedures: [aCheckInProcedure()],
  },
  hops: [aTripHop()],
  departure: { place: { city: 'Rome' } },
  arrival: { place: { city: 'London' } },
  ...changes,
});

export const aTripDetails = (changes: Partial<TripDetailsItem> = {}): TripDetailsItem => {
  // Works as in `aTrip`, with `orderId` in the part of the id: `aTripDetails({ legacy: aBooking({
  // id: 1 }) })` gets the order id 1, also in the summary's text. The cities and dates of the
  // itineraries and the summary stay those of Rome and London, whatever the booking says.
  const { orderId = 4711, isUpcoming = true, legacy = aBooking({ id: orderId, isUpcoming }) } = changes;
  // `legacy` stands after `changes`, so the booking settled above is the one kept, even when
  // `undefined` was passed for it.
  return {
    orderId: legacy.id,
    status: { label: 'mobile_app.booking_status.confirmed', severity: StatusMessageSeverity.Success },
    itineraries: [
      anItinerary(),
      anItinerary({
        id: '1-2',
        legId: 2,
        hops: [
          aTripHop({
            departure: { hub: { name: 'Heathrow' }, dateTime: at('2027-03-09T18:20:00') },
            arrival: { hub: { name: 'Fiumicino' }, dateTime: at('2027-03-09T20:50:00') },
          }),
        ],
        departure: { place: { city: 'London' } },
        arrival: { place: { city: 'Rome' } },
      }),
    ],
    summary: {
      destination: 'London',
      startJourneyDate: at('2027-03-07T10:00:00'),
      endJourneyDate: at('2027-03-09T21:50:00'),
      products: [{ label: aText('summary.booking_detail.round_trip_flight'), type: ProductTypeEnum.FLIGHT }],
      travellers: { label: aText('summary.booking_detail.traveller', { quantity: '1' }), count: 1 },
      bookingId: aText('summary.booking_detail.booking_id', { bookingId: String(legacy.id) }),
    },
    isUpcoming: legacy.isUpcoming,
    ...changes,
    legacy,
  };
};
