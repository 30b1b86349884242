/*
 * Joins the German legacy texts, one object per area, into a single table through mergeLegacy.
 */
import { mergeLegacy } from '../mergeLegacy';
import { DEAccount } from './legacy/account';
import { DEBookings } from './legacy/bookings';
import { DECalendar } from './legacy/calendar';
import { DECheckout } from './legacy/checkout';
import { DEConsent } from './legacy/consent';
import { DEFlightFunnel } from './legacy/flightFunnel';
import { DEGames } from './legacy/games';
import { DEGeneral } from './legacy/general';
import { DEHome } from './legacy/home';
import { DELegacy } from './legacy/legacy';
import { DEOriginDestination } from './legacy/originDestination';
import { DESearch } from './legacy/search';

/**
 * DEFaresAndClass and DETravellers aren't listed because DESearch already spreads them in. The
 * area names are the same as in the English call, so keep the two lists in step.
 */
export const German = mergeLegacy({
  legacy: DELegacy,
  general: DEGeneral,
  search: DESearch,
  bookings: DEBookings,
  account: DEAccount,
  calendar: DECalendar,
  originDestination: DEOriginDestination,
  flightFunnel: DEFlightFunnel,
  home: DEHome,
  checkout: DECheckout,
  games: DEGames,
  consent: DEConsent,
});
