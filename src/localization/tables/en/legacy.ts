/*
 * Joins the English legacy texts, one object per area, into a single table through mergeLegacy.
 */
import { mergeLegacy } from '../mergeLegacy';
import { ENAccount } from './legacy/account';
import { ENBookings } from './legacy/bookings';
import { ENCalendar } from './legacy/calendar';
import { ENCheckout } from './legacy/checkout';
import { ENConsent } from './legacy/consent';
import { ENFlightFunnel } from './legacy/flightFunnel';
import { ENGames } from './legacy/games';
import { ENGeneral } from './legacy/general';
import { ENHome } from './legacy/home';
import { ENLegacy } from './legacy/legacy';
import { ENOriginDestination } from './legacy/originDestination';
import { ENSearch } from './legacy/search';

/**
 * German areas such as consent, games and home take their key types from the English objects, so a
 * key renamed in one of these has to be renamed in its German counterpart too.
 */
export const English = mergeLegacy({
  legacy: ENLegacy,
  general: ENGeneral,
  search: ENSearch,
  bookings: ENBookings,
  account: ENAccount,
  calendar: ENCalendar,
  originDestination: ENOriginDestination,
  flightFunnel: ENFlightFunnel,
  home: ENHome,
  checkout: ENCheckout,
  games: ENGames,
  consent: ENConsent,
});
