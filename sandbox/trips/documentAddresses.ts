import { Hosts, SecureSites } from '../../src/core/config/hosts';
import type { Way } from '../flights/ways';
import { type BookedTrip, departureOf, firstFlight, startOf } from './bookedTrip';

const ACCOUNT_BACK_END = `${Hosts.mobileApi}/kest-be/api/v1`;

/** Where travellers tell what a check-in asks for. */
export const checkInDocumentsPage = ({ id, language }: BookedTrip) => {
  const site = Object.entries(SecureSites).find(([market]) => market === language)?.[1] ?? SecureSites.en;
  return `${site}/account/orders/${id}/check-in`;
};

/** Whole addresses, for documents that an order names so. */
export const documentAddress = (path: string) => ACCOUNT_BACK_END + path;

/** Paths below the account back end. Phones keep documents for years, so another day makes another path. */
export const documentPath = {
  boardingPass: ({ id }: BookedTrip, way: Way, index: number, traveller: number) =>
    `/boarding-passes/${id}/${departureOf(firstFlight(way)).slice(0, 10)}/${index + 1}/${traveller + 1}`,
  voucher: (trip: BookedTrip) => `/vouchers/transfer/${trip.id}/${startOf(trip).slice(0, 10)}`,
  tickets: ({ id }: BookedTrip) => `/tickets/orders/${id}/londoneye`,
};
