import type { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { SearchDateHelper } from '../../search/model/searchDateHelper';
import type { SearchMask, TravellersRoom, UnixSeconds } from '../../search/model/searchRecords';
import { travellerHelper } from '../../search/model/travellerHelper';
import type { FlightClass } from '../flightClass';

export const ItineraryType = { oneWay: 'ONE_WAY', roundTrip: 'ROUND_TRIP' } as const;
export type ItineraryType = (typeof ItineraryType)[keyof typeof ItineraryType];

/** The date is a calendar day such as "2027-03-07". */
export type Path = { departure?: string; arrival?: string; date: string };
export type Itinerary = { path: Path[]; type: ItineraryType };
export type Passenger = { adults: number; children: number; infants: number };

export type SearchRequestParameters = {
  vtSubSource: string;
  fareType: string;
  paymentMethodCode: string;
  currency: string;
  itinerary: Itinerary;
  cabinClass?: FlightClass | null;
  flexDateDays: number;
  passengers: Passenger;
  /** The search on the web site that led here. */
  clickId: string | null;
};

export class AviqorSearchRequestParametersBuilder {
  constructor(private readonly dateFormatter: Pick<UnixDateFormatter, 'formatToYearMonthDayWithDash'>) {}

  build(search: SearchMask, clickId: string | null = null): SearchRequestParameters {
    return {
      vtSubSource: TrackingSubsources.FlightSearch,
      fareType: 'STD',
      paymentMethodCode: '',
      currency: '',
      itinerary: this.buildItinerary(search),
      cabinClass: search.flightClass,
      flexDateDays: 0,
      passengers: this.buildTravellers(search.travellers),
      clickId,
    };
  }

  buildItinerary(search: SearchMask): Itinerary {
    const [origin, destination] = [search.origin?.code, search.destination?.code];
    const way = (departure?: string, arrival?: string, date?: UnixSeconds | null): Path => ({
      departure,
      arrival,
      date: this.dateFormatter.formatToYearMonthDayWithDash(date ?? undefined),
    });
    const outbound = way(origin, destination, search.departureDate);
    return SearchDateHelper.isRoundTrip(search)
      ? { path: [outbound, way(destination, origin, search.returnDate)], type: ItineraryType.roundTrip }
      : { path: [outbound], type: ItineraryType.oneWay };
  }

  /** A flight search has one group of travellers. */
  buildTravellers([room]: readonly TravellersRoom[] = []): Passenger {
    return {
      adults: room?.adultsNumber ?? 0,
      children: travellerHelper.getChildrenNumber(room?.children),
      infants: travellerHelper.getInfantNumber(room?.children),
    };
  }
}
