/*
 * Joins four English tables into one flat object; on a duplicate key the later spread wins.
 */
import { ENLegacyFlight } from './legacyFlight';
import { ENLegacyHome } from './legacyHome';
import { ENLegacyHotel } from './legacyHotel';
import { ENLegacyTrips } from './legacyTrips';

export const ENLegacy = { ...ENLegacyFlight, ...ENLegacyHotel, ...ENLegacyHome, ...ENLegacyTrips };
