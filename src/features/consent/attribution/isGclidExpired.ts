import { unixDateGenerator } from '../../../core/services/dates/dateServices';

const LIFETIME_IN_DAYS = 90;
const SECONDS_OF_A_DAY = 86_400;

export function isGclidExpired(
  storedSince: number | undefined,
  dates: { now(): number } = unixDateGenerator,
) {
  return storedSince !== undefined && (dates.now() - storedSince) / SECONDS_OF_A_DAY > LIFETIME_IN_DAYS;
}
