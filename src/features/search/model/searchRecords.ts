import type { FlightClass } from '../../flights/flightClass';
import type {
  DatesSelectionType,
  LengthOfStay,
  MonthsIndexTypes,
  SearchLocationType,
} from './searchVocabulary';

/** Unix seconds; the date is its calendar day in the device's time zone. 0 and nothing both mean no date. */
export type UnixSeconds = number;

export type ChildTraveller = {
  /** Whole years from 0 to 11; null until the traveller has chosen it. */
  age: number | null;
};

export type TravellersRoom = { adultsNumber: number; children: ChildTraveller[] };

/** A chosen place. */
export type SearchLocation = {
  displayTitle: string;
  displaySubtitle: string;
  name: string;
  /** Code of the airport, city, tag, country or theme; for a hotel its city's id. */
  code: string;
  country: string;
  city: string;
  type: SearchLocationType;
  /** The airports of an airport group. */
  children: SearchLocation[];
  /** Only for a hotel: its own id. */
  hotelId?: string;
};

export type FlexibleDates = {
  /** None for a configured default that the app doesn't know. */
  lengthOfStay?: LengthOfStay;
  monthsIndexSelection: MonthsIndexTypes[];
};

export type FlightSearchPreferences = {
  origin?: SearchLocation;
  destination?: SearchLocation;
  departureDate?: UnixSeconds;
  /** None for a one-way flight. */
  returnDate?: UnixSeconds | null;
  adultsNumber: number;
  children: ChildTraveller[];
  flightClass: FlightClass;
  /** Where the search was started from. */
  vtSubSource: string;
};

export type HotelSearchPreferences = {
  destinationCity?: SearchLocation;
  regularDates: { departureDate?: UnixSeconds; returnDate?: UnixSeconds | null };
  flexibleDates?: FlexibleDates;
  datesSelectionType: DatesSelectionType;
  rooms: TravellersRoom[];
  vtSubSource: string;
};

export type DpSearchPreferences = HotelSearchPreferences & {
  origin?: SearchLocation;
  flightClass: FlightClass;
};

export type SearchPreferences = {
  flight: FlightSearchPreferences;
  hotel: HotelSearchPreferences;
  dp: DpSearchPreferences;
};

/** What the search form holds for one product. */
export type SearchMask = {
  origin?: SearchLocation;
  destination?: SearchLocation;
  departureDate?: UnixSeconds;
  returnDate?: UnixSeconds | null;
  datesSelectionType?: DatesSelectionType;
  flexibleDates?: FlexibleDates;
  travellers?: TravellersRoom[];
  flightClass?: FlightClass | null;
  vtSubSource?: string;
};
