import { FeatureFlagKey } from '../../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../../core/config/featureFlags/featureFlags';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { NetworkingClientErrorCodes } from '../../../../core/networking/client/networkingClientErrorCodes';
import type { GetPlaceImagesByPlaceIds } from '../../../../core/networking/images/getPlaceImagesByPlaceIds';
import type { PlaceId, PlaceImage } from '../../../../core/networking/images/placeImage';
import { BetaFeatureKey } from '../../../../core/services/betaFeatures/betaFeature';
import type { chunks } from '../../../../core/services/tools/lists';
import { withinTime } from '../../../../platform/withinTime';
import { type Booking, BookingProductType } from '../../bookingRecords';
import type { TripDetailsItem, TripListItem } from '../../tripRecords';
import type { BookingOrder, BookingOrderList } from '../bookingOrder';
import type { KestBackendBookingAdapter } from '../order/kestBackendBookingAdapter';
import type { AdaptTripList, AdaptTripMergedList } from '../trip/adaptTripList';
import type { AdaptTripsDetails } from '../trip/adaptTripsDetails';
import { TripClassificationEnum, type TripReply } from '../tripReplies';
import type { BookingService } from './bookingServices';
import { TripRequestId } from './tripRequestId';
import type { TripDetailsService, TripListService, TripMergedListService } from './tripServices';

const ORDERS_AT_ONCE = 5;
/** Trips on a weak network don't wait for the pictures of their places. */
const LONGEST_WAIT_FOR_IMAGES = 1_000;

export type LegacyBookingServiceFactory = () => BookingService;
export type GetLegacyBookingsResponsesByChunks = (
  orderIds: number[],
  skipCache: boolean,
) => Promise<PromiseSettledResult<BookingOrderList>[]>;
export type LegacyBookingsRepository = (orderIds: number[], skipCache?: boolean) => Promise<Booking[]>;
export type BoardingPassRepository = (bookings: Booking[], skipCache?: boolean) => Promise<void>;
export type TripsListRepository = (
  skipCache?: boolean,
  upcomingOnly?: boolean,
  requestId?: string,
  /** Called when the back end names an upcoming trip whose order can't be had or shown. */
  onMissing?: () => void,
) => Promise<TripListItem[]>;
export type TripDetailsRepository = (
  orderIds: number[],
  skipCacheOfDetails?: boolean,
  skipCacheOfOrders?: boolean,
  requestId?: string,
) => Promise<TripDetailsItem[]>;

export const _legacyBookingServiceFactory = (
  bookingService: BookingService,
  mockedService: BookingService,
  isBetaFeatureOn: (key: BetaFeatureKey) => boolean | undefined,
): BookingService =>
  isBetaFeatureOn(BetaFeatureKey.BookingsListMockedResponse) ? mockedService : bookingService;

/** The service to use now: a developer can switch to mocked orders at any time. */
export const legacyBookingServiceFactory: LegacyBookingServiceFactory = withDependencies(
  _legacyBookingServiceFactory,
  ServiceKeys.KestBackendBookingService,
  ServiceKeys.MockedBookingService,
  ServiceKeys.GetValueForBetaFeatureKey,
);

const { NotFound, ResponseNotValid, Unauthorized } = NetworkingClientErrorCodes;

/**
 * The back end has answered, but not with this order: it has refused it, sent something else or broken off. Without a
 * connection or a session all orders fail alike.
 */
const isRefusal = (status: unknown): boolean =>
  typeof status === 'number' &&
  (status === ResponseNotValid || (status >= 200 && status < 600 && status !== Unauthorized));

export const _getLegacyBookingsResponsesByChunks = (
  getService: LegacyBookingServiceFactory,
  orderIds: number[],
  skipCache: boolean,
): Promise<PromiseSettledResult<BookingOrderList>[]> => {
  const service = getService();
  const getOrder = (orderId: number) =>
    service.getBookingById(orderId, skipCache).catch((status) => {
      if (skipCache && isRefusal(status)) {
        // What was loaded earlier stands in for it.
        return service.getBookingById(orderId);
      }
      throw status;
    });
  return Promise.allSettled(orderIds.map(getOrder));
};

export const getLegacyBookingsResponsesByChunks: GetLegacyBookingsResponsesByChunks = withDependencies(
  _getLegacyBookingsResponsesByChunks,
  ServiceKeys.LegacyBookingServiceFactory,
);

async function findImages(
  getImages: GetPlaceImagesByPlaceIds,
  placeIds: PlaceId[],
  skipCache: boolean,
): Promise<PlaceImage[]> {
  try {
    return (await withinTime(getImages(placeIds, skipCache), LONGEST_WAIT_FOR_IMAGES)) ?? [];
  } catch {
    return [];
  }
}

