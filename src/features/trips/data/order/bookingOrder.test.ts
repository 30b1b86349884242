import '../../../../core/services/registration';
import '../../registration';
import { adaptCloudinaryImageToTargetSize } from '../../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { PlaceIdType } from '../../../../core/networking/images/placeImage';
import { ErrorMonitoringApi } from '../../../../core/services/errorMonitoring/errorMonitoringApi';
import {
  BookingFlightSupplier,
  CarRentalFuelPolicy,
  BookingFlightBoardingPassStatus as CheckInStatus,
  BookingFlightETicketStatus as ETicket,
} from '../../bookingRecords';
import type { BookedLeg, CarProduct, OrderPassenger, ParkingArticle } from '../bookingOrder';
import { kestBackendBookingAdapter, kestBookingSingleAdapter } from '../bookingServiceInstances';
import {
  aFlightProduct,
  aHop,
  aHotelInformation,
  aHotelOrder,
  aHotelProduct,
  aLeg,
  anOrder,
  aPassenger,
} from '../replyBuilders';
import { adaptAncillaryPnr, addInternationalPrefix } from './ancillaryTexts';

jest.mock('../../../../core/networking/images/adaptCloudinaryImageToTargetSize', () => ({
  ...jest.requireActual('../../../../core/networking/images/adaptCloudinaryImageToTargetSize'),
  adaptCloudinaryImageToTargetSize: jest.fn((url) => url || undefined),
}));

// These hold in every time zone. Run them with TZ set to America/Los_Angeles, too.

const utc = (date: string) => Date.parse(`${date}Z`) / 1000;
const adapt = (order: Parameters<typeof kestBookingSingleAdapter.adapt>[0]) => {
  const booking = kestBookingSingleAdapter.adapt(order);
  if (!booking) {
    throw new Error('The order was left out');
  }
  return booking;
};

afterEach(() => jest.useRealTimers());

test('an order of flights', () => {
  expect(adapt(anOrder())).toMatchObject({
    id: 4711,
    isUpcoming: true,
    contact: { name: 'Giulia Rossi', email: 'giulia@rossi.example' },
    originCity: 'Rome',
    destinationCity: 'London',
    passengers: 1,
    hotel: undefined,
    ancillaries: undefined,
    cancellationPolicy: undefined,
    flight: {
      legs: [
        {
          legId: '1-1',
          confirmationCode: 'QK7P2X',
          assistanceCode: undefined,
          departureTime: utc('2027-03-07T10:00:00'),
          minsDuration: 155,
          eTicketStatus: ETicket.Ready,
          supplier: BookingFlightSupplier.Unknown,
          segments: [
            {
              departure: { date: '2027-03-07T10:00:00', airport: { iataCode: 'FCO', terminal: '3' } },
              airline: { code: 'BW', luggagePolicyUrl: 'https://britannic.example/bags' },
              flight: { number: '553', class: 'Economy' },
            },
          ],
          passengers: [{ passengerId: '1', name: 'Giulia Rossi', eTicket: '0551234567890' }],
          checkIn: {
            status: CheckInStatus.None,
            manualCheckInfo: {
              airline: { code: 'BW', url: 'https://britannic.example/in' },
              operatorAirline: undefined,
              surname: 'Rossi',
            },
          },
        },
        { legId: '1-2' },
      ],
    },
  });
});

test('an order that lacks a part is reported and left out, the others stay', () => {
  const record = jest.spyOn(ErrorMonitoringApi.getInstance(), 'recordErrorByName');
  const damaged = anOrder({ orderId: 2, products: { cars: undefined } });
  const orders = [anOrder({ orderId: 1 }), damaged, anOrder({ orderId: 3 })];
  const image = { id: { type: PlaceIdType.IataCode, value: 'LHR' }, url: 'london.jpg' };
  const bookings = kestBackendBookingAdapter.adapt({ data: { orders, numberOfOrders: 3 } }, [image]);
  expect(bookings.map((booking) => [booking.id, booking.image])).toEqual([
    [1, image],
    [3, image],
  ]);
  expect(record.mock.calls).toEqual([
    ['BookingAdaptingFailure', { orderId: '2', productType: 'FLIGHT', error: expect.any(String) }],
  ]);
});

