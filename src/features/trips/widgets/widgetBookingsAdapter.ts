import type { UnixDate } from '../../../core/services/dates/timestampAdapter';
import type { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import type {
  Booking,
  BookingFlight,
  BookingFlightLeg,
  BookingFlightPoint,
  BookingHotel,
} from '../bookingRecords';
import { getArrival, getDeparture } from '../data/bookingFlightLegHelpers';
import { totalGuests } from '../data/bookingGuests';
import type { WidgetBookingItem, WidgetFlightItem } from './widgetBookingItem';

// Bookings hold wall clocks read as UTC: all date services here have to work in UTC.

export class WidgetBookingFlightAdapter {
  constructor(private readonly dateFormatter: Pick<UnixDateFormatter, 'formatDateMonthWithTime'>) {}

  adaptFlight(flight: BookingFlight | undefined): WidgetBookingItem[] {
    return (flight?.legs ?? []).map((leg) => ({
      startDate: leg.departureTime,
      endDate: leg.arrivalTime,
      flight: this.adaptLeg(leg),
    }));
  }

  private adaptLeg(leg: BookingFlightLeg): WidgetFlightItem {
    const [{ airline, flight }] = leg.segments;
    return {
      stops: leg.segments.length,
      code: `${airline.code}${flight.number}`,
      departure: this.adaptPoint(getDeparture(leg)),
      arrival: this.adaptPoint(getArrival(leg)),
    };
  }

  private adaptPoint({ airport, date }: BookingFlightPoint): WidgetFlightItem['departure'] {
    return {
      date: this.dateFormatter.formatDateMonthWithTime(date),
      airportCode: airport.iataCode,
      city: airport.city,
    };
  }
}

export class WidgetBookingHotelAdapter {
  constructor(private readonly dateFormatter: Pick<UnixDateFormatter, 'formatToDay' | 'formatToMonth'>) {}

  adaptHotel(hotel: BookingHotel | undefined): WidgetBookingItem | undefined {
    if (!hotel) {
      return undefined;
    }
    const { startDate, endDate, room, nights, name, rating, address, images } = hotel;
    return {
      startDate,
      endDate,
      hotel: {
        date: this.formatDateForHotel(startDate, endDate),
        numberOfGuest: String(totalGuests(room)),
        nights: String(nights),
        name,
        rating,
        address: address.fullAddress,
        image: images[0]?.url ?? null,
      },
    };
  }

  /** "3 - 7 May" or "28 Apr - 2 May". */
  formatDateForHotel(start: UnixDate, end: UnixDate): string {
    const [startMonth, endMonth] = [start, end].map((date) => this.dateFormatter.formatToMonth(date));
    const [startDay, endDay] = [start, end].map((date) => this.dateFormatter.formatToDay(date));
    return `${startDay}${startMonth === endMonth ? '' : ` ${startMonth}`} - ${endDay} ${endMonth}`;
  }
}

export class WidgetBookingAdapter {
  constructor(
    private readonly flightAdapter: Pick<WidgetBookingFlightAdapter, 'adaptFlight'>,
    private readonly hotelAdapter: Pick<WidgetBookingHotelAdapter, 'adaptHotel'>,
  ) {}

  adapt({ flight, hotel }: Booking): (WidgetBookingItem | undefined)[] {
    return [...this.flightAdapter.adaptFlight(flight), this.hotelAdapter.adaptHotel(hotel)];
  }
}

/** Makes entries follow one another, so that the widget always has one to show. */
export class WidgetBookingsSequenceCreator {
  constructor(private readonly dates: Pick<UnixDateGenerator, 'now' | 'isSameInDays'>) {}

  /** Changes the entries in place. They come in the order of their starts. */
  create(entries: WidgetBookingItem[]): void {
    for (let index = 0; index < entries.length - 1; index++) {
      const [current, next] = [entries[index], entries[index + 1]];
      // A stay begins at midnight, but the traveller flies there first.
      if (current.hotel && next.flight && this.dates.isSameInDays(current.startDate, next.startDate)) {
        current.startDate = next.endDate + 1;
        this.swap(entries, index);
      } else {
        next.startDate = current.endDate + 1;
      }
    }
    if (entries.length > 0) {
      entries[0].startDate = this.dates.now();
    }
  }

  private swap(entries: WidgetBookingItem[], index: number): void {
    [entries[index], entries[index + 1]] = [entries[index + 1], entries[index]];
  }
}

/** What a clock on the device shows, read as UTC like the times of bookings. */
const toWallClock = (now: UnixDate): UnixDate => now - new Date(now * 1000).getTimezoneOffset() * 60;

/** What the booking widget shows of all bookings, one after the other. */
export class WidgetBookingsAdapter {
  constructor(
    private readonly bookingAdapter: Pick<WidgetBookingAdapter, 'adapt'>,
    private readonly sequenceCreator: Pick<WidgetBookingsSequenceCreator, 'create'>,
    private readonly dates: Pick<UnixDateGenerator, 'now' | 'isAfter'>,
  ) {}

  /** Nothing without bookings, which the widget tells from bookings that are all over. */
  adapt(bookings: Booking[]): WidgetBookingItem[] | undefined {
    if (bookings.length === 0) {
      return undefined;
    }
    const now = toWallClock(this.dates.now());
    const entries = bookings
      .flatMap((booking) => this.bookingAdapter.adapt(booking))
      .filter((entry) => entry !== undefined)
      .filter(({ endDate }) => this.dates.isAfter(endDate, now))
      .sort((a, b) => a.startDate - b.startDate);
    this.sequenceCreator.create(entries);
    return entries;
  }
}
