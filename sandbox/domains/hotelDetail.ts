import type { Domain } from '../domain';

/** A hotel's own page. */
export const hotelDetail: Domain = async () => {};
