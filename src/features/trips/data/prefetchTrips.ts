import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { EncryptedAuthenticationTokenProvider } from '../../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import { RunCounter } from '../../../core/runCounter';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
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
import { updateEndedTrips } from './updateEndedTrips';

const runs = new RunCounter();

export const _prefetchTrips = async function prefetchTrips(
  loadTrips: TripsListRepository,
  loadDetails: TripDetailsRepository,
  loadBoardingPasses: BoardingPassRepository,
  widgetBookings: Pick<WidgetBookingsRepository, 'save'>,
  analytics: Pick<Analytics, 'log' | 'setUserProperty'>,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  tokenProvider: Pick<EncryptedAuthenticationTokenProvider, 'get'>,
  showTrips: GetTrips,
  skipCache = true,
  updateEnded = updateEndedTrips,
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

  try {
    await load();
  } catch (failure) {
    logTripsFailure(analytics, failure);
  }
  if (isCurrent() && (await tokenProvider.get())) {
    // On a weak network what has just been booked doesn't wait for the documents of all trips.
    await showTrips();
    if (skipCache) {
      await updateEnded(earlier);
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
);
