/*
 * Changes the dates or the travellers of the shown hotel in the store. Both actions write the new
 * search preferences and, through leaveSearch, cut the tie to the search that led here. They don't
 * load prices themselves; the caller has to ask for them afterwards.
 */
import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import type { TravellersRoom, UnixSeconds } from '../../../search/model/searchRecords';
import type { AdaptDatesForHotelDetail } from '../adapters/adaptDatesForHotelDetail';
import { pricingRuns } from './pricingRuns';

type DetailStore = Pick<typeof hotelDetailStore, 'getState' | 'setState'>;

/** The page no longer belongs to the search and the tap that led to it, and no price under way is true any more. */
function leaveSearch({ trackingIds }: ReturnType<DetailStore['getState']>) {
  // Starting a new run makes the isCurrent check of a running priceRooms fail, so an answer for
  // the old stay is dropped instead of stored.
  pricingRuns.begin();
  return { searchId: undefined, trackingIds: { ...trackingIds, clickId: undefined } };
}

export const _updateDatesForHotelDetail = function updateDatesForHotelDetail(
  adaptDates: AdaptDatesForHotelDetail,
  store: DetailStore,
  departureDate: UnixSeconds,
  returnDate: UnixSeconds,
  vtSubSource: string,
): void {
  const state = store.getState();
  const { hotelDetail, searchPreferences } = state;
  // Without a hotel there are no static data to adapt, and nothing changes, not even the
  // preferences.
  if (!hotelDetail.data) {
    return;
  }
  // The adapted dates are spread last so that they replace the old ones, while the other facts of
  // the hotel stay.
  const staticData = { ...hotelDetail.data.staticData, ...adaptDates(departureDate, returnDate) };
  store.setState({
    hotelDetail: hotelDetail.success({ ...hotelDetail.data, staticData }),
    searchPreferences: { ...searchPreferences, regularDates: { departureDate, returnDate }, vtSubSource },
    ...leaveSearch(state),
  });
};

export const updateDatesForHotelDetail: (
  departureDate: UnixSeconds,
  returnDate: UnixSeconds,
  vtSubSource: string,
) => void = withDependencies(
  atomicAction(_updateDatesForHotelDetail),
  ServiceKeys.AdaptDatesForHotelDetail,
  ServiceKeys.HotelDetailStore,
);

export const _updateRoomsForHotelDetail = function updateRoomsForHotelDetail(
  store: DetailStore,
  rooms: TravellersRoom[],
  vtSubSource: string,
): void {
  // Needs no loaded hotel, because the travellers are kept in the preferences alone.
  const state = store.getState();
  store.setState({
    searchPreferences: { ...state.searchPreferences, rooms, vtSubSource },
    ...leaveSearch(state),
  });
};

export const updateRoomsForHotelDetail: (rooms: TravellersRoom[], vtSubSource: string) => void =
  withDependencies(atomicAction(_updateRoomsForHotelDetail), ServiceKeys.HotelDetailStore);
