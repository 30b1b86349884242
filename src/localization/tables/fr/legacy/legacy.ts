import { FRLegacyFlight } from './legacyFlight';
import { FRLegacyHome } from './legacyHome';
import { FRLegacyHotel } from './legacyHotel';
import { FRLegacyTrips } from './legacyTrips';

export const FRLegacy = { ...FRLegacyFlight, ...FRLegacyHotel, ...FRLegacyHome, ...FRLegacyTrips };
