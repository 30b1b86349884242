// Made when someone first asks for them: they bring the network client and all adapters of bookings along.
import { targetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { ArrayBufferResponseParser } from '../../../core/networking/client/arrayBufferResponseParser';
import { networkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import { NetworkingClientWithCacheFactory } from '../../../core/networking/client/networkingClientWithCacheFactory';
import { adaptCloudinaryImageToTargetSize } from '../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { encryptedAuthenticationTokenProvider } from '../../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import {
  dateToUnixConverter,
  dateToUnixConverterLocal,
  unixDateFormatterUtc,
  unixDateGenerator,
  unixDateGeneratorUtc,
} from '../../../core/services/dates/dateServices';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { ErrorMonitoringApi } from '../../../core/services/errorMonitoring/errorMonitoringApi';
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

/** The one client whose files come as text. */
const client = NetworkingClientWithCacheFactory.make(new ArrayBufferResponseParser());
export const kestBackendBookingService = new KestBackendBookingService(
  client,
  networkingClientOptionsBuilder,
  encryptedAuthenticationTokenProvider,
);
export const mockedBookingService = new MockedBookingService(client, networkingClientOptionsBuilder);

// Bookings hold wall clocks and calendar days read as UTC. Whatever cuts or writes them works in UTC too.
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
