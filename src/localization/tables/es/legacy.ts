/*
 * Gathers the Spanish section tables and hands them to mergeLegacy, whose result is the legacy
 * half of the Spanish texts.
 */
import { mergeLegacy } from '../mergeLegacy';
import { ESAccount } from './legacy/account';
import { ESBookings } from './legacy/bookings';
import { ESCalendar } from './legacy/calendar';
import { ESCheckout } from './legacy/checkout';
import { ESConsent } from './legacy/consent';
import { ESFlightFunnel } from './legacy/flightFunnel';
import { ESGames } from './legacy/games';
import { ESGeneral } from './legacy/general';
import { ESHome } from './legacy/home';
import { ESLegacy } from './legacy/legacy';
import { ESOriginDestination } from './legacy/originDestination';
import { ESSearch } from './legacy/search';

/**
 * The property names label the sections and match those in the French call. A new section table
 * has no effect here until it is imported and listed.
 */
export const Spanish = mergeLegacy({
  legacy: ESLegacy,
  general: ESGeneral,
  search: ESSearch,
  bookings: ESBookings,
  account: ESAccount,
  calendar: ESCalendar,
  originDestination: ESOriginDestination,
  flightFunnel: ESFlightFunnel,
  home: ESHome,
  checkout: ESCheckout,
  games: ESGames,
  consent: ESConsent,
});
