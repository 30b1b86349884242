import { BookingProductType, BookingStatus } from '../../src/features/trips/bookingRecords';
import {
  type ArticleDetails,
  ArticleMultimediaItemType as ArticlePicture,
  Articles,
  ArticlesCode,
  ArticleDescriptionItemType as ArticleText,
  type Baggage,
  BaggageType,
  BoardingPassDocumentType,
  type BookedHop,
  type BookedLeg,
  type BookingOrder,
  BoardingPassDeliveryStatusResponse as Delivery,
  type FlightProduct,
  BookingResponseFlightType as FlightType,
  CarRentalFuelPolicyResponse as FuelPolicy,
  type HotelInformation,
  type HotelProduct,
  type OrderPassenger,
  type OrderProducts,
  BookingResponseOrderStatus as OrderStatus,
  type ParkingArticle,
  PassengerType,
  BookingResponseSupplier as Supplier,
  BookingResponseSupplierMode as SupplierMode,
} from '../../src/features/trips/data/bookingOrder';
import type { Moment } from '../flights/clock';
import type { Flight } from '../flights/timetable';
import type { Way } from '../flights/ways';
import { hotelText } from '../hotels/hotelTexts';
import { texts } from '../pages/texts';
import { extraPicture, hotelPicture } from '../pictureAddresses';
import type { Airline } from '../world/airlines';
import { countryName, placeName } from '../world/geography';
import type { Hotel } from '../world/hotels';
import { nobodysNumber } from '../world/phoneNumbers';
import { randomFor } from '../world/random';
import type { TravellerType } from '../world/travellers';
import {
  arrivalOf,
  type BookedTrip,
  departureOf,
  endOf,
  firstFlight,
  isToCome,
  lastFlight,
  midnight,
  referenceOf,
  startOf,
  type TripStay,
  terminalOf,
  ticketNumberOf,
} from './bookedTrip';
import { checkInDocumentsPage, documentPath, ticketsAddress, voucherAddress } from './documentAddresses';

const MILLISECONDS_PER_MINUTE = 60_000;
/** Whoever checks in for travellers does it so long before the flight. */
const CHECKED_IN_AHEAD = 4 * 24 * 60;
const RYANAIR = 'FR';
const HOTEL_PICTURES = 5;
const ROOMS_PER_STAR = 20;

const passengerTypes: Readonly<Record<TravellerType, string>> = {
  ADULT: PassengerType.ADULT,
  CHILD: PassengerType.CHILD,
  INFANT: PassengerType.INFANT,
};
const flightTypes: Readonly<Record<Airline['model'], string>> = {
  lowCost: FlightType.LOW_COST,
  leisure: FlightType.CHARTER,
  network: FlightType.GDS,
};

export const flightIdOf = ({ id }: BookedTrip) => id * 10 + 1;
export const isRyanair = (way: Way) => firstFlight(way).airline.code === RYANAIR;
export const websiteOf = ({ name }: Airline) =>
  `https://www.${name.toLowerCase().replace(/[^a-z]+/g, '-')}.example`;

/** A trip as the company's booking system holds it. Its dates are what clocks on the spot show. */
export function describeOrder(trip: BookedTrip, now: Moment): BookingOrder {
  const { id, language, contact, ways, stay, services, isRefunded } = trip;
  const flights = ways.flatMap((way) => way.flights);
  const stops = flights.flatMap(({ from, to }) => [from, to]);
  return {
    orderId: id,
    isLive: isToCome(trip, now),
    startJourneyDate: startOf(trip),
    endJourneyDate: endOf(trip),
    payload: {
      statusForCustomer: isRefunded ? BookingStatus.RefundCompleted : BookingStatus.Confirmed,
      order: {
        productType: productTypeOf(trip),
        language,
        status: isRefunded ? OrderStatus.CANCELLED : OrderStatus.CONFIRMED,
        contact,
        passengers: describePassengers(trip),
        products: describeProducts(trip, now),
        vacationStay: { nights: stay?.nights },
      },
      hotels: stay ? { [uniqueIdOf(trip)]: describeHotel(trip, stay.hotel) } : {},
      airports: Object.fromEntries(
        stops.map(({ iata, name, city }) => [iata, { name, cityName: placeName(city, language) }]),
      ),
      airlines: Object.fromEntries(
        flights.map(({ airline }) => [
          airline.code,
          {
            name: airline.name,
            urls: {
              luggageUrl: `${websiteOf(airline)}/luggage`,
              checkInUrl: `${websiteOf(airline)}/check-in`,
            },
          },
        ]),
      ),
      articles: services.parking ? { [ArticlesCode.Parking]: describeCarPark(trip) } : undefined,
      webCheckInRequiredInfo: services.missingDocuments
        ? { documentsFormUrl: checkInDocumentsPage(trip) }
        : undefined,
    },
  };
}

