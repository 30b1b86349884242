import type { FastifyInstance } from 'fastify';
import type { Sandbox } from './state';

/** One back end of the company: adds its calls below the prefix under which it is registered. */
export type Domain = (app: FastifyInstance, options: { sandbox: Sandbox }) => Promise<void>;

/** Schema of a body that must hold these texts. */
export const textsIn = (...names: string[]) => ({
  body: {
    type: 'object',
    required: names,
    properties: Object.fromEntries(names.map((name) => [name, { type: 'string' }])),
  },
});