test.each([
  [
    'a passenger without ticketInfo',
    anOrder({ order: { passengers: [aPassenger({ ticketInfo: undefined })] } }),
  ],
  [
    'a leg without flights',
    anOrder({ products: { flights: [aFlightProduct({ legs: [aLeg({ hops: [] })] })] } }),
  ],
  ['an unknown airport', anOrder({ payload: { airports: {} } })],
  ['an unknown hotel', aHotelOrder({ payload: { hotels: {} } })],
])('%s makes an order incomplete', (_part, order) => {
  expect(kestBookingSingleAdapter.adapt(order)).toBeUndefined();
});

test('an airport stands for its city where that has no name', () => {
  const airports = {
    FCO: { name: 'Fiumicino', cityName: 'Rome' },
    LHR: { name: 'Heathrow', cityName: null },
  };
  const booking = adapt(anOrder({ payload: { airports } }));
  const [{ arrival }] = booking.flight?.legs[0].segments ?? [];
  expect([booking.originCity, booking.destinationCity, arrival.airport.city]).toEqual([
    'Rome',
    'Heathrow',
    'Heathrow',
  ]);
});

test('trains count as no flight, but name the cities', () => {
  const order = anOrder({
    order: { productType: 'TRAIN' },
    products: { flights: [aFlightProduct({ flightType: 'TR' })] },
  });
  expect(adapt(order)).toMatchObject({ flight: undefined, originCity: 'Rome', destinationCity: 'London' });
  expect(kestBackendBookingAdapter.adaptPlaceIds({ data: { orders: [order], numberOfOrders: 1 } })).toEqual(
    [],
  );
});

test.each([
  [ETicket.None, { flightType: 'LC' }, {}],
  [ETicket.OnDalvique, { flightType: 'LC', reservationInfo: { channel: 'NDC', delayedTicketing: true } }, {}],
  [ETicket.Ready, {}, { status: 'DEL' }],
  [
    ETicket.PendingPayment,
    {},
    { status: '15', manualCheckRequired: true, customerPrice: { paymentPlan: { status: 'ACTIVE' } } },
  ],
  [ETicket.PendingManual, {}, { status: '15', manualCheckRequired: true }],
  [ETicket.Pending, {}, { status: '15' }],
])('e-tickets in state %s', (state, product, order) => {
  const booking = adapt(anOrder({ order, products: { flights: [aFlightProduct(product)] } }));
  expect(booking.flight?.legs[0].eTicketStatus).toBe(state);
});

test('each flight has its own luggage, priority and ticket', () => {
  const bag = { description: '2 x 23kg', quantity: 1, type: 'HOLD_BAGGAGE' };
  const passenger: OrderPassenger = aPassenger({
    flightConditions: [
      {
        flightId: 2,
        ticketInfo: { ticketNumber: 77 },
        priorityConditions: {},
        baggages: [
          { ...bag, weight: { value: 23, unit: 'kg' } },
          { ...bag, description: 'Checked bag', dimension: { width: 40, height: 55, unit: 'cm' } },
          {
            ...bag,
            description: '10 kg',
            type: 'SMALL_BAGGAGE',
            weight: { value: 0 },
            dimension: { width: 20, height: 30 },
          },
        ],
      },
    ],
  });
  const flights = [aFlightProduct(), aFlightProduct({ flightId: 2 })];
  const legs = adapt(anOrder({ order: { passengers: [passenger] }, products: { flights } })).flight?.legs;
  expect(legs?.[0].passengers[0]).toMatchObject({ luggage: [], hasPriorityBoarding: false });
  expect(legs?.[2].passengers[0]).toMatchObject({
    eTicket: '77',
    hasPriorityBoarding: true,
    luggage: [
      { type: 3, amount: 2, size: undefined, weight: '23 kg' },
      { type: 3, amount: 1, size: '40 x 55 cm' },
      { type: 1, amount: 1, size: '20 x 30', weight: undefined },
    ],
  });
});

