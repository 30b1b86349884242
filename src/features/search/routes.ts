import type { FlightClass } from '../flights/flightClass';
import type { Calendar } from './model/calendar';
import type { FlexibleDates, SearchLocation, TravellersRoom, UnixSeconds } from './model/searchRecords';
import type { DatesSelectionType, SearchProductType } from './model/searchVocabulary';

type SaveTravellers = (travellers: TravellersRoom[], vtSubSource?: string) => void;

export type CalendarProps = {
  departureDate?: UnixSeconds;
  returnDate?: UnixSeconds | null;
  calendar?: Calendar;
  /** The date that the traveller chooses first: the departure, or else the return. */
  isDeparture?: boolean;
  onDateSelectionSave: (departureDate: UnixSeconds, returnDate?: UnixSeconds | null) => void;
};

export type FlexibleDatesProps = {
  flexibleDates?: FlexibleDates;
  rooms?: TravellersRoom[];
  flightClass?: FlightClass | null;
  /** The class comes along only when the traveller agreed to give up the chosen one. */
  onFlexibleDateSelectionSave: (flexibleDates?: FlexibleDates, flightClass?: FlightClass) => void;
};

/**
 * The screens of this feature by route name, with their parameters. A selector starts from the values that it is
 * given, calls its callback when the traveller confirms, and closes; the caller decides what to store.
 */
export type SearchRoutes = {
  SearchScreen: undefined;
  SearchDatesSelectionScreen: {
    datesSelectionType?: DatesSelectionType;
    productType: SearchProductType;
    calendarProps: CalendarProps;
    flexibleDatesProps: FlexibleDatesProps;
    allowFlexibleDates?: boolean;
  };
  /** One group of travellers. */
  TravellersSelector: {
    travellers?: TravellersRoom[];
    maxPassengers?: number;
    vtSubSource?: string;
    onUpdateTravellers: SaveTravellers;
  };
  TravellersRoomsSelector: {
    productType: SearchProductType;
    vtSubSource?: string;
    travellers?: TravellersRoom[];
    datesSelectionType?: DatesSelectionType;
    onUpdateSearchMask: SaveTravellers;
  };
  OriginDestinationSelector: {
    productType?: SearchProductType;
    isSelectingOrigin?: boolean;
    onSearchLocationSave: (location: SearchLocation, isOrigin: boolean) => void;
    showSpecialDestinations?: boolean;
    isInspiration?: boolean;
    tourPlanner?: boolean;
  };
};
