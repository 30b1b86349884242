import { TargetSizeType } from '../../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { buildGalleryImages } from '../../../gallery/buildGalleryImages';
import { GalleryNavigationHelper } from '../../../gallery/galleryNavigationHelper';
import { getHotelDetailModalScreenTrackingProps } from '../tracking/getHotelDetailModalScreenTrackingProps';
import { HotelDetailEventActions, HotelDetailScreenNames } from '../tracking/hotelDetailEvents';

/** All pictures of a room. */
export const openRoomGallery = (images: readonly string[], roomName: string): void =>
  GalleryNavigationHelper.navigateToGalleryScreen(
    buildGalleryImages(images),
    roomName,
    TargetSizeType.CARD,
    undefined,
    getHotelDetailModalScreenTrackingProps(
      HotelDetailScreenNames.RoomSelection,
      HotelDetailEventActions.RoomGallery,
    ),
  );
