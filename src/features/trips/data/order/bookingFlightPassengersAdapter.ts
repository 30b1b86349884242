import {
  type BookingFlightLuggage,
  BookingFlightLuggageType,
  type BookingFlightPassenger,
  BookingFlightPassengerType,
} from '../../bookingRecords';
import {
  type Baggage,
  BaggageType,
  type FlightProduct,
  type OrderPassenger,
  PassengerType,
} from '../bookingOrder';

type PassengerOfFlight = Omit<OrderPassenger, 'flightConditions'>;

const passengerTypes: Readonly<Partial<Record<string, BookingFlightPassengerType>>> = {
  [PassengerType.ADULT]: BookingFlightPassengerType.Adult,
  [PassengerType.CHILD]: BookingFlightPassengerType.Child,
  [PassengerType.INFANT]: BookingFlightPassengerType.Infant,
};

const luggageTypes: Readonly<Partial<Record<string, BookingFlightLuggageType>>> = {
  [BaggageType.SMALL_BAG]: BookingFlightLuggageType.HandBag,
  [BaggageType.CABIN_BAG]: BookingFlightLuggageType.CabinLuggage,
  [BaggageType.CHECKED_BAG]: BookingFlightLuggageType.CheckedLuggage,
};

/** The 2 of "2 x 23kg", but no weight: "23 kg" is one bag. */
const PIECES = /^\d+(?![\d.,]|\s*(?:kgs?|k|kilo\w*|lbs?|pounds?)\b)/i;

/** The passengers of an order with the luggage, priority and ticket that they have on one flight. */
export class BookingFlightPassengersAdapter {
  adaptPassengers(passengers: OrderPassenger[], { flightId }: FlightProduct): BookingFlightPassenger[] {
    return passengers.map((passenger) =>
      this.adaptPassenger(this.getPassengersInfoForFlight(passenger, flightId)),
    );
  }

  private getPassengersInfoForFlight(
    { flightConditions, ...passenger }: OrderPassenger,
    flightId: FlightProduct['flightId'],
  ): PassengerOfFlight {
    return { ...passenger, ...flightConditions.find((conditions) => conditions.flightId === flightId) };
  }

  private adaptPassenger(passenger: PassengerOfFlight): BookingFlightPassenger {
    const { id, firstName, lastName, birthDate, type, baggages, priorityConditions, ticketInfo } = passenger;
    if (!ticketInfo) {
      throw new Error('A passenger lacks ticketInfo');
    }
    return {
      passengerId: String(id),
      name: `${firstName} ${lastName}`,
      birthDate: birthDate || undefined,
      hasPriorityBoarding: Boolean(priorityConditions),
      type: this.adaptPassengerType(type),
      luggage: (baggages ?? []).map((baggage) => this.adaptFlightLuggage(baggage)),
      eTicket: ticketInfo.ticketNumber?.toString(),
    };
  }

  private adaptPassengerType(type: string): BookingFlightPassengerType {
    return passengerTypes[type] ?? BookingFlightPassengerType.Adult;
  }

  private adaptFlightLuggage(baggage: Baggage): BookingFlightLuggage {
    const [pieces] = baggage.description.match(PIECES) ?? [];
    return {
      type: this.adaptFlightLuggageType(baggage.type),
      amount: Number(pieces) || baggage.quantity,
      size: this.adaptFlightLuggageDimension(baggage),
      weight: this.adaptFlightLuggageWeight(baggage),
    };
  }

  private adaptFlightLuggageType(type: string): BookingFlightLuggageType {
    return luggageTypes[type] ?? BookingFlightLuggageType.CheckedLuggage;
  }

  private adaptFlightLuggageDimension({ dimension }: Baggage): string | undefined {
    if (!dimension) {
      return undefined;
    }
    const { unit, ...measures } = dimension;
    return `${Object.values(measures).join(' x ')} ${unit ?? ''}`.trim();
  }

  private adaptFlightLuggageWeight({ weight }: Baggage): string | undefined {
    return weight?.value ? `${weight.value} ${weight.unit ?? ''}`.trim() : undefined;
  }
}
