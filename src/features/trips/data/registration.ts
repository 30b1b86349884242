import { targetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { type Bound, diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { ArrayBufferResponseParser } from '../../../core/networking/client/arrayBufferResponseParser';
import { networkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import { NetworkingClientWithCacheFactory } from '../../../core/networking/client/networkingClientWithCacheFactory';
import { adaptCloudinaryImageToTargetSize } from '../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { encryptedAuthenticationTokenProvider } from '../../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import {
  dateToUnixConverter,
  unixDateFormatterUtc,
  unixDateGenerator,
} from '../../../core/services/dates/dateServices';
import { DateToUnixConverter } from '../../../core/services/dates/dateToUnixConverter';
import { LocalTimestampAdapter, UTCTimestampAdapter } from '../../../core/services/dates/timestampAdapter';
import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { ErrorMonitoringApi } from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { calendar } from '../../../platform/calendar';
import { widgetManager } from '../../../platform/widgetManager';
import {
  WidgetBookingAdapter,
  WidgetBookingFlightAdapter,
  WidgetBookingHotelAdapter,
  WidgetBookingsAdapter,
  WidgetBookingsSequenceCreator,
} from '../widgets/widgetBookingsAdapter';
import { WidgetBookingsRepository } from '../widgets/widgetBookingsRepository';
import { widgetUserDefaultRepository } from '../widgets/widgetUserDefaultRepository';
import { KestBackendBookingService, MockedBookingService } from './backEnd/bookingServices';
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
import { makeCalendarEvents } from './calendar/makeCalendarEvents';
import { addBookingCalendarEvents, bookingAlreadyHasEvents } from './calendar/savedCalendarEvents';
import { getTrips } from './getTrips';
import { adaptBookingToHotelPreferences, getHotelCrossSellingDates } from './hotelCrossSelling';
import {
  BookingAncillariesAdapter,
  CarAdapter,
  LondonEyeAdapter,
  ParkingAdapter,
  TransferAdapter,
} from './order/bookingAncillariesAdapter';
import { BookingFlightAdapter } from './order/bookingFlightAdapter';
import { BookingFlightCheckInAdapter } from './order/bookingFlightCheckInAdapter';
import { BookingFlightPassengersAdapter } from './order/bookingFlightPassengersAdapter';
import { BookingHotelAdapter } from './order/bookingHotelAdapter';
import { BookingPlaceIdAdapter, KestBackendBookingAdapter } from './order/kestBackendBookingAdapter';
import { BookingContactAdapter, KestBackendSingleOrderAdapter } from './order/kestBackendSingleOrderAdapter';
import { prefetchTrips } from './prefetchTrips';
import { adaptCheckInInfo } from './trip/adaptCheckInInfo';
import { adaptHops, adaptItinerary } from './trip/adaptItinerary';
import { adaptPlaceholdersForTripApiResponse } from './trip/adaptPlaceholdersForTripApiResponse';
import { adaptSummary } from './trip/adaptSummary';
import { adaptTripList, adaptTripMergedList } from './trip/adaptTripList';
import { adaptTripNotification } from './trip/adaptTripNotification';
import { adaptTripsDetails } from './trip/adaptTripsDetails';

/** The one client whose files come as text. */
const client = NetworkingClientWithCacheFactory.make(new ArrayBufferResponseParser());
const kestBackendBookingService = new KestBackendBookingService(
  client,
  networkingClientOptionsBuilder,
  encryptedAuthenticationTokenProvider,
);
const mockedBookingService = new MockedBookingService(client, networkingClientOptionsBuilder);

// Bookings hold wall clocks and calendar days read as UTC. Whatever cuts or writes them works in UTC too.
const unixDateGeneratorUtc = new UnixDateGenerator(new UTCTimestampAdapter());
const dateToUnixConverterLocal = new DateToUnixConverter(new LocalTimestampAdapter());

export const kestBookingSingleAdapter = new KestBackendSingleOrderAdapter(
  new BookingFlightAdapter(
    new BookingFlightCheckInAdapter(dateToUnixConverterLocal, unixDateGenerator),
    new BookingFlightPassengersAdapter(),
    dateToUnixConverter,
  ),
  new BookingHotelAdapter(
    unixDateGeneratorUtc,
    unixDateFormatterUtc,
    dateToUnixConverter,
    adaptCloudinaryImageToTargetSize,
  ),
  new BookingContactAdapter(),
  new BookingAncillariesAdapter(
    new TransferAdapter(),
    new CarAdapter(dateToUnixConverter),
    new ParkingAdapter(dateToUnixConverter),
    new LondonEyeAdapter(),
  ),
  ErrorMonitoringApi.getInstance(),
);
export const kestBackendBookingAdapter = new KestBackendBookingAdapter(
  new BookingPlaceIdAdapter(),
  kestBookingSingleAdapter,
);

export const widgetBookingsRepository = new WidgetBookingsRepository(
  targetBrandAttributesRetriever,
  localDeviceUtility,
  new WidgetBookingsAdapter(
    new WidgetBookingAdapter(
      new WidgetBookingFlightAdapter(unixDateFormatterUtc),
      new WidgetBookingHotelAdapter(unixDateFormatterUtc),
    ),
    new WidgetBookingsSequenceCreator(unixDateGeneratorUtc),
    unixDateGeneratorUtc,
  ),
  widgetUserDefaultRepository,
  ErrorMonitoringApi.getInstance(),
  widgetManager,
);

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
