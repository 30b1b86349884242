import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { TripListService, TripMergedListService } from './backEnd/tripServices';

export type IsBookingNamed = (bookingId: number) => Promise<boolean>;

/** Leaves the lists that load meanwhile alone. */
const REQUEST_ID = 'tripListForBooking';

export async function _isBookingNamed(
  getTripList: TripListService,
  getMergedTripList: TripMergedListService,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  bookingId: number,
): Promise<boolean> {
  if (isFeatureFlagEnabled(FeatureFlagKey.TripsMerged)) {
    const { response } = await getMergedTripList(true, false, REQUEST_ID);
    return response.data.some((trip) => trip?.id === bookingId);
  }
  const { data } = await getTripList(true, REQUEST_ID);
  return data.trips.some((trip) => trip?.orderId === bookingId);
}

/** Whether the back end knows the booking as one of this traveller, also when it can't give its order now. */
export const isBookingNamed: IsBookingNamed = withDependencies(
  _isBookingNamed,
  ServiceKeys.TripListService,
  ServiceKeys.TripsMergedService,
  ServiceKeys.IsFeatureFlagEnabled,
);