describe('check-in', () => {
  const legOf = (changes: Partial<BookedLeg>, order: Parameters<typeof anOrder>[0] = {}) => {
    const flights = [aFlightProduct({ legs: [aLeg(changes)] })];
    const articles = [{ type: 'PARKING' }, { type: 'WEBCHECKIN' }];
    const booking = adapt(anOrder({ ...order, products: { flights, articles } }));
    return booking.flight?.legs[0].checkIn;
  };
  const atLocalTime = (...[year, month, ...time]: [number, number, number, number, number]) =>
    jest.useFakeTimers({ now: new Date(year, month - 1, ...time) });

  // The landing is at 11:35 on 7 March.
  test.each([
    ['on the morning of the flight', 7, 0, 5, true],
    ['late on the day of the landing', 7, 23, 55, true],
    ['on the day after', 8, 0, 5, false],
  ])('%s it is active: %#', (_when, day, hour, minute, isActive) => {
    atLocalTime(2027, 3, day, hour, minute);
    expect(legOf({})?.isActive).toBe(isActive);
    expect(legOf({}, { isLive: false })?.isActive).toBe(false);
    expect(legOf({}, { payload: { statusForCustomer: 'PAYMENT_NEEDED' } })?.isActive).toBe(false);
  });

  test('a flight that another airline flies tells both', () => {
    const hopFlight = { airlineId: 'BW', operatorAirlineId: 'SO', flightNumber: '553' };
    expect(legOf({ hops: [aHop({ hopFlight })] })?.manualCheckInfo).toMatchObject({
      airline: { code: 'BW' },
      operatorAirline: { code: 'SO' },
    });
  });

  test.each([
    ['DELIVERED', true, 6, CheckInStatus.Done],
    ['ERROR', true, 6, CheckInStatus.Error],
    ['NO_DOCUMENTS', true, 6, CheckInStatus.MissingInfo],
    ['PROCESSING', true, 6, CheckInStatus.MissingInfo],
    ['NO_DOCUMENTS', false, 5, CheckInStatus.Processing],
    // The passes are due 20 hours before the departure: on the 6th at 14:00.
    ['PROCESSING', false, 6, CheckInStatus.Error],
    ['SOMETHING_NEW', false, 6, CheckInStatus.None],
  ])('automatic: %s with a form for documents: %s', (delivery, hasForm, day, status) => {
    atLocalTime(2027, 3, day, 14, 1);
    const downloadUrls = [
      { type: 'wallet', url: '/wallet/1' },
      { type: 'pdf', url: '/passes/1' },
    ];
    const leg = {
      boardingPassDeliveryInfo: { boardingPassDeliveryStatus: delivery },
      hops: [aHop({ boardingPasses: [{ name: 'Giulia', lastName: 'Rossi', downloadUrls }] })],
    };
    const payload = hasForm ? { webCheckInRequiredInfo: { documentsFormUrl: 'https://form.example' } } : {};
    const checkIn = legOf(leg, { payload });
    expect(checkIn?.status).toBe(status);
    expect(checkIn?.boardingPass !== undefined).toBe(status !== CheckInStatus.Error);
    expect(checkIn?.boardingPass?.passengers).toEqual(
      status === CheckInStatus.Done ? [{ name: 'Giulia Rossi', boardingPassDocUrl: '/passes/1' }] : undefined,
    );
  });
});

describe('a stay', () => {
  test('tells the days, rooms and contact of its hotel', () => {
    const information = aHotelInformation({
      phone: '0044 20 7123',
      descriptions: [{ content: 'a' }, { content: 'b' }],
    });
    const booking = adapt(aHotelOrder({ payload: { hotels: { H1: information } } }));
    expect(booking).toMatchObject({ destinationCity: 'London', cancellationPolicy: 'Free until 1 March' });
    expect(booking.hotel).toMatchObject({
      startDate: utc('2027-03-07T00:00:00'),
      dateToDisplay: '7 - 9 Mar 2027',
      nights: 2,
      description: 'a\nb',
      rating: 4,
      room: { name: 'Double room', display: [{ id: '1', adults: 2, children: 0, bookedTo: 'Giulia Rossi' }] },
      address: { fullAddress: '1 Lantern Row, London United Kingdom' },
      contact: { phoneNumber: '+44 20 7123' },
      images: [{ title: 'Front', url: '//images.example/upload/1.jpg', thumbnailUrl: undefined }],
    });
    expect(adaptCloudinaryImageToTargetSize).toHaveBeenCalledWith(
      '//images.example/upload/1.jpg',
      3,
      expect.anything(),
      false,
    );
  });

  test.each([
    ['2027-04-28', '2027-05-02', '28 Apr - 2 May 2027', 4],
    ['2027-12-28', '2028-01-03', '28 Dec 2027 - 3 Jan 2028', 6],
    ['2027-05-03', '2027-05-03', '3 - 3 May 2027', 1],
  ])('from %s to %s', (startDate, endDate, dateToDisplay, nights) => {
    const hotels = [aHotelProduct({ startDate, endDate })];
    expect(adapt(aHotelOrder({ products: { hotels } })).hotel).toMatchObject({ dateToDisplay, nights });
  });

  test('has a picture by the number of its city', () => {
    const orders = ['2643743', 'none'].map((internalIdCity) =>
      aHotelOrder({ payload: { hotels: { H1: aHotelInformation({ internalIdCity }) } } }),
    );
    const placeIds = kestBackendBookingAdapter.adaptPlaceIds({ data: { orders, numberOfOrders: 2 } });
    expect(JSON.parse(JSON.stringify(placeIds))).toEqual([
      { type: 1, value: 2643743 },
      { type: 1, value: null },
    ]);
  });
});