function productTypeOf({ ways, stay }: BookedTrip): BookingProductType {
  if (ways.length === 0) {
    return BookingProductType.Hotel;
  }
  return stay ? BookingProductType.DynamicPackage : BookingProductType.Flight;
}

function describePassengers(trip: BookedTrip): OrderPassenger[] {
  return trip.travellers.map(({ firstName, lastName, type, birthDate }, index) => ({
    id: index + 1,
    firstName,
    lastName,
    birthDate: birthDate && midnight(birthDate),
    type: passengerTypes[type],
    ticketInfo: {},
    flightConditions:
      trip.ways.length === 0
        ? []
        : [
            {
              flightId: flightIdOf(trip),
              baggages: type === 'INFANT' ? [] : describeLuggage(trip, index < trip.checkedBags),
              ticketInfo: isSoldByTicket(trip) ? { ticketNumber: ticketNumberOf(trip, index) } : {},
              ...(trip.hasCabinBag && !isSoldByTicket(trip) && { priorityConditions: { boarding: true } }),
            },
          ],
  }));
}

const isSoldByTicket = ({ ways }: BookedTrip) => firstFlight(ways[0]).airline.model !== 'lowCost';

function describeLuggage({ hasCabinBag }: BookedTrip, hasCheckedBag: boolean): Baggage[] {
  const bag = (type: string, description: string, measures: number[], kilograms?: number): Baggage => {
    const [length, width, height] = measures;
    return {
      type,
      description,
      quantity: 1,
      dimension: { length, width, height, unit: 'cm' },
      weight: kilograms ? { value: kilograms, unit: 'kg' } : undefined,
    };
  };
  return [
    bag(BaggageType.SMALL_BAG, '1 small bag', [40, 30, 20]),
    ...(hasCabinBag ? [bag(BaggageType.CABIN_BAG, '1 cabin bag', [55, 40, 23], 10)] : []),
    ...(hasCheckedBag ? [bag(BaggageType.CHECKED_BAG, '1 checked bag', [80, 60, 40], 23)] : []),
  ];
}

function describeProducts(trip: BookedTrip, now: Moment): OrderProducts {
  const { ways, stay, services } = trip;
  return {
    flights: ways.length > 0 ? [describeFlight(trip, now)] : [],
    hotels: stay ? [describeStay(trip, stay)] : [],
    cars: services.car ? [describeCar(trip)] : [],
    articles: [
      ...(services.checkIn ? [{ type: Articles.WebCheckIn }] : []),
      ...(services.parking ? [describeParking(trip)] : []),
    ],
    transfer: services.transfer ? describeTransfer(trip) : undefined,
    londonEye: services.tickets ? [{ ticketsUrl: ticketsAddress(trip) }] : [],
  };
}

function describeFlight(trip: BookedTrip, now: Moment): FlightProduct {
  const [way] = trip.ways;
  const { airline } = firstFlight(way);
  return {
    flightType: flightTypes[airline.model],
    flightId: flightIdOf(trip),
    pnr: { pnr: flightReferenceOf(trip), pnrSystem: referenceOf('assistance', trip.id) },
    reservationInfo: { channel: airline.model === 'lowCost' ? 'DIRECT' : 'GDS', delayedTicketing: false },
    supplierLegalRequirements: isRyanair(way)
      ? { supplier: Supplier.Ryanair, mode: SupplierMode.Offline }
      : undefined,
    legs: trip.ways.map((one, index) => describeLeg(trip, one, index, now)),
  };
}

