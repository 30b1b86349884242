import { useMemo } from 'react';
import { TargetSizeType } from '../../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { VelamaskHotelImageSize } from '../../cards/VelamaskHotelImage';
import { HotelDetailGalleryCarousel, ROOM_FALLBACK } from '../page/HotelDetailGalleryCarousel';

const SHOWN_PICTURES = 5;

type Props = { images: readonly string[]; height: number; isVelamaskHotel: boolean; onPress: () => void };

/** The first pictures of a room; a tap opens all of them. */
export function RoomGallery({ images, height, isVelamaskHotel, onPress }: Props) {
  // The same list as long as the room has the same pictures: another list is fetched anew.
  const gallery = useMemo(
    () => (images.length > 0 ? images.slice(0, SHOWN_PICTURES) : ROOM_FALLBACK),
    [images],
  );
  return (
    <HotelDetailGalleryCarousel
      gallery={gallery}
      targetSizeType={TargetSizeType.CARD}
      dynamicImageCount={images.length}
      imagesHeight={height}
      isVelamaskHotel={isVelamaskHotel}
      velaMaskHotelImageSize={VelamaskHotelImageSize.Regular}
      withRoundedCorners
      onPress={onPress}
    />
  );
}
