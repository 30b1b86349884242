import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { FlightClass } from '../../flights/flightClass';
import type { FlexibleDates, TravellersRoom, UnixSeconds } from './searchRecords';
import { LengthOfStay, MonthsIndexTypes, type SearchProductType } from './searchVocabulary';

type Defaults<T> = Readonly<Partial<Record<SearchProductType, T>>>;

const weekendAtAnyTime: FlexibleDates = {
  lengthOfStay: LengthOfStay.Weekend,
  monthsIndexSelection: [MonthsIndexTypes.Anytime],
};
const oneAdult: TravellersRoom[] = [{ adultsNumber: 1, children: [] }];
const twoAdults: TravellersRoom[] = [{ adultsNumber: 2, children: [] }];

const subSources = {
  flight: TrackingSubsources.FlightSearch,
  hotel: TrackingSubsources.HotelSearch,
  dp: TrackingSubsources.DPSearch,
};
const subSourcesForResults = {
  flight: TrackingSubsources.FlightSearchResults,
  hotel: TrackingSubsources.HotelSearchResults,
  dp: TrackingSubsources.DPSearchResults,
};

function lookupIn<T>(defaults: Defaults<T>) {
  return (product: SearchProductType, replacement: Defaults<T> = defaults): T | undefined =>
    replacement[product];
}

/** What a search holds until the traveller chooses. The values are shared: nobody changes what is handed out. */
export const defaultSearchParametersRetriever = {
  getDefaultFlexibleDates: lookupIn<FlexibleDates>({ hotel: weekendAtAnyTime, dp: weekendAtAnyTime }),
  getDefaultTravellers: lookupIn<TravellersRoom[]>({ flight: oneAdult, hotel: twoAdults, dp: twoAdults }),
  getDefaultFlightClass: lookupIn<FlightClass>({ flight: FlightClass.Any, dp: FlightClass.Any }),
  getDefaultVtSubSource: lookupIn<string>(subSources),
  getDefaultVtSubSourceForFavourites: lookupIn<string>({
    ...subSources,
    hotel: TrackingSubsources.FavouritesHotelSearch,
  }),
  getDefaultVtSubSourceForResults: lookupIn<string>(subSourcesForResults),
  getDefaultVtSubSourceForResultsFavourites: lookupIn<string>({
    ...subSourcesForResults,
    hotel: TrackingSubsources.FavouritesHotelSearchResults,
  }),

  getDefaultDepartureDates:
    () =>
    (now: UnixSeconds, dates: UnixDateGenerator): Defaults<UnixSeconds> => {
      // At noon a day stays the same one on the way to another time zone, as in the calendar.
      const today = dates.getNoon(now);
      const nextFriday = dates.addDays(today, dates.getRemainingNumberOfDaysUntilNextFriday(today));
      return { flight: nextFriday, hotel: today, dp: nextFriday };
    },
  getDefaultReturnDates:
    () =>
    (departure: UnixSeconds, dates: UnixDateGenerator): Defaults<UnixSeconds> => ({
      hotel: dates.addDays(departure, 1),
      dp: dates.addDays(departure, 2),
    }),
};
export type SearchParametersRetriever = typeof defaultSearchParametersRetriever;