export const flightReferenceOf = ({ id }: BookedTrip) => referenceOf('flight', id);

function describeLeg(trip: BookedTrip, way: Way, index: number, now: Moment): BookedLeg {
  const [first, last] = [firstFlight(way), lastFlight(way)];
  const delivery = deliveryOf(trip, way, index, now);
  return {
    flightId: flightIdOf(trip),
    legId: index + 1,
    departure: { date: departureOf(first), airport: { code: first.from.iata } },
    arrival: { date: arrivalOf(last), airport: { code: last.to.iata } },
    duration: { millis: way.minutes * MILLISECONDS_PER_MINUTE },
    hops: way.flights.map((flight, hop) => ({
      ...describeHop(trip, flight, hop + 1),
      boardingPasses:
        hop === 0 && delivery === Delivery.Delivered ? listBoardingPasses(trip, way, index) : undefined,
    })),
    webCheckinOnLineProcedure: {
      dataForManualCheckIn: {
        pnr: flightReferenceOf(trip),
        surname: trip.travellers[0].lastName,
        ibeEmail: isRyanair(way) ? trip.contact.email : undefined,
      },
    },
    boardingPassDeliveryInfo: {
      boardingPassDeliveryStatus: delivery,
      estimatedTime: first.from.clock.show(boardingPassesComeAt(way)),
    },
  };
}

/** When whoever checks in for the travellers is done. */
export const boardingPassesComeAt = (way: Way): Moment => firstFlight(way).departsAt - CHECKED_IN_AHEAD;

function deliveryOf(trip: BookedTrip, way: Way, index: number, now: Moment): string | undefined {
  if (!trip.services.checkIn || trip.isRefunded) {
    return undefined;
  }
  if (trip.services.missingDocuments && index > 0) {
    return Delivery.NoDocuments;
  }
  return now >= boardingPassesComeAt(way) ? Delivery.Delivered : Delivery.Processing;
}

function describeHop(trip: BookedTrip, flight: Flight, hopId: number): BookedHop {
  const { airline, number, from, to } = flight;
  return {
    hopId,
    departure: {
      date: departureOf(flight),
      airport: { code: from.iata, terminal: `Terminal ${terminalOf(flight, 'from')}` },
    },
    arrival: {
      date: arrivalOf(flight),
      airport: { code: to.iata, terminal: `Terminal ${terminalOf(flight, 'to')}` },
    },
    hopFlight: { airlineId: airline.code, operatorAirlineId: airline.code, flightNumber: number },
    cabinClassDescription: trip.cabin,
  };
}

/** Infants travel on the pass of an adult. */
function listBoardingPasses(trip: BookedTrip, way: Way, index: number): BookedHop['boardingPasses'] {
  return trip.travellers.map(({ firstName, lastName, type }, traveller) => ({
    name: firstName,
    lastName,
    downloadUrls:
      type === 'INFANT'
        ? []
        : [
            {
              type: BoardingPassDocumentType.Pdf,
              url: documentPath.boardingPass(trip, way, index, traveller),
            },
          ],
  }));
}

const uniqueIdOf = ({ id, stay }: BookedTrip) => `${id}-${stay?.hotel.id}`;

function describeStay(trip: BookedTrip, stay: TripStay): HotelProduct {
  const { adults, children, rooms, from, to, mealPlan } = stay;
  const share = (people: number, room: number) =>
    Math.floor(people / rooms) + (room < people % rooms ? 1 : 0);
  const { cancellationPolicy, nonRefundable, mealPlans } = texts[trip.language];
  return {
    uniqueId: uniqueIdOf(trip),
    pnr: { pnr: referenceOf('hotel', trip.id) },
    startDate: midnight(from),
    endDate: midnight(to),
    rooms: Array.from({ length: rooms }, (_, room) => ({
      id: room + 1,
      adultsCount: share(adults, room),
      childrenCount: share(children, room),
      guests: trip.travellers
        .slice(room, room + 1)
        .map(({ firstName, lastName }) => ({ name: firstName, lastName })),
      description: hotelText(trip.language, stay.room ?? 'double'),
      mealPlan: mealPlans[mealPlan - 1],
      cancelPenalties: stay.isFinal ? nonRefundable : cancellationPolicy,
    })),
  };
}

