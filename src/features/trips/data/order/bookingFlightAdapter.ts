import type { DateToUnixConverter } from '../../../../core/services/dates/dateToUnixConverter';
import type { UnixDate } from '../../../../core/services/dates/timestampAdapter';
import {
  type BookingFlight,
  type BookingFlightAirline,
  BookingFlightETicketStatus,
  type BookingFlightInfo,
  type BookingFlightLeg,
  type BookingFlightPoint,
  type BookingFlightSegment,
  BookingFlightSupplier,
} from '../../bookingRecords';
import {
  type AirlinesByCode,
  type AirportsByCode,
  type BookedHop,
  type BookedLeg,
  type BookingOrder,
  type BookingOrderPayload,
  BookingResponseFlightType,
  BookingResponseOrderStatus,
  BookingResponseReservationChannel,
  BookingResponseSupplier,
  BookingResponseSupplierMode,
  type FlightProduct,
  type HopPoint,
  type OrderPassenger,
  PaymentPlanStatus,
} from '../bookingOrder';
import type { BookingFlightCheckInAdapter } from './bookingFlightCheckInAdapter';
import type { BookingFlightPassengersAdapter } from './bookingFlightPassengersAdapter';
import { getCityName } from './getCityName';

const MILLISECONDS_PER_MINUTE = 60_000;

/** The booked flights. Trains, which come as flights too, are left out. */
export class BookingFlightAdapter {
  constructor(
    private readonly checkInAdapter: Pick<BookingFlightCheckInAdapter, 'adapt'>,
    private readonly passengersAdapter: Pick<BookingFlightPassengersAdapter, 'adaptPassengers'>,
    private readonly dateReader: Pick<DateToUnixConverter, 'convertFromFullDate'>,
  ) {}

  adapt(
    products: FlightProduct[],
    passengers: OrderPassenger[],
    order: BookingOrder,
  ): BookingFlight | undefined {
    const flights = products.filter(({ flightType }) => flightType !== BookingResponseFlightType.TRAIN);
    return flights.length > 0
      ? {
          legs: flights.flatMap((flight) =>
            flight.legs.map((leg) => this.adaptLeg(leg, flight, passengers, order)),
          ),
        }
      : undefined;
  }

  private adaptLeg(
    leg: BookedLeg,
    flight: FlightProduct,
    passengers: OrderPassenger[],
    order: BookingOrder,
  ): BookingFlightLeg {
    return {
      legId: `${leg.flightId}-${leg.legId}`,
      confirmationCode: this.parseValidCode(flight.pnr?.pnr),
      assistanceCode: this.parseValidCode(flight.pnr?.pnrSystem),
      departureTime: this.adaptLegDate(leg.departure),
      arrivalTime: this.adaptLegDate(leg.arrival),
      segments: this.adaptHops(leg.hops, order.payload),
      minsDuration: Math.floor(leg.duration.millis / MILLISECONDS_PER_MINUTE),
      passengers: this.passengersAdapter.adaptPassengers(passengers, flight),
      checkIn: this.checkInAdapter.adapt(leg, order),
      eTicketStatus: this.adaptETicketStatus(flight, order.payload),
      supplier: this.getSupplier(flight),
    };
  }

  private parseValidCode(code: string | undefined): string | undefined {
    return code || undefined;
  }

  private adaptLegDate({ date }: BookedLeg['departure']): UnixDate {
    return this.dateReader.convertFromFullDate(date);
  }

  /** An airline's own tickets need none of ours; otherwise the order's state tells what they wait for. */
  private adaptETicketStatus(
    { flightType, reservationInfo }: FlightProduct,
    { order }: BookingOrderPayload,
  ): BookingFlightETicketStatus {
    const isNewDistribution = reservationInfo.channel === BookingResponseReservationChannel.NewDistribution;
    if (!isNewDistribution && flightType === BookingResponseFlightType.LOW_COST) {
      return BookingFlightETicketStatus.None;
    }
    if (reservationInfo.delayedTicketing) {
      return BookingFlightETicketStatus.OnDalvique;
    }
    if (order.status !== BookingResponseOrderStatus.NOT_YET_CONFIRMED) {
      return BookingFlightETicketStatus.Ready;
    }
    if (order.customerPrice?.paymentPlan?.status === PaymentPlanStatus.ACTIVE) {
      return BookingFlightETicketStatus.PendingPayment;
    }
    return order.manualCheckRequired
      ? BookingFlightETicketStatus.PendingManual
      : BookingFlightETicketStatus.Pending;
  }

  private getSupplier({ supplierLegalRequirements }: FlightProduct): BookingFlightSupplier {
    const { supplier, mode } = supplierLegalRequirements ?? {};
    return supplier === BookingResponseSupplier.Ryanair && mode === BookingResponseSupplierMode.Offline
      ? BookingFlightSupplier.RyanairOfflineIntegration
      : BookingFlightSupplier.Unknown;
  }

  private adaptHops(hops: BookedHop[], payload: BookingOrderPayload): BookingFlightSegment[] {
    if (hops.length === 0) {
      throw new Error('A leg lacks its flights');
    }
    return hops.map((hop) => this.adaptHop(hop, payload));
  }

  private adaptHop(hop: BookedHop, { airports, airlines }: BookingOrderPayload): BookingFlightSegment {
    return {
      segmentId: hop.hopId,
      arrival: this.adaptPoint(hop.arrival, airports),
      departure: this.adaptPoint(hop.departure, airports),
      airline: this.adaptAirline(hop, airlines),
      flight: this.adaptFlightInfo(hop),
    };
  }

  private adaptPoint({ airport, date }: HopPoint, airports: AirportsByCode): BookingFlightPoint {
    const known = airports[airport.code];
    return {
      airport: {
        iataCode: airport.code,
        name: known.name,
        city: getCityName(known),
        terminal: this.adaptTerminalValue(airport.terminal),
      },
      date,
    };
  }

  /** The app's own texts say "Terminal". */
  private adaptTerminalValue(terminal: string | undefined): string | undefined {
    return terminal?.replace(/terminal/i, '').trim() || undefined;
  }

  private adaptAirline({ hopFlight }: BookedHop, airlines: AirlinesByCode): BookingFlightAirline {
    const code = hopFlight.airlineId || hopFlight.operatorAirlineId || '';
    const { name, urls } = airlines[code] ?? {};
    return { code, name, luggagePolicyUrl: urls?.luggageUrl };
  }

  private adaptFlightInfo({ hopFlight, cabinClassDescription }: BookedHop): BookingFlightInfo {
    return { number: hopFlight.flightNumber, class: cabinClassDescription };
  }
}
