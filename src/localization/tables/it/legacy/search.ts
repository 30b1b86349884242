import type { ENSearch } from '../../en/legacy/search';
import { ITFaresAndClass } from './faresAndClass';
import { ITTravellers } from './travellers';

export const ITSearch: Record<keyof typeof ENSearch, string> = {
  'flights_app.trip_search.flights_title': 'Voli',
  'flights_app.trip_search.hotels_title': 'Hotel',
  'flights_app.trip_search.flight_hotel_title': 'Volo + Hotel',
  'flights_app.trip_search.package_title': 'Pauschalreisen',
  'flights_app.trip_search.departing': 'Andata',
  'flights_app.trip_search.returning': 'Ritorno',
  'flights_app.trip_search.find_dp.cta': 'Cerca volo + hotel',
  'flights_app.trip_search.find_hotels.cta': 'Cerca hotel',
  'flights_app.trip_search.find_flights.cta': 'Cerca voli',
  'flights_app.trip_search.origin': 'Partenza',
  'flights_app.trip_search.destination': 'Destinazione',
  'flights_app.trip_search.city_or_airport': 'Città o aeroporto',
  'flights_app.trip_search.add_return': 'Aggiungi ritorno',
  'flights_app.trip_search.results.cheapest': 'Più economico',
  'flights_app.trip_search.results.fastest': 'Più veloce',
  'flights_app.multi_home.bottom_nav.search': 'Cerca',
  'flights_app.hotel.search_form.check_in': 'Arrivo',
  'flights_app.hotel.search_form.check_out': 'Partenza',
  'flights_app.alert.cancel': 'Annulla',
  'app.flight.dp.ads_banner.title': 'Risparmia con Volo + Hotel',
  'app.flight.dp.ads_banner.message': 'Scopri i nostri prezzi migliori',
  ...ITFaresAndClass,
  ...ITTravellers,
};
