import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { useFeatureFlag } from '../../../core/config/featureFlags/useFeatureFlag';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import type { TripListItem } from '../../trips/tripRecords';

export type HelpOffer = { hasChat: boolean; canFindBookings: boolean; trips: readonly TripListItem[] };

/** What help with booked trips depends on. */
export const useHelpOffer = (): HelpOffer => ({
  hasChat: useFeatureFlag(FeatureFlagKey.IsChatEligible),
  canFindBookings: useFeatureFlag(FeatureFlagKey.IsCantFindMyBookingEnabled),
  trips: bookingsStore((state) => state.tripList.data) ?? [],
});
