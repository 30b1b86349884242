import { mergeLegacy } from '../mergeLegacy';
import { ITAccount } from './legacy/account';
import { ITBookings } from './legacy/bookings';
import { ITCalendar } from './legacy/calendar';
import { ITCheckout } from './legacy/checkout';
import { ITConsent } from './legacy/consent';
import { ITFlightFunnel } from './legacy/flightFunnel';
import { ITGames } from './legacy/games';
import { ITGeneral } from './legacy/general';
import { ITHome } from './legacy/home';
import { ITLegacy } from './legacy/legacy';
import { ITOriginDestination } from './legacy/originDestination';
import { ITSearch } from './legacy/search';

export const Italian = mergeLegacy({
  legacy: ITLegacy,
  general: ITGeneral,
  search: ITSearch,
  bookings: ITBookings,
  account: ITAccount,
  calendar: ITCalendar,
  originDestination: ITOriginDestination,
  flightFunnel: ITFlightFunnel,
  home: ITHome,
  checkout: ITCheckout,
  games: ITGames,
  consent: ITConsent,
});
