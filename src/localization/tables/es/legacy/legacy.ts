/*
 * Joins four Spanish tables into one flat object, in the same spread order as English.
 */
import { ESLegacyFlight } from './legacyFlight';
import { ESLegacyHome } from './legacyHome';
import { ESLegacyHotel } from './legacyHotel';
import { ESLegacyTrips } from './legacyTrips';

export const ESLegacy = { ...ESLegacyFlight, ...ESLegacyHotel, ...ESLegacyHome, ...ESLegacyTrips };
