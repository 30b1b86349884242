import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { useFeatureFlag } from '../../../core/config/featureFlags/useFeatureFlag';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import type { TripListItem } from '../../trips/tripRecords';

export type HelpOffer = {
  hasChat: boolean;
  canFindBookings: boolean;
  trips: readonly TripListItem[];
  /** The traveller says which trip the chat is about, or finds that it couldn't be loaded. */
  hasChoice: boolean;
};

/** What help with booked trips depends on. */
export function useHelpOffer(): HelpOffer {
  const trips = bookingsStore((state) => state.tripList.data) ?? [];
  const areTripsMissing = bookingsStore((state) => state.areTripsMissing);
  return {
    hasChat: useFeatureFlag(FeatureFlagKey.IsChatEligible),
    canFindBookings: useFeatureFlag(FeatureFlagKey.IsCantFindMyBookingEnabled),
    trips,
    hasChoice: trips.length > 1 || areTripsMissing,
  };
}
