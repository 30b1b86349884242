import type { WebViewParameters } from '../../navigation/webViewParameters';

/** The screens of this feature by route name, with their parameters. */
export type HotelRoutes = {
  HdpWebViewScreen: { webViewParams: WebViewParameters };
  HotelDetailsWebViewScreen: { webViewParams: WebViewParameters };
  HotelDetail: { shouldTrackHdp: boolean };
  HotelDetailMap: undefined;
  'HotelDetailGeneralI|nfo': undefined;
  HotelDetailPropertyFacilities: undefined;
  HotelDetailChooseRoom: undefined;
  HotelDetailRoomAmenities: { roomId: string };
  /** The rates of one room. */
  HotelDetailCancellationPolicyModal: { mealPlan: readonly object[] };
};
