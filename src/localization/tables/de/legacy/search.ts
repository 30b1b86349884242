/*
 * German texts of the search form. The fare, class and traveller texts live in their own files and
 * are spread in here, so they reach mergeLegacy as a part of the search area.
 */
import type { ENSearch } from '../../en/legacy/search';
import { DEFaresAndClass } from './faresAndClass';
import { DETravellers } from './travellers';

/**
 * The spreads come last, so they would win over an entry above with the same key. TypeScript
 * rejects an unknown key among the entries written out here, but not among spread ones; for those,
 * the types in their own files do that check.
 */
export const DESearch: Record<keyof typeof ENSearch, string> = {
  'flights_app.trip_search.flights_title': 'Flüge',
  'flights_app.trip_search.hotels_title': 'Hotels',
  'flights_app.trip_search.flight_hotel_title': 'Flug + Hotel',
  'flights_app.trip_search.package_title': 'Pauschalreisen',
  'flights_app.multi_home.bottom_nav.search': 'Suchen',
  'flights_app.trip_search.departing': 'Hinreise',
  'flights_app.trip_search.returning': 'Rückreise',
  'flights_app.trip_search.find_dp.cta': 'Flug + Hotel suchen',
  'flights_app.trip_search.find_hotels.cta': 'Hotels suchen',
  'flights_app.trip_search.find_flights.cta': 'Flüge suchen',
  'flights_app.trip_search.origin': 'Abreise',
  'flights_app.trip_search.destination': 'Reiseziel',
  'flights_app.trip_search.city_or_airport': 'Stadt oder Flughafen',
  'flights_app.trip_search.add_return': 'Rückflug buchen',
  'flights_app.trip_search.results.cheapest': 'Günstigster',
  'flights_app.trip_search.results.fastest': 'Schnellster',
  'flights_app.hotel.search_form.check_in': 'Check-in',
  'flights_app.hotel.search_form.check_out': 'Abreise',
  'flights_app.alert.cancel': 'Abbrechen',
  'app.flight.dp.ads_banner.title': 'Mit Flug+Hotel Deals sparen',
  'app.flight.dp.ads_banner.message': 'Stets zu unseren besten Preisen',
  ...DEFaresAndClass,
  ...DETravellers,
};
