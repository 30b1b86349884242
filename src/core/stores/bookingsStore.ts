import type { Base64Document, TripDetailsItem, TripListItem } from '../../features/trips/tripRecords';
import { type ResourceRecord, resourceHelper } from '../resourceHelper';
import { createStore } from './createStore';

export type BookingsState = {
  tripList: ResourceRecord<TripListItem[]>;
  /** The back end names an upcoming trip that isn't in the list, because its order couldn't be loaded. */
  areTripsMissing: boolean;
  /** Milliseconds since 1970: see `expectOtherTrips`. */
  otherTripsExpectedSince?: number;
  /** The trip that is open. */
  tripsDetails: ResourceRecord<TripDetailsItem[]>;
  selectedBoardingDoc: ResourceRecord<Base64Document>;
  transferVoucher: ResourceRecord<Base64Document>;
  londonEyeTicket: ResourceRecord<Base64Document>;
};

export const initialState: BookingsState = {
  tripList: resourceHelper.get(),
  areTripsMissing: false,
  otherTripsExpectedSince: undefined,
  tripsDetails: resourceHelper.get(),
  selectedBoardingDoc: resourceHelper.get(),
  transferVoucher: resourceHelper.get(),
  londonEyeTicket: resourceHelper.get(),
};

export const bookingsStore = createStore(initialState);
