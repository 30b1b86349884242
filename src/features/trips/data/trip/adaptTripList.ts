import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { Booking } from '../../bookingRecords';
import type { TripListItem } from '../../tripRecords';
import type { KestBackendSingleOrderAdapter } from '../order/kestBackendSingleOrderAdapter';
import { TripClassificationEnum, type TripListReply, type TripMergedListReply } from '../tripReplies';
import { adaptTripStatus } from './adaptTripStatus';

export type AdaptTripList = (reply: TripListReply, bookings: Booking[]) => TripListItem[];
export type AdaptTripMergedList = (reply: TripMergedListReply) => TripListItem[];

/** A trip is shown only together with its booking. */
export const adaptTripList: AdaptTripList = ({ data }, bookings) =>
  data.trips.flatMap((trip): TripListItem[] => {
    const legacy = bookings.find(({ id }) => id === trip.orderId);
    return legacy
      ? [
          {
            id: trip.orderId,
            destinationImageUrl: trip.destinationImageUrl,
            departureCity: trip.departureCity,
            arrivalCity: trip.destinationCity,
            status: adaptTripStatus(trip.status),
            startDate: trip.startJourneyDate,
            endDate: trip.endJourneyDate,
            amountOfTravellers: trip.infoPills?.travellersNumber ?? undefined,
            nights: trip.infoPills?.nightsNumber ?? undefined,
            legacy,
            isUpcoming: trip.classification === TripClassificationEnum.ACTIVE,
          },
        ]
      : [];
  });

export const _adaptTripMergedList = (
  orderAdapter: Pick<KestBackendSingleOrderAdapter, 'adapt'>,
  { response }: TripMergedListReply,
): TripListItem[] =>
  response.data.flatMap((trip) => {
    const legacy = orderAdapter.adapt(trip?.legacy);
    const amountOfTravellers = trip?.amountOfTravellers ?? undefined;
    return legacy ? [{ ...trip, status: trip.status ?? {}, amountOfTravellers, legacy }] : [];
  });

/** Each entry brings its raw order along. */
export const adaptTripMergedList: AdaptTripMergedList = withDependencies(
  _adaptTripMergedList,
  ServiceKeys.KestBackendSingleOrderAdapter,
);
