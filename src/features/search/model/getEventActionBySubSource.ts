import { TrackingSubsources } from '../../../core/stores/trackingSubsources';

const eventActions: Readonly<Partial<Record<string, string>>> = {
  [TrackingSubsources.InspirationalSearch]: 'get_inspired',
  [TrackingSubsources.RS_DPSearch]: 'recent_searches',
  [TrackingSubsources.RS_HotelSearch]: 'recent_searches',
  [TrackingSubsources.RS_FlightSearch]: 'recent_searches',
  [TrackingSubsources.DailyDeals]: 'daily_offer_tap',
};

/** How analytics names the way in which a search was started, where it has a name. */
export function getEventActionBySubSource(subSource?: string): string | undefined {
  return eventActions[subSource ?? ''];
}
