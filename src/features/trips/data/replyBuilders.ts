import { BookingProductType, BookingStatus } from '../bookingRecords';
import { ProductTypeEnum } from '../tripRecords';
import type {
  BookedHop,
  BookedLeg,
  BookingOrder,
  BookingOrderPayload,
  FlightProduct,
  HotelInformation,
  HotelProduct,
  OrderPassenger,
  OrderProducts,
} from './bookingOrder';
import type { ItineraryReply, LabelReply, TripDetailsReply, TripReply } from './tripReplies';

// For tests: what the account back end tells of a flight from Rome to London and back two days later.

export const aHop = (changes: Partial<BookedHop> = {}): BookedHop => ({
  hopId: 1,
  departure: { airport: { code: 'FCO', terminal: 'Terminal 3' }, date: '2027-03-07T10:00:00' },
  arrival: { airport: { code: 'LHR', terminal: 'Terminal 5' }, date: '2027-03-07T11:35:00' },
  hopFlight: { airlineId: 'BW', operatorAirlineId: 'BW', flightNumber: '553' },
  cabinClassDescription: 'Economy',
  ...changes,
});

export const aLeg = (changes: Partial<BookedLeg> = {}): BookedLeg => ({
  flightId: 1,
  legId: 1,
  departure: { airport: { code: 'FCO' }, date: '2027-03-07T10:00:00' },
  arrival: { airport: { code: 'LHR' }, date: '2027-03-07T11:35:00' },
  duration: { millis: 155 * 60_000 },
  hops: [aHop()],
  webCheckinOnLineProcedure: {
    dataForManualCheckIn: { pnr: 'QK7P2X', surname: 'Rossi', ibeEmail: 'q1@mail.example' },
  },
  ...changes,
});

const aWayBack = (): BookedLeg => {
  const { departure, arrival, ...hop } = aHop();
  const [from, to] = [
    { ...arrival, date: '2027-03-09T18:20:00' },
    { ...departure, date: '2027-03-09T21:50:00' },
  ];
  return aLeg({ legId: 2, departure: from, arrival: to, hops: [{ ...hop, departure: from, arrival: to }] });
};

export const aFlightProduct = (changes: Partial<FlightProduct> = {}): FlightProduct => ({
  flightType: 'SF',
  flightId: 1,
  pnr: { pnr: 'QK7P2X', pnrSystem: '' },
  reservationInfo: { channel: 'GDS', delayedTicketing: false },
  legs: [aLeg(), aWayBack()],
  ...changes,
});

export const aPassenger = (changes: Partial<OrderPassenger> = {}): OrderPassenger => ({
  id: 1,
  firstName: 'Giulia',
  lastName: 'Rossi',
  birthDate: '1990-05-01',
  type: 'ADT',
  flightConditions: [],
  ticketInfo: { ticketNumber: '0551234567890' },
  ...changes,
});

export const aHotelProduct = (changes: Partial<HotelProduct> = {}): HotelProduct => ({
  uniqueId: 'H1',
  pnr: { pnr: 'HTL-88' },
  startDate: '2027-03-07',
  endDate: '2027-03-09',
  rooms: [
    {
      id: 1,
      adultsCount: 2,
      childrenCount: 0,
      guests: [{ name: 'Giulia', lastName: 'Rossi' }],
      description: 'Double room',
      mealPlan: 'BB',
      cancelPenalties: 'Free until 1 March',
    },
  ],
  ...changes,
});

export const aHotelInformation = (changes: Partial<HotelInformation> = {}): HotelInformation => ({
  name: 'The Lantern House',
  category: '4',
  address: {
    address: '1 Lantern Row',
    city: 'London',
    country: 'United Kingdom',
    latitude: 51.5,
    longitude: -0.12,
  },
  times: { checkInPeriod: { from: '15:00', to: '23:00' }, checkOutPeriod: { from: '07:00', to: '11:00' } },
  images: [{ title: 'Front', url: '//images.example/upload/1.jpg', thumbnailUrl: '' }],
  internalIdCity: '2643743',
  ...changes,
});