describe('what was booked beside it', () => {
  const car: CarProduct = {
    pickup: { date: '2027-03-07T12:00:00', name: 'Heathrow' },
    dropoff: { date: '2027-03-09T12:00:00', name: 'Heathrow' },
    supplier: { logoUrl: 'http://cars.example/logo.png', name: 'Wheels' },
    pnr: { pnrSystem: 'SYS' },
    driver: { name: 'Giulia', surname: 'Rossi' },
    vehicle: {
      name: 'Small',
      seats: 4,
      doors: 3,
      fuelPolicy: 'UNDEFINED',
      smallPictureUrl: 'https://cars.example/s.png',
      largePictureUrl: 'https://cars.example/l.png',
    },
  };
  const parking: ParkingArticle = {
    type: 'PARKING',
    startDate: '2027-03-07T08:00:00',
    endDate: '2027-03-09T22:00:00',
    pnr: { pnr: 'P1', pnrSystem: 'P2' },
    quantity: 1,
  };
  const parkingDetails = {
    descriptions: {
      GROUP_AIRPORT: { text: 'FCO' },
      LABEL: { text: 'Long stay' },
      GROUP_LABEL: { text: 'Parkit' },
    },
    multimedia: { GROUP_LOGO: { url: 'http://park.example/logo.png' } },
  };

  test('car, parking, transfer and tickets', () => {
    const order = anOrder({
      payload: { articles: { 70: parkingDetails } },
      products: {
        cars: [car],
        articles: [parking],
        transfer: { emergencyPhoneNumber: '39 06 1', voucherLink: 'https://transfer.example/1.pdf' },
        londonEye: [{ ticketsUrl: '/tickets/1' }],
      },
    });
    const { ancillaries, flight } = adapt(order);
    expect(flight?.legs[0].checkIn.hasBoughtProduct).toBe(false);
    expect(ancillaries).toMatchObject({
      carRental: {
        pickup: { date: utc('2027-03-07T12:00:00'), locationName: 'Heathrow' },
        supplierInfo: { logoUrl: 'https://cars.example/logo.png' },
        pnr: 'SYS',
        vehicleInfo: { fuelPolicy: CarRentalFuelPolicy.MultipleOptions },
      },
      parking: { location: 'FCO', locationDetail: 'Long stay', pnr: 'P1 - P2', spaces: '1' },
      transfer: { emergencyPhoneNumber: '+39 06 1', voucherLink: 'https://transfer.example/1.pdf' },
      londonEye: { ticketsUrl: '/tickets/1', numberOfPassengers: 1 },
    });
  });

  test('a parking without its details is none', () => {
    expect(adapt(anOrder({ products: { articles: [parking], londonEye: [] } })).ancillaries).toBeUndefined();
  });

  test.each([
    ['0049 30 1', '+49 30 1'],
    ['49 30 1', '+49 30 1'],
    ['(+49) 30 1', '(+49) 30 1'],
    ['', undefined],
  ])('the phone number "%s" is dialled as %s', (number, dialled) => {
    expect(addInternationalPrefix(number)).toBe(dialled);
  });

  test('empty references are none', () => {
    expect(adaptAncillaryPnr({ pnr: '', pnrSystem: '' })).toBeUndefined();
  });
});
