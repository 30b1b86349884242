/*
 * Joins four German parts into one object; on a repeated key, the later spread wins.
 */
import { DELegacyFlight } from './legacyFlight';
import { DELegacyHome } from './legacyHome';
import { DELegacyHotel } from './legacyHotel';
import { DELegacyTrips } from './legacyTrips';

export const DELegacy = { ...DELegacyFlight, ...DELegacyHotel, ...DELegacyHome, ...DELegacyTrips };
