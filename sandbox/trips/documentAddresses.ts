import { Hosts, SecureSites } from '../../src/core/config/hosts';
import type { Way } from '../flights/ways';
import { type BookedTrip, departureOf, firstFlight, startOf } from './bookedTrip';

const ACCOUNT_BACK_END = '/kest-be/api/v1';

/** The brand's site of the market where the trip was booked. */
const secureSiteOf = ({ language }: BookedTrip) =>
  Object.entries(SecureSites).find(([market]) => market === language)?.[1] ?? SecureSites.en;

/** Where travellers tell what a check-in asks for. */
export const checkInDocumentsPage = (trip: BookedTrip) =>
  `${secureSiteOf(trip)}/account/orders/${trip.id}/check-in`;

/** Whole addresses, for documents that an order names so. */
export const ticketsAddress = (trip: BookedTrip) =>
  Hosts.mobileApi + ACCOUNT_BACK_END + documentPath.tickets(trip);
export const voucherAddress = (trip: BookedTrip) =>
  secureSiteOf(trip) + ACCOUNT_BACK_END + documentPath.voucher(trip);

/** Paths below the account back end. Phones keep documents for years, so another day makes another path. */
export const documentPath = {
  boardingPass: ({ id }: BookedTrip, way: Way, index: number, traveller: number) =>
    `/boarding-passes/${id}/${departureOf(firstFlight(way)).slice(0, 10)}/${index + 1}/${traveller + 1}`,
  voucher: (trip: BookedTrip) => `/vouchers/transfer/${trip.id}/${startOf(trip).slice(0, 10)}`,
  tickets: ({ id }: BookedTrip) => `/tickets/orders/${id}/londoneye`,
};
