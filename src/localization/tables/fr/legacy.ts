/*
 * Gathers the French section tables and passes them to mergeLegacy under the section names that
 * Spanish uses too.
 */
import { mergeLegacy } from '../mergeLegacy';
import { FRAccount } from './legacy/account';
import { FRBookings } from './legacy/bookings';
import { FRCalendar } from './legacy/calendar';
import { FRCheckout } from './legacy/checkout';
import { FRConsent } from './legacy/consent';
import { FRFlightFunnel } from './legacy/flightFunnel';
import { FRGames } from './legacy/games';
import { FRGeneral } from './legacy/general';
import { FRHome } from './legacy/home';
import { FRLegacy } from './legacy/legacy';
import { FROriginDestination } from './legacy/originDestination';
import { FRSearch } from './legacy/search';

/**
 * Twelve sections go in as one object, so mergeLegacy can tell them apart by name. Keep each name
 * beside its own table: swapping two could still compile.
 */
export const French = mergeLegacy({
  legacy: FRLegacy,
  general: FRGeneral,
  search: FRSearch,
  bookings: FRBookings,
  account: FRAccount,
  calendar: FRCalendar,
  originDestination: FROriginDestination,
  flightFunnel: FRFlightFunnel,
  home: FRHome,
  checkout: FRCheckout,
  games: FRGames,
  consent: FRConsent,
});
