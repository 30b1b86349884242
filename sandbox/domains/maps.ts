import type { Domain } from '../domain';
import { cityStyle } from '../map/style';
import { drawTile, FINEST } from '../map/tiles';

interface TileCall {
  Params: { zoom: number; column: number; row: number };
}

const place = { type: 'integer', minimum: 0, maximum: 2 ** FINEST - 1 };
const tile = {
  params: {
    type: 'object',
    properties: { zoom: { type: 'integer', minimum: 0, maximum: FINEST }, column: place, row: place },
  },
};

/** The map of every city: how it looks, and its tiles. */
export const maps: Domain = async (app) => {
  app.get('/styles/city/style.json', async () => cityStyle);

  app.get<TileCall>('/tiles/city/:zoom/:column/:row.pbf', { schema: tile }, async ({ params }, reply) => {
    const { zoom, column, row } = params;
    return reply
      .type('application/x-protobuf')
      .header('cache-control', 'public, max-age=86400')
      .send(drawTile(zoom, column, row));
  });
};
