import type { FastifyReply } from 'fastify';
import { boardingPass } from '../documents/boardingPass';
import { attractionTickets, transferVoucher } from '../documents/vouchers';
import type { Domain } from '../domain';
import { accountOf, onlySignedIn } from '../identity/signedIn';
import { departureOf, firstFlight } from '../trips/bookedTrip';
import { findTrip } from '../trips/findTrips';

interface OfTrip {
  Params: { id: string };
}
interface OfPassenger {
  Params: { id: string; day: string; way: string; traveller: string };
}

function sendPdf(reply: FastifyReply, name: string, file: Buffer | undefined) {
  return file
    ? reply.type('application/pdf').header('fileName', `${name}.pdf`).send(file)
    : reply.code(404).send({ errors: [{ code: 'UNKNOWN_DOCUMENT' }] });
}

/** Boarding passes, vouchers and tickets: real files, for the travellers they belong to. */
export const travelDocuments: Domain = async (app, { sandbox }) => {
  onlySignedIn(app, sandbox);
  const find = (request: Parameters<typeof accountOf>[0], id: string) =>
    findTrip(sandbox, accountOf(request), id);

  app.get<OfPassenger>('/boarding-passes/:id/:day/:way/:traveller', async (request, reply) => {
    const { id, day, way: wayNumber, traveller } = request.params;
    const trip = find(request, id);
    const way = trip?.ways[Number(wayNumber) - 1];
    const person = trip?.travellers[Number(traveller) - 1];
    if (
      !trip ||
      !way ||
      !person ||
      person.type === 'INFANT' ||
      !departureOf(firstFlight(way)).startsWith(day)
    ) {
      return sendPdf(reply, '', undefined);
    }
    const name = `Boarding pass ${person.firstName} ${person.lastName}`
      .normalize('NFD')
      .replace(/[^ -~]/g, '');
    return sendPdf(reply, name, boardingPass(trip, way, Number(traveller) - 1));
  });

  app.get<OfTrip>('/vouchers/transfer/:id/:day', async (request, reply) => {
    const trip = find(request, request.params.id);
    return sendPdf(reply, 'Transfer voucher', trip?.services.transfer ? transferVoucher(trip) : undefined);
  });

  app.get<OfTrip>('/tickets/orders/:id/londoneye', async (request, reply) => {
    const trip = find(request, request.params.id);
    return sendPdf(reply, 'London Eye tickets', trip?.services.tickets ? attractionTickets(trip) : undefined);
  });
};
