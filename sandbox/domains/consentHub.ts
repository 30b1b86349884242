import type { Domain } from '../domain';

const decision = { enum: ['GRANTED', 'DENIED'] };

/** A choice may come without "clientId": not every one was made when the installation had an id. */
const clientConsent = {
  body: {
    type: 'object',
    required: [
      'specialNeedsRequired',
      'language',
      'touchPoint',
      'brand',
      'country',
      'actionPoints',
      'externalId',
    ],
    properties: {
      actionPoints: {
        type: 'array',
        minItems: 1,
        items: {
          type: 'object',
          required: ['timestamp', 'action', 'status', 'subConsents'],
          properties: {
            timestamp: { type: 'string', format: 'date-time' },
            status: decision,
            subConsents: { type: 'object', additionalProperties: decision },
          },
        },
      },
    },
  },
};

/** The company's record of what travellers agreed to. */
export const consentHub: Domain = async (app, { sandbox }) => {
  app.post('/consent-hub/v2/client/consent', { schema: clientConsent }, async (request, reply) => {
    sandbox.keepConsent(request.body);
    return reply.code(201).send({});
  });
};
