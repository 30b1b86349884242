import { type Bound, diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { calendar } from '../../../platform/calendar';
import { tripListUrlProvider, tripMergedListUrlProvider, tripsUrlProvider } from './backEnd/endpoints';
import {
  boardingPassRepository,
  getLegacyBookingsResponsesByChunks,
  legacyBookingServiceFactory,
  legacyBookingsRepository,
  tripDetailsRepository,
  tripsListRepository,
} from './backEnd/repositories';
import {
  getTripDetailsServiceConfiguration,
  getTripListServiceConfiguration,
  getTripMergedListServiceConfiguration,
} from './backEnd/tripServiceConfiguration';
import { tripDetailsService, tripListService, tripMergedListService } from './backEnd/tripServices';
import {
  kestBackendBookingAdapter,
  kestBackendBookingService,
  kestBookingSingleAdapter,
  mockedBookingService,
  widgetBookingsRepository,
} from './bookingServiceInstances';
import { makeCalendarEvents } from './calendar/makeCalendarEvents';
import { addBookingCalendarEvents, bookingAlreadyHasEvents } from './calendar/savedCalendarEvents';
import { getTrips } from './getTrips';
import { adaptBookingToHotelPreferences, getHotelCrossSellingDates } from './hotelCrossSelling';
import { prefetchTrips } from './prefetchTrips';
import { adaptCheckInInfo } from './trip/adaptCheckInInfo';
import { adaptHops, adaptItinerary } from './trip/adaptItinerary';
import { adaptPlaceholdersForTripApiResponse } from './trip/adaptPlaceholdersForTripApiResponse';
import { adaptSummary } from './trip/adaptSummary';
import { adaptTripList, adaptTripMergedList } from './trip/adaptTripList';
import { adaptTripNotification } from './trip/adaptTripNotification';
import { adaptTripsDetails } from './trip/adaptTripsDetails';

const services = {
  [ServiceKeys.KestBackendBookingService]: () => kestBackendBookingService,
  [ServiceKeys.MockedBookingService]: () => mockedBookingService,
  [ServiceKeys.LegacyBookingServiceFactory]: () => legacyBookingServiceFactory,
  [ServiceKeys.GetLegacyBookingsResponsesByChunks]: () => getLegacyBookingsResponsesByChunks,
  [ServiceKeys.KestBackendSingleOrderAdapter]: () => kestBookingSingleAdapter,
  [ServiceKeys.KestBackendBookingAdapter]: () => kestBackendBookingAdapter,
  [ServiceKeys.LegacyBookingsRepository]: () => legacyBookingsRepository,
  [ServiceKeys.BoardingPassRepository]: () => boardingPassRepository,
  [ServiceKeys.PrefetchTrips]: () => prefetchTrips,
  [ServiceKeys.GetTrips]: () => getTrips,
  [ServiceKeys.TripDetailsRepository]: () => tripDetailsRepository,
  [ServiceKeys.AdaptTripsDetails]: () => adaptTripsDetails,
  [ServiceKeys.AdaptTripNotification]: () => adaptTripNotification,
  [ServiceKeys.WidgetBookingsRepository]: () => widgetBookingsRepository,
  [ServiceKeys.GetTripDetailsServiceConfiguration]: () => getTripDetailsServiceConfiguration,
  [ServiceKeys.TripsUrlProvider]: () => tripsUrlProvider,
  [ServiceKeys.TripDetailsService]: () => tripDetailsService,
  [ServiceKeys.TripsListRepository]: () => tripsListRepository,
  [ServiceKeys.TripListService]: () => tripListService,
  [ServiceKeys.TripsMergedService]: () => tripMergedListService,
  [ServiceKeys.GetTripListServiceConfiguration]: () => getTripListServiceConfiguration,
  [ServiceKeys.GetTripMergedListServiceConfiguration]: () => getTripMergedListServiceConfiguration,
  [ServiceKeys.TripListUrlProvider]: () => tripListUrlProvider,
  [ServiceKeys.TripMergedListUrlProvider]: () => tripMergedListUrlProvider,
  [ServiceKeys.AdaptTripList]: () => adaptTripList,
  [ServiceKeys.AdaptTripsMerged]: () => adaptTripMergedList,
  [ServiceKeys.AdaptItinerary]: () => adaptItinerary,
  [ServiceKeys.AdaptPlaceholdersForTripApiResponse]: () => adaptPlaceholdersForTripApiResponse,
  [ServiceKeys.AdaptCheckInInfo]: () => adaptCheckInInfo,
  [ServiceKeys.AdaptHops]: () => adaptHops,
  [ServiceKeys.AdaptSummary]: () => adaptSummary,
  [ServiceKeys.GetHotelCrossSellingDates]: () => getHotelCrossSellingDates,
  [ServiceKeys.AdaptBookingToHotelPreferences]: () => adaptBookingToHotelPreferences,
  [ServiceKeys.CVCalendarEventsModule]: () => calendar,
  [ServiceKeys.MakeCalendarEvents]: () => makeCalendarEvents,
  [ServiceKeys.BookingAlreadyHasEvents]: () => bookingAlreadyHasEvents,
  [ServiceKeys.AddBookingCalendarEvents]: () => addBookingCalendarEvents,
};

declare module '../../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
