import type { Domain } from '../domain';
import { findTrip } from '../trips/findTrips';
import { bookingPage, checkInDocumentsPage, noBookingPage } from './bookingPage';
import { formats } from './paymentForm';
import { type OfId, sendPage } from './sendPage';
import { readSite, type Site } from './site';
import type { Query } from './stay';

/** The pages of a traveller's own trips. */
export const accountPages: Domain = async (app, { sandbox }) => {
  const ownTrip = ({ account }: Site, id: string) => account && findTrip(sandbox, account, id);

  app.get<OfId>('/account/orders/:id', async (request, reply) => {
    const site = readSite(request, sandbox);
    const trip = ownTrip(site, request.params.id);
    const order = sandbox.state.orders.find(request.params.id);
    return sendPage(reply, trip ? bookingPage(site, trip, order) : noBookingPage(site));
  });

  app.get<OfId>('/account/orders/:id/check-in', async (request, reply) => {
    const site = readSite(request, sandbox);
    const trip = ownTrip(site, request.params.id);
    const isSaved = trip !== undefined && sandbox.state.checkInDocuments.has(trip.id);
    return sendPage(reply, trip ? checkInDocumentsPage(site, trip, isSaved) : noBookingPage(site));
  });

  app.post<OfId & { Body: Query }>('/account/orders/:id/check-in', async (request, reply) => {
    const site = readSite(request, sandbox);
    const trip = ownTrip(site, request.params.id);
    const isValid = trip?.travellers.every((_, index) =>
      new RegExp(`^${formats.document}$`).test(request.body[`document${index + 1}`]?.trim() ?? ''),
    );
    if (trip && isValid) {
      sandbox.state.checkInDocuments.add(trip.id);
    }
    return sendPage(reply, trip ? checkInDocumentsPage(site, trip, Boolean(isValid)) : noBookingPage(site));
  });
};
