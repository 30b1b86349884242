import { ITLegacyFlight } from './legacyFlight';
import { ITLegacyHome } from './legacyHome';
import { ITLegacyHotel } from './legacyHotel';
import { ITLegacyTrips } from './legacyTrips';

export const ITLegacy = { ...ITLegacyFlight, ...ITLegacyHotel, ...ITLegacyHome, ...ITLegacyTrips };
