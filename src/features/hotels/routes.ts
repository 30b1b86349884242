import type { WebViewParameters } from '../../navigation/webViewParameters';
import type { RoomMealPlan } from './hotelDetailRecords';

/** The screens of this feature by route name, with their parameters. */
export type HotelRoutes = {
  HotelResults: undefined;
  HotelOpenResults: undefined;
  HotelFilters: undefined;
  HotelMapFilters: undefined;
  HotelOpenFilters: undefined;
  HotelMapScreen: undefined;
  HdpWebViewScreen: { webViewParams: WebViewParameters };
  HotelDetailsWebViewScreen: { webViewParams: WebViewParameters };
  HotelDetail: { shouldTrackHdp: boolean };
  HotelDetailMap: undefined;
  'HotelDetailGeneralI|nfo': undefined;
  HotelDetailPropertyFacilities: undefined;
  HotelDetailChooseRoom: undefined;
  HotelDetailRoomAmenities: { roomId: string };
  /** The rates of one room. */
  HotelDetailCancellationPolicyModal: { mealPlan: readonly RoomMealPlan[] };
};
