import { GalleryNavigationHelper } from '../../../../navigation/helpers/galleryNavigationHelper';
import { buildGalleryImages } from '../../../gallery/buildGalleryImages';
import type { BookingHotel } from '../../bookingRecords';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventAction,
  BookingTrackingEventLabel,
  BookingTrackingEventName,
} from '../../bookingTracking';

/** Shows the pictures of a booked hotel. */
export function openHotelGallery(bookingId: number, { images, name = '' }: BookingHotel): void {
  const eventParams = {
    booking_id: String(bookingId),
    app_screen_name: BookingTrackingAppScreen.BookingHotelImageGallery,
  };
  GalleryNavigationHelper.navigateToGalleryScreen(
    buildGalleryImages(images.flatMap(({ url }) => url ?? [])),
    name,
    undefined,
    undefined,
    {
      mountEvent: { eventName: BookingTrackingEventName.HotelGalleryShown, eventParams },
      closeEvent: {
        eventName: BookingTrackingEventName.HotelGalleryCta,
        eventParams: {
          ...eventParams,
          event_action: BookingTrackingEventAction.Click,
          event_label: BookingTrackingEventLabel.Close,
        },
      },
    },
  );
}
