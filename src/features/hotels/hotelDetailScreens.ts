import { lazyScreen } from '../../navigation/lazyScreen';

export const HotelDetail = lazyScreen(() => import('./detail/page/HotelDetailScreen'));
export const ChooseRoom = lazyScreen(() => import('./detail/rooms/ChooseRoomScreen'));
export const HotelDetailMap = lazyScreen(() => import('./detail/map/HotelDetailMapScreen'));
export const GeneralInfo = lazyScreen(() => import('./detail/sections/HotelDetailGeneralInfoScreen'));
export const Facilities = lazyScreen(() => import('./detail/sections/HotelDetailFacilitiesScreen'));
export const RoomAmenities = lazyScreen(() => import('./detail/rooms/RoomAmenitiesScreen'));
export const CancellationPolicy = lazyScreen(() => import('./detail/rooms/CancellationPolicyModal'));

/** Fetches a hotel's page while the traveller looks at a list of hotels, so that a tap shows it at once. */
export async function preloadHotelDetail(): Promise<void> {
  // A screen that can't be fetched now is fetched when it is opened.
  await Promise.allSettled([HotelDetail.preload(), ChooseRoom.preload()]);
}
