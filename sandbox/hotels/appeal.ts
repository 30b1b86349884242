import type { Hotel } from '../world/hotels';

const EUROS_PER_POINT = 11;

/** The order in which hotels are recommended, on every list: liked by guests, worth the money, close to everything. */
const appealOf = ({ rating, reviews, nightlyPrice, kilometresToCentre, city }: Hotel) =>
  rating * 10 +
  city.popularity / 4 -
  nightlyPrice / EUROS_PER_POINT +
  Math.log(reviews) -
  kilometresToCentre * 1.5;

export const byAppeal = (one: Hotel, other: Hotel) => appealOf(other) - appealOf(one);
