/** A new request under an id cancels the one that still runs under it. The background has ids of its own. */
export const TripRequestId = {
  BgTrips: 'bgTripList',
  /** Followed by the order's id. */
  BgTripDetails: 'bgTripDetails',
  Trips: 'tripList',
  TripsMerged: 'tripsMerged',
  /** Followed by the order's id. */
  TripDetails: 'tripDetails',
} as const;
export type TripRequestId = (typeof TripRequestId)[keyof typeof TripRequestId];
