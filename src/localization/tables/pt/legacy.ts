import { mergeLegacy } from '../mergeLegacy';
import { PTAccount } from './legacy/account';
import { PTBookings } from './legacy/bookings';
import { PTCalendar } from './legacy/calendar';
import { PTCheckout } from './legacy/checkout';
import { PTConsent } from './legacy/consent';
import { PTFlightFunnel } from './legacy/flightFunnel';
import { PTGames } from './legacy/games';
import { PTGeneral } from './legacy/general';
import { PTHome } from './legacy/home';
import { PTLegacy } from './legacy/legacy';
import { PTOriginDestination } from './legacy/originDestination';
import { PTSearch } from './legacy/search';

export const Portuguese = mergeLegacy({
  legacy: PTLegacy,
  general: PTGeneral,
  search: PTSearch,
  bookings: PTBookings,
  account: PTAccount,
  calendar: PTCalendar,
  originDestination: PTOriginDestination,
  flightFunnel: PTFlightFunnel,
  home: PTHome,
  checkout: PTCheckout,
  games: PTGames,
  consent: PTConsent,
});
