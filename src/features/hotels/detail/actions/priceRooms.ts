/*
 * Fetches room prices for the shown hotel and stay, stores the outcome and reports it to
 * analytics. The caller passes its tools and the ids to adopt, which may differ between success
 * and failure. Both outcomes run through one inner function, so store, search tracking and screen
 * tracking stay in the same order. A run that has been replaced meanwhile neither stores nor
 * reports anything.
 */
import { isRecord } from '../../../../core/isRecord';
import { isCancelled } from '../../../../core/networking/client/isCancelled';
import { NetworkingClientErrorCodes } from '../../../../core/networking/client/networkingClientErrorCodes';
import type { HotelDetailState, hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import type { getSanitizedHotelSearchPreferences } from '../../../search/model/getSanitizedHotelSearchPreferences';
import { SearchProductType } from '../../../search/model/searchVocabulary';
import type { SearchTrackingHelper } from '../../../search/tracking/searchTrackingHelper';
import type { GetRoomsPricingRepository, RoomsPricingFailure } from '../backEnd/getRoomsPricing';
import { HotelDetailRequestId, HotelDetailRoomPricingError } from '../backEnd/hotelDetailRequests';
import type { HotelDetailTrackingHelper } from '../tracking/hotelDetailTrackingHelper';
import { pricingRuns } from './pricingRuns';

const SUCCESS = 200;

type TrackingIds = HotelDetailState['trackingIds'];

export type PricingTools = {
  getRoomsPricing: GetRoomsPricingRepository;
  getTracking: HotelDetailTrackingHelper;
  searchTracking: Pick<SearchTrackingHelper, 'trackHdpSearch' | 'trackHdpSearchResponse'>;
  sanitize: (
    preferences: HotelDetailState['searchPreferences'],
  ) => ReturnType<typeof getSanitizedHotelSearchPreferences>;
  store: Pick<typeof hotelDetailStore, 'getState' | 'setState'>;
};

/**
 * Settles what differs between callers: the search id to report under, whether the search is
 * tracked, and the new ids.
 */
type Pricing = {
  appSearchId: string;
  tracksSearch: boolean;
  /** What analytics call the page from now on. */
  newIds: { afterSuccess: Partial<TrackingIds>; afterFailure: Partial<TrackingIds> };
};

/** A failure of the repository tells why; anything else is a failure without a reason. */
const readFailure = (failure: unknown): Partial<RoomsPricingFailure> => (isRecord(failure) ? failure : {});

/** Asks what the rooms of the shown hotel cost for the chosen stay. Until the answer comes, the old rooms stay. */
export async function priceRooms(
  { getRoomsPricing, getTracking, searchTracking, sanitize, store }: PricingTools,
  { appSearchId, tracksSearch, newIds }: Pricing,
): Promise<void> {
  const { hotelDetail, rooms, searchPreferences, searchId } = store.getState();
  // Throws before a run begins or the store changes, so a running pricing is not disturbed. The
  // caller sees a rejected promise.
  if (!hotelDetail.data) {
    throw new Error('There is no hotel to price');
  }
  const { id, departureDate, returnDate, nights } = hotelDetail.data.staticData;
  // Outdates an earlier pricing, whose answer is then ignored even if it arrives last.
  const isCurrent = pricingRuns.begin();
  const loading = rooms.load();
  store.setState({ rooms: loading });
  if (tracksSearch) {
    searchTracking.trackHdpSearch(SearchProductType.hotel, sanitize(searchPreferences), appSearchId);
  }

  const finish = (responseCode: number, outcome: Partial<HotelDetailState>, ids: Partial<TrackingIds>) => {
    // The ids of now, not those of the beginning: a change of dates meanwhile has forgotten the tap on the card.
    const trackingIds = { ...store.getState().trackingIds, ...ids, responseCode };
    // The ids are stored before the calls below. On failure the outcome holds no pricingId, so the
    // previous one stays in the store.
    store.setState({ ...outcome, trackingIds });
    if (tracksSearch) {
      // Reports the search id read at the start, which is the one the request was made with.
      searchTracking.trackHdpSearchResponse(appSearchId, { searchId, responseCode });
    }
    getTracking().logDetailScreenShown();
  };

  try {
    const { roomsData, pricingId } = await getRoomsPricing({
      hotelId: id,
      departureDate,
      returnDate,
      nights,
      rooms: searchPreferences.rooms,
      searchId,
      createPricingId: HotelDetailRequestId.CreatePricing,
      getPricingId: HotelDetailRequestId.GetPricing,
    });
    if (isCurrent()) {
      finish(SUCCESS, { rooms: loading.success(roomsData), pricingId }, newIds.afterSuccess);
    }
  } catch (failure) {
    // A cancelled request is no failure to the user, so it sets no error and isn't reported.
    if (isCurrent() && !isCancelled(failure)) {
      // The defaults fill in for whatever is undefined: a plain Error without these fields gives
      // Generic and Unknown, while a repository failure keeps its own error and status.
      const { error = HotelDetailRoomPricingError.Generic, status = NetworkingClientErrorCodes.Unknown } =
        readFailure(failure);
      finish(status, { rooms: loading.failure(error) }, newIds.afterFailure);
    }
  }
}