export async function _legacyBookingsRepository(
  cut: typeof chunks,
  getOrders: GetLegacyBookingsResponsesByChunks,
  adapter: Pick<KestBackendBookingAdapter, 'adapt' | 'adaptPlaceIds'>,
  getImages: GetPlaceImagesByPlaceIds,
  orderIds: number[],
  skipCache = false,
): Promise<Booking[]> {
  const orders: BookingOrder[] = [];
  const refusals: unknown[] = [];
  for (const ids of cut(orderIds, ORDERS_AT_ONCE)) {
    for (const answer of await getOrders(ids, skipCache)) {
      if (answer.status === 'fulfilled') {
        orders.push(answer.value.data.orders[0]);
      } else if (isRefusal(answer.reason)) {
        refusals.push(answer.reason);
      } else {
        throw answer.reason;
      }
    }
  }
  if (orders.length === 0 && refusals.length > 0) {
    // Those that are gone for good are no reason to try again.
    throw refusals.find((status) => status !== NotFound) ?? NotFound;
  }
  const list: BookingOrderList = { data: { orders, numberOfOrders: orders.length } };
  const images = await findImages(getImages, adapter.adaptPlaceIds(list), skipCache);
  return adapter.adapt(list, images);
}

/** The orders of the ids, as far as they can be had and shown: one that can't doesn't hide the other trips. */
export const legacyBookingsRepository: LegacyBookingsRepository = withDependencies(
  _legacyBookingsRepository,
  ServiceKeys.Chunks,
  ServiceKeys.GetLegacyBookingsResponsesByChunks,
  ServiceKeys.KestBackendBookingAdapter,
  ServiceKeys.GetPlaceImagesByPlaceIds,
);

export async function _tripsListRepository(
  getTripList: TripListService,
  getBookings: LegacyBookingsRepository,
  adaptTripList: AdaptTripList,
  getMergedTripList: TripMergedListService,
  adaptTripMergedList: AdaptTripMergedList,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  skipCache = false,
  upcomingOnly = false,
  requestId?: string,
  onMissing?: () => void,
): Promise<TripListItem[]> {
  const compare = (upcomingIds: number[], trips: TripListItem[]) => {
    if (upcomingIds.some((upcomingId) => !trips.some(({ id }) => id === upcomingId))) {
      onMissing?.();
    }
    return trips;
  };

  if (isFeatureFlagEnabled(FeatureFlagKey.TripsMerged)) {
    const merged = await getMergedTripList(skipCache, upcomingOnly, requestId ?? TripRequestId.TripsMerged);
    const upcoming = merged.response.data.filter((trip) => trip?.isUpcoming);
    return compare(
      upcoming.map(({ id }) => id),
      adaptTripMergedList(merged),
    );
  }

  const reply = await getTripList(skipCache, requestId ?? TripRequestId.Trips);
  const isUpcoming = ({ classification }: TripReply) => classification === TripClassificationEnum.ACTIVE;
  const trips = reply.data.trips.filter((trip) => trip && (!upcomingOnly || isUpcoming(trip)));
  const upcomingIds = trips.filter(isUpcoming).map(({ orderId }) => orderId);
  const bookings = await getBookings(
    trips.map(({ orderId }) => orderId),
    skipCache,
  ).catch((failure) => {
    // The only trip may have just been booked, and its order not be ready, or be long over, and its order gone.
    if (onMissing && (failure === NotFound || (upcomingIds.length > 0 && isRefusal(failure)))) {
      return [];
    }
    throw failure;
  });
  return compare(upcomingIds, adaptTripList({ data: { trips } }, bookings));
}

export const tripsListRepository: TripsListRepository = withDependencies(
  _tripsListRepository,
  ServiceKeys.TripListService,
  ServiceKeys.LegacyBookingsRepository,
  ServiceKeys.AdaptTripList,
  ServiceKeys.TripsMergedService,
  ServiceKeys.AdaptTripsMerged,
  ServiceKeys.IsFeatureFlagEnabled,
);

export async function _tripDetailsRepository(
  getBookings: LegacyBookingsRepository,
  adaptTripsDetails: AdaptTripsDetails,
  getTripDetails: TripDetailsService,
  orderIds: number[],
  skipCacheOfDetails = false,
  skipCacheOfOrders = false,
  requestId: string = TripRequestId.TripDetails,
): Promise<TripDetailsItem[]> {
  const bookings = await getBookings(orderIds, skipCacheOfOrders);
  const replies = await Promise.all(
    orderIds.map((orderId) => getTripDetails(orderId, skipCacheOfDetails, requestId)),
  );
  return adaptTripsDetails(bookings, replies);
}

export const tripDetailsRepository: TripDetailsRepository = withDependencies(
  _tripDetailsRepository,
  ServiceKeys.LegacyBookingsRepository,
  ServiceKeys.AdaptTripsDetails,
  ServiceKeys.TripDetailsService,
);

const flyingTypes: readonly string[] = [BookingProductType.Flight, BookingProductType.DynamicPackage];

export async function _boardingPassRepository(
  service: Pick<BookingService, 'getBoardingPassBase64Data'>,
  bookings: Booking[],
  skipCache = false,
): Promise<void> {
  const paths = bookings
    .filter(({ productType }) => flyingTypes.includes(productType))
    .flatMap(({ flight }) => flight?.legs ?? [])
    .flatMap(({ checkIn }) => checkIn.boardingPass?.passengers ?? [])
    .flatMap(({ boardingPassDocUrl }) => boardingPassDocUrl || []);
  await Promise.allSettled(paths.map((path) => service.getBoardingPassBase64Data(path, skipCache)));
}

/** Loads all boarding passes, so that they are on the device when there is no network at the gate. */
export const boardingPassRepository: BoardingPassRepository = withDependencies(
  _boardingPassRepository,
  ServiceKeys.KestBackendBookingService,
);
