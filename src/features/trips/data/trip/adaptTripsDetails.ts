import { adaptReadable } from '../../../../core/adaptReadable';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { Booking } from '../../bookingRecords';
import type { TripDetailsItem } from '../../tripRecords';
import type { TripDetailsReply } from '../tripReplies';
import type { AdaptItinerary } from './adaptItinerary';
import type { AdaptSummary } from './adaptSummary';
import type { AdaptTripNotification } from './adaptTripNotification';
import { adaptTripStatus } from './adaptTripStatus';

export type AdaptTripsDetails = (bookings: Booking[], replies: TripDetailsReply[]) => TripDetailsItem[];

const CHECK_STATUS = 'app.my_bookings.timeline_banner.check_status.text';

export const _adaptTripsDetails = (
  adaptItinerary: AdaptItinerary,
  adaptNotification: AdaptTripNotification,
  adaptSummary: AdaptSummary,
  bookings: Booking[],
  replies: TripDetailsReply[],
): TripDetailsItem[] => {
  const adapt = (reply: TripDetailsReply): TripDetailsItem[] => {
    const { orderId, status, products, summary, future } = reply.data;
    const legacy = bookings.find(({ id }) => id === orderId);
    const { label = CHECK_STATUS, severity } = adaptTripStatus(status);
    return legacy
      ? [
          {
            orderId,
            status: { label, severity },
            itineraries: products.itineraries.map(adaptItinerary),
            legacy,
            notification: adaptNotification(reply),
            summary: adaptSummary(summary),
            isUpcoming: future,
          },
        ]
      : [];
  };
  // One trip that can't be read must not keep the documents of the others from the device.
  return adaptReadable(replies, adapt, 'adaptTripsDetails').flat();
};

/** Every screen of a trip reads its booking: a trip without one is left out. */
export const adaptTripsDetails: AdaptTripsDetails = withDependencies(
  _adaptTripsDetails,
  ServiceKeys.AdaptItinerary,
  ServiceKeys.AdaptTripNotification,
  ServiceKeys.AdaptSummary,
);
