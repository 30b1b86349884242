import type { Domain } from '../domain';
import { hotelDetail } from './hotelDetail';
import { hotelSearch } from './hotelSearch';
import { maps } from './maps';

/** From the search for a hotel, with its map, to the room that somebody wants to book. */
export const hotels: Domain = async (app, { sandbox }) => {
  await app.register(hotelSearch, { sandbox });
  await app.register(hotelDetail, { sandbox });
  await app.register(maps, { sandbox });
};