function describeHotel({ language, services }: BookedTrip, hotel: Hotel): HotelInformation {
  const { id, city, at, address } = hotel;
  const [latitude, longitude] = at;
  // Their addresses come without a scheme.
  const url = (index: number) => hotelPicture(id, index).replace('https:', '');
  const pictures = services.transfer ? 2 : Math.min(hotel.pictures, HOTEL_PICTURES);
  const name = placeName(city, language);
  return {
    name: hotel.name,
    descriptions: [
      { content: hotelText(language, 'general', hotel.stars, ROOMS_PER_STAR * hotel.stars) },
      { content: hotelText(language, 'rooms') },
    ],
    category: String(hotel.stars),
    images: Array.from({ length: pictures }, (_, index) => ({
      title: hotel.name,
      url: url(index),
      thumbnailUrl: url(index),
    })),
    address: { address, city: name, country: countryName(city.country, language), latitude, longitude },
    phone: nobodysNumber(city.country, id),
    email: `reception@hotel-${id}.example`,
    times: { checkInPeriod: { from: '15:00', to: '23:00' }, checkOutPeriod: { from: '07:00', to: '11:00' } },
    provider: { name: 'Corvanta' },
    internalIdCity: String(city.id),
  };
}

function describeTransfer(trip: BookedTrip): OrderProducts['transfer'] {
  const { id, stay, ways } = trip;
  const country = lastFlight(ways[0]).to.city.country;
  return {
    destination: stay && { name: stay.hotel.name, address: stay.hotel.address },
    transferTimeMinutes: 45,
    type: 'Private transfer',
    localSupplier: { name: 'Arrivo Transfers', pnr: referenceOf('driver', id) },
    voucherLink: voucherAddress(trip),
    pnr: referenceOf('transfer', id),
    emergencyPhoneNumber: nobodysNumber(country, id),
    // As it is dialled from abroad, without a plus sign.
    reconfirmationPhoneNumber: nobodysNumber(country, id + 1).replace('+', '00'),
  };
}

const cars = [
  { name: 'Fiat 500', seats: 4, doors: 3 },
  { name: 'Opel Corsa', seats: 5, doors: 5 },
  { name: 'Volkswagen Golf', seats: 5, doors: 5 },
];

function describeCar(trip: BookedTrip): OrderProducts['cars'][number] {
  const { id, ways, travellers } = trip;
  const arrival = lastFlight(ways[0]);
  const end = ways[1] ? departureOf(firstFlight(ways[1])) : endOf(trip);
  const name = `${arrival.to.name}, Terminal ${terminalOf(arrival, 'to')}`;
  const { firstName, lastName } = travellers[0];
  return {
    pickup: { date: arrivalOf(arrival), name },
    dropoff: { date: end, name },
    supplier: { logoUrl: extraPicture('car-rental'), name: 'Rodada' },
    pnr: { pnr: referenceOf('car', id) },
    driver: { name: firstName, surname: lastName },
    vehicle: {
      ...randomFor('car', id).pick(cars),
      fuelPolicy: FuelPolicy.FullToFull,
      smallPictureUrl: extraPicture('car'),
      largePictureUrl: extraPicture('car'),
    },
  };
}

function describeParking(trip: BookedTrip): ParkingArticle {
  return {
    type: Articles.Parking,
    startDate: startOf(trip),
    endDate: endOf(trip),
    pnr: { pnr: referenceOf('parking', trip.id) },
    quantity: 1,
  };
}

function describeCarPark({ ways }: BookedTrip): ArticleDetails {
  const { from } = firstFlight(ways[0]);
  return {
    descriptions: {
      [ArticleText.GroupAirport]: { text: `${from.name} (${from.iata})` },
      [ArticleText.Label]: { text: 'P2, covered, 5 minutes on foot' },
      [ArticleText.GroupLabel]: { text: 'Parkwell' },
    },
    multimedia: { [ArticlePicture.GroupLogo]: { url: extraPicture('parking') } },
  };
}
