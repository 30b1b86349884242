import type { Hotel } from '../world/hotels';

/** What guests forgive for a lower price: a house at twice the price has to be so much better. */
const PRICE_WEIGHT = 8.6;
/** Most travellers look for something in the middle. */
const USUAL_STARS = 3.5;

/** The order in which hotels are recommended, on every list: liked by guests, worth the money, close to everything. */
const appealOf = ({ rating, stars, reviews, nightlyPrice, kilometresToCentre, city }: Hotel) =>
  rating * 10 +
  city.popularity / 4 -
  Math.log(nightlyPrice) * PRICE_WEIGHT -
  Math.abs(stars - USUAL_STARS) * 2 +
  Math.log(reviews) * 1.5 -
  kilometresToCentre * 1.5;

export const byAppeal = (one: Hotel, other: Hotel) => appealOf(other) - appealOf(one);
