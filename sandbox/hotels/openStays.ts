import { addDays, type Query, type Stay, today, toTime } from '../pages/stay';
import type { City } from '../world/cities';
import { randomFor } from '../world/random';

const DAY = 86_400_000;
const SOONEST = 8;
const LATEST = 75;
const FRIDAY = 5;

/** Whoever is free to leave at any time gets other days in each city. */
export function chooseDates(stay: Stay, { datefrom = '', dateto = '' }: Query, city: City): Stay {
  const range = /^T,(\d+),(\d+)$/.exec(dateto);
  if (!range && dateto !== 'W') {
    return stay;
  }
  const random = randomFor('open dates', city.id, datefrom, dateto);
  const [fewest, most] = range ? range.slice(1).map(Number) : [2, 2];
  const nights = random.whole(Math.max(1, fewest), Math.max(1, fewest, most));
  const [first, last] = datefrom.split(',').map(toTime);
  const soonest = toTime(today()) + SOONEST * DAY;
  const earliest = Math.max(first || 0, soonest);
  const latest = last > earliest ? last : earliest + LATEST * DAY;
  const chosen = random.between(earliest, latest);
  const friday = chosen + ((FRIDAY - new Date(chosen).getUTCDay() + 7) % 7) * DAY;
  const from = new Date(friday > latest ? chosen : friday).toISOString().slice(0, 10);
  return { ...stay, from, to: addDays(from, nights), nights };
}
