import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import type { HasSpecificConsentsInStore } from '../../../core/services/consent/hasSpecificConsentsInStore';
import type { TrackCrmEvent } from '../../consent/crm/trackCrmEvent';
import type { FlightSearchPreferences } from '../../search/model/searchRecords';
import { getPlaceName } from '../getPlaceName';
import type { AdaptQueryFromFlightSearchPreferences } from '../links/adaptQueryFromFlightSearchPreferences';
import type { FlightDeeplinkQuery } from '../links/flightDeeplinkQuery';

export type TrackCrmFlightSearchEvent = (
  searchId?: string,
  preferences?: FlightSearchPreferences,
) => Promise<void>;

export const _trackCrmFlightSearchEvent = async function trackCrmFlightSearchEvent(
  adaptQuery: AdaptQueryFromFlightSearchPreferences,
  buildFlightResultParams: (query: FlightDeeplinkQuery) => string,
  trackCrmEvent: TrackCrmEvent,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  hasConsents: HasSpecificConsentsInStore,
  searchId?: string,
  preferences?: FlightSearchPreferences,
): Promise<void> {
  if (!hasConsents([ConsentType.Personalization]) || !isFeatureFlagEnabled(FeatureFlagKey.SearchAbandoned)) {
    return;
  }
  const query = adaptQuery(searchId ?? null, preferences);
  if (!query || !preferences?.destination) {
    throw new Error('Invalid flight query');
  }
  await trackCrmEvent('flight_search', {
    af_deep_link_sub1: buildFlightResultParams(query),
    destination: getPlaceName(preferences.destination),
  });
};

/** Lets the company remind travellers who allow it of a search that they left. */
export const trackCrmFlightSearchEvent: TrackCrmFlightSearchEvent = withDependencies(
  atomicAction(_trackCrmFlightSearchEvent),
  ServiceKeys.AdaptQueryFromFlightSearchPreferences,
  ServiceKeys.BuildFlightResultParams,
  ServiceKeys.TrackCrmEvent,
  ServiceKeys.IsFeatureFlagEnabled,
  ServiceKeys.HasSpecificConsentsInStore,
);
