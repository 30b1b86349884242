/*
 * Spanish texts for the trip search form. Its own labels are written out, while fares, classes and
 * travellers come from two Spanish tables spread in at the end, mirroring how the English table is
 * built.
 */
import type { ENSearch } from '../../en/legacy/search';
import { ESFaresAndClass } from './faresAndClass';
import { ESTravellers } from './travellers';

/**
 * ENSearch's keys include those it spreads in, so dropping either spread here is a compile error.
 * An extra key written directly in this literal is rejected as well, but one arriving through a
 * spread is not; the Record types on the spread tables guard against that.
 */
export const ESSearch: Record<keyof typeof ENSearch, string> = {
  'flights_app.trip_search.flights_title': 'Vuelos',
  'flights_app.trip_search.hotels_title': 'Hoteles',
  'flights_app.trip_search.flight_hotel_title': 'Vuelo + Hotel',
  'flights_app.trip_search.package_title': 'Pauschalreisen',
  'flights_app.trip_search.departing': 'Ida',
  'flights_app.trip_search.returning': 'Vuelta',
  'flights_app.trip_search.find_dp.cta': 'Buscar vuelo + hotel',
  'flights_app.trip_search.find_hotels.cta': 'Buscar hoteles',
  'flights_app.trip_search.find_flights.cta': 'Buscar vuelos',
  'flights_app.trip_search.origin': 'Origen',
  'flights_app.trip_search.destination': 'Destino',
  'flights_app.trip_search.city_or_airport': 'Ciudad o aeropuerto',
  'flights_app.trip_search.add_return': 'Añadir vuelta',
  'flights_app.trip_search.results.cheapest': 'Más barato',
  'flights_app.trip_search.results.fastest': 'Más rápido',
  'flights_app.multi_home.bottom_nav.search': 'Buscar',
  'flights_app.hotel.search_form.check_in': 'Entrada',
  'flights_app.hotel.search_form.check_out': 'Check-out',
  'flights_app.alert.cancel': 'Anular',
  'app.flight.dp.ads_banner.title': 'Ahorra con Vuelo + Hotel',
  'app.flight.dp.ads_banner.message': 'Descubre nuestros mejores precios',
  ...ESFaresAndClass,
  ...ESTravellers,
};
