import type { Base64Document, TripDetailsItem, TripListItem } from '../../features/trips/tripRecords';
import { type ResourceRecord, resourceHelper } from '../resourceHelper';
import { createStore } from './createStore';

export type BookingsState = {
  tripList: ResourceRecord<TripListItem[]>;
  /** The trips opened so far. */
  tripsDetails: ResourceRecord<TripDetailsItem[]>;
  selectedBoardingDoc: ResourceRecord<Base64Document>;
  transferVoucher: ResourceRecord<Base64Document>;
  londonEyeTicket: ResourceRecord<Base64Document>;
};

export const initialState: BookingsState = {
  tripList: resourceHelper.get(),
  tripsDetails: resourceHelper.get(),
  selectedBoardingDoc: resourceHelper.get(),
  transferVoucher: resourceHelper.get(),
  londonEyeTicket: resourceHelper.get(),
};

export const bookingsStore = createStore(initialState);
