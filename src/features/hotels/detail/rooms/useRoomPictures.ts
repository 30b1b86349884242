import { useMemo } from 'react';
import { type HotelDetailGalleryCarouselProps, ROOM_FALLBACK } from '../page/HotelDetailGalleryCarousel';

const SHOWN_PICTURES = 5;

/**
 * The first pictures; a tap opens all of them. They stay the same list as long as the room has the same ones: another
 * list is fetched anew.
 */
export const useRoomPictures = (images: readonly string[]): HotelDetailGalleryCarouselProps['gallery'] =>
  useMemo(() => (images.length > 0 ? images.slice(0, SHOWN_PICTURES) : ROOM_FALLBACK), [images]);
