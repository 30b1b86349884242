import { PTLegacyFlight } from './legacyFlight';
import { PTLegacyHome } from './legacyHome';
import { PTLegacyHotel } from './legacyHotel';
import { PTLegacyTrips } from './legacyTrips';

export const PTLegacy = { ...PTLegacyFlight, ...PTLegacyHotel, ...PTLegacyHome, ...PTLegacyTrips };
