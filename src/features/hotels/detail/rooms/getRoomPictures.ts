import { type HotelDetailGalleryCarouselProps, ROOM_FALLBACK } from '../page/HotelDetailGalleryCarousel';

const SHOWN_PICTURES = 5;

/** The first pictures; a tap opens all of them. */
export const getRoomPictures = (images: readonly string[]): HotelDetailGalleryCarouselProps['gallery'] =>
  images.length > 0 ? images.slice(0, SHOWN_PICTURES) : ROOM_FALLBACK;
