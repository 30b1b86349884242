import { TargetSizeType } from '../../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { GalleryNavigationHelper } from '../../../../navigation/helpers/galleryNavigationHelper';
import { buildGalleryImages } from '../../../gallery/buildGalleryImages';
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