type OrderChanges = Partial<Omit<BookingOrder, 'payload'>> & {
  payload?: Partial<Omit<BookingOrderPayload, 'order'>>;
  order?: Partial<Omit<BookingOrderPayload['order'], 'products'>>;
  products?: Partial<OrderProducts>;
};

/** Changes to the payload, to its order and to the products stand beside each other. */
export const anOrder = ({ payload, order, products, ...changes }: OrderChanges = {}): BookingOrder => ({
  orderId: 4711,
  isLive: true,
  startJourneyDate: '2027-03-07T10:00:00',
  endJourneyDate: '2027-03-09T21:50:00',
  ...changes,
  payload: {
    statusForCustomer: BookingStatus.Confirmed,
    hotels: {},
    airports: {
      FCO: { name: 'Fiumicino', cityName: 'Rome' },
      LHR: { name: 'Heathrow', cityName: 'London' },
    },
    airlines: {
      BW: {
        name: 'Britannic Airways',
        urls: { luggageUrl: 'https://britannic.example/bags', checkInUrl: 'https://britannic.example/in' },
      },
    },
    ...payload,
    order: {
      productType: BookingProductType.Flight,
      language: 'en',
      status: '20',
      contact: { firstName: 'Giulia', lastName: 'Rossi', email: 'giulia@rossi.example' },
      passengers: [aPassenger()],
      vacationStay: {},
      ...order,
      products: { flights: [aFlightProduct()], hotels: [], cars: [], articles: [], ...products },
    },
  },
});

/** A stay without a flight. */
export const aHotelOrder = ({ payload, order, products, ...changes }: OrderChanges = {}): BookingOrder =>
  anOrder({
    ...changes,
    payload: { hotels: { H1: aHotelInformation() }, ...payload },
    order: { productType: BookingProductType.Hotel, ...order },
    products: { flights: [], hotels: [aHotelProduct()], ...products },
  });

export const aLabel = (key: string, placeholders: LabelReply['placeholders'] = {}): LabelReply => ({
  key,
  placeholders,
});

export const aTripReply = (changes: Partial<TripReply> = {}): TripReply => ({
  orderId: 4711,
  destinationImageUrl: 'https://images.example/upload/london.jpg',
  departureCity: 'Rome',
  destinationCity: 'London',
  status: { labelKey: 'booking_status.confirmed', severity: 'SUCCESS' },
  startJourneyDate: '2027-03-07T10:00:00',
  endJourneyDate: '2027-03-09T21:50:00',
  infoPills: { travellersNumber: 1, nightsNumber: 2 },
  classification: 'ACTIVE',
  ...changes,
});

const anItineraryReply = (changes: Partial<ItineraryReply> = {}): ItineraryReply => ({
  flightId: 1,
  legId: 1,
  departure: { place: { city: 'Rome' } },
  arrival: { place: { city: 'London' } },
  hops: [
    {
      pnr: { value: 'QK7P2X' },
      transportation: { companyCode: 'BW', companyName: 'Britannic Airways' },
      departure: { hub: { name: 'Fiumicino' }, dateTime: '2027-03-07T10:00:00+01:00' },
      arrival: { hub: { name: 'Heathrow' }, dateTime: '2027-03-07T11:35:00Z' },
    },
  ],
  checkInInfo: { procedures: [] },
  ...changes,
});

export const aTripDetailsReply = (changes: Partial<TripDetailsReply['data']> = {}): TripDetailsReply => ({
  data: {
    orderId: 4711,
    status: { labelKey: 'booking_status.confirmed', severity: 'SUCCESS' },
    products: { itineraries: [anItineraryReply()] },
    summary: {
      destination: 'London',
      startJourneyDate: '2027-03-07T10:00:00',
      endJourneyDate: '2027-03-09T21:50:00',
      products: [{ label: aLabel('booking_detail.round_trip_flight'), type: ProductTypeEnum.FLIGHT }],
      travellers: {
        label: aLabel('booking_detail.traveller', { quantity: { type: 'NUMBER', value: 1 } }),
        count: 1,
      },
      bookingId: aLabel('booking_detail.booking_id', { bookingId: { type: 'STRING', value: '4711' } }),
    },
    future: true,
    notifications: [],
    ...changes,
  },
});
