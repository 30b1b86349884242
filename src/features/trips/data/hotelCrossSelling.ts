import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { DateToUnixConverter } from '../../../core/services/dates/dateToUnixConverter';
import type { UnixDate } from '../../../core/services/dates/timestampAdapter';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import type { hotelStore } from '../../../core/stores/hotelStore';
import { keepCalendarDay } from '../../search/model/keepCalendarDay';
import type { HotelSearchPreferences } from '../../search/model/searchRecords';
import { DatesSelectionType, SearchLocationType } from '../../search/model/searchVocabulary';
import type { Booking } from '../bookingRecords';
import { getArrival } from './bookingFlightLegHelpers';

/** The days of check-in and check-out. */
export type GetHotelCrossSellingDates = (booking: Booking) => [UnixDate, UnixDate];
export type AdaptBookingToHotelPreferences = (
  booking: Booking | undefined,
  vtSubSource: string,
) => HotelSearchPreferences | undefined;

export function _getHotelCrossSellingDates(
  dates: Pick<UnixDateGenerator, 'addDays'>,
  dateReader: Pick<DateToUnixConverter, 'convertFromFullDate'>,
  { flight, startJourneyDate, endJourneyDate }: Booking,
): [UnixDate, UnixDate] {
  const [wayOut, wayBack] = flight?.legs ?? [];
  return wayOut
    ? [wayOut.arrivalTime, wayBack?.departureTime ?? dates.addDays(wayOut.arrivalTime, 1)]
    : [dateReader.convertFromFullDate(startJourneyDate), dateReader.convertFromFullDate(endJourneyDate)];
}

/**
 * From the landing to the flight back, or for one night. The landing holds a wall clock read as UTC, and a day later is
 * told there too: where the clocks change that night, the device's own days could skip one.
 */
export const getHotelCrossSellingDates: GetHotelCrossSellingDates = withDependencies(
  _getHotelCrossSellingDates,
  ServiceKeys.UnixDateGeneratorUtc,
  ServiceKeys.DateToUnixConverterLocal,
);

export function _adaptBookingToHotelPreferences(
  getDates: GetHotelCrossSellingDates,
  store: Pick<typeof hotelStore, 'getState'>,
  booking: Booking | undefined,
  vtSubSource: string,
): HotelSearchPreferences | undefined {
  const wayOut = booking?.flight?.legs[0];
  if (!booking || !wayOut) {
    return undefined;
  }
  const { airport } = getArrival(wayOut);
  const name = booking.destinationCity ?? airport.city;
  // The wall clock at the destination tells the day, and a search reads its dates in the device's time zone.
  const [departureDate, returnDate] = getDates(booking).map(keepCalendarDay);
  return {
    ...store.getState().searchPreferences,
    destinationCity: {
      displayTitle: name,
      displaySubtitle: '',
      name,
      code: airport.iataCode,
      country: '',
      city: airport.city,
      type: SearchLocationType.HotelCity,
      children: [],
    },
    regularDates: { departureDate, returnDate },
    datesSelectionType: DatesSelectionType.Calendar,
    vtSubSource,
    rooms: [{ adultsNumber: wayOut.passengers.length, children: [] }],
  };
}

/** The search for a hotel at the destination of a booked flight. */
export const adaptBookingToHotelPreferences: AdaptBookingToHotelPreferences = withDependencies(
  _adaptBookingToHotelPreferences,
  ServiceKeys.GetHotelCrossSellingDates,
  ServiceKeys.HotelStore,
);
