import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { EncryptedAuthenticationTokenProvider } from '../../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import { RunCounter } from '../../../core/runCounter';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import { dateToUnixConverterLocal, unixDateGenerator } from '../../../core/services/dates/dateServices';
import type { bookingsStore } from '../../../core/stores/bookingsStore';
import { sessions } from '../../../core/user/session/sessions';
import type { TripListItem } from '../tripRecords';
import type { WidgetBookingsRepository } from '../widgets/widgetBookingsRepository';
import type {
  BoardingPassRepository,
  TripDetailsRepository,
  TripsListRepository,
} from './backEnd/repositories';
import { TripRequestId } from './backEnd/tripRequestId';
import type { GetTrips } from './getTrips';
import { logTripsFailure } from './logTripsFailure';

const runs = new RunCounter();
/** The trips whose order and details have been loaded once more since they are over. */
const updated = new Set<number>();

const isLastDayToCome = ({ startDate, endDate }: TripListItem): boolean =>
  unixDateGenerator.isSameOrAfterTodayInDays(
    dateToUnixConverterLocal.convertFromFullDate(endDate || startDate),
  );

export const _prefetchTrips = async function prefetchTrips(
  loadTrips: TripsListRepository,
  loadDetails: TripDetailsRepository,
  loadBoardingPasses: BoardingPassRepository,
  widgetBookings: Pick<WidgetBookingsRepository, 'save'>,
  analytics: Pick<Analytics, 'log' | 'setUserProperty'>,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  tokenProvider: Pick<EncryptedAuthenticationTokenProvider, 'get'>,
  showTrips: GetTrips,
  store: Pick<typeof bookingsStore, 'getState'>,
  skipCache = true,
): Promise<void> {
  const isLatest = runs.begin();
  const isSameSession = sessions.join();
  const isCurrent = () => isLatest() && isSameSession();
  // The merged list is kept as a whole: asked for less, it would leave the list on the screen as it was.
  const isMerged = isFeatureFlagEnabled(FeatureFlagKey.TripsMerged);
  let earlier: TripListItem[] = [];
  let documents: Promise<void> | undefined;

  async function load() {
    if (isMerged && skipCache) {
      earlier = await loadTrips(false, false, TripRequestId.BgTrips).catch(() => []);
    }
    const trips = await loadTrips(skipCache, !isMerged, TripRequestId.BgTrips);
    const upcoming = trips.filter(({ isUpcoming }) => isUpcoming);
    if (!isCurrent()) {
      return;
    }
    void analytics.setUserProperty('number_of_bookings', String(upcoming.length));
    const ids = upcoming.map(({ id }) => id);
    try {
      // They are for the device. The classic list has just brought the orders.
      await loadDetails(ids, skipCache, skipCache && isMerged, TripRequestId.BgTripDetails);
    } catch (failure) {
      // One trip without its details doesn't keep the boarding passes of all from the device.
      logTripsFailure(analytics, failure);
    }
    if (!isCurrent()) {
      return;
    }
    await widgetBookings.save(upcoming);
    documents = loadBoardingPasses(
      upcoming.map(({ legacy }) => legacy),
      skipCache,
    );
  }

  /** Without a network a trip that is over or cancelled would open as it was when it was still to come. */
  async function updateEnded() {
    const { data: shown = [] } = store.getState().tripList;
    const wasUpcoming = (id: number) => earlier.some((trip) => trip.id === id && trip.isUpcoming);
    const mayBeOutdated = (trip: TripListItem) =>
      trip.legacy.isUpcoming ||
      wasUpcoming(trip.id) ||
      // Cancelled: a pull of the list, or details that failed to load, leave a new order beside old details.
      isLastDayToCome(trip);
    const ids = shown
      .filter((trip) => !trip.isUpcoming && mayBeOutdated(trip))
      .map(({ id }) => id)
      .filter((id) => !updated.has(id));
    for (const id of ids) {
      if (!isCurrent()) {
        return;
      }
      try {
        await loadDetails([id], true, true, TripRequestId.BgTripDetails);
        updated.add(id);
      } catch (failure) {
        logTripsFailure(analytics, failure);
      }
    }
    if (ids.length > 0 && isCurrent()) {
      await showTrips();
    }
  }

  try {
    await load();
  } catch (failure) {
    logTripsFailure(analytics, failure);
  }
  if (isCurrent() && (await tokenProvider.get())) {
    // On a weak network what has just been booked doesn't wait for the documents of all trips.
    await showTrips();
    if (skipCache) {
      await updateEnded();
    }
  }
  await documents;
};

/**
 * Loads the upcoming trips with their details and boarding passes ahead, so that they are on the device when there
 * is no network, and then shows what is new.
 */
export const prefetchTrips: (skipCache?: boolean) => Promise<void> = withDependencies(
  atomicAction(_prefetchTrips),
  ServiceKeys.TripsListRepository,
  ServiceKeys.TripDetailsRepository,
  ServiceKeys.BoardingPassRepository,
  ServiceKeys.WidgetBookingsRepository,
  ServiceKeys.AnalyticsTrackerApi,
  ServiceKeys.IsFeatureFlagEnabled,
  ServiceKeys.AuthenticationTokenProvider,
  ServiceKeys.GetTrips,
  ServiceKeys.BookingStore,
);
