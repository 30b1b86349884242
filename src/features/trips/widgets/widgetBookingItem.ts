import type { UnixDate } from '../../../core/services/dates/timestampAdapter';

type WidgetFlightPoint = {
  /** "07 Mar, 10:00" */
  date: string;
  airportCode: string;
  city: string;
};

export type WidgetFlightItem = {
  /** The number of flights: 1 without a change. */
  stops: number;
  code: string;
  departure: WidgetFlightPoint;
  arrival: WidgetFlightPoint;
};

export type WidgetHotelItem = {
  date: string;
  numberOfGuest: string;
  nights: string;
  name?: string;
  rating?: number;
  address: string;
  image: string | null;
};

/** What the booking widget shows from one moment on. It holds a flight or a stay. */
export type WidgetBookingItem = {
  startDate: UnixDate;
  endDate: UnixDate;
  flight?: WidgetFlightItem;
  hotel?: WidgetHotelItem;
};
