import type { ENSearch } from '../../en/legacy/search';
import { PTFaresAndClass } from './faresAndClass';
import { PTTravellers } from './travellers';

export const PTSearch: Record<keyof typeof ENSearch, string> = {
  'flights_app.trip_search.flights_title': 'Voos',
  'flights_app.trip_search.hotels_title': 'Hotéis',
  'flights_app.trip_search.flight_hotel_title': 'Voo + Hotel',
  'flights_app.trip_search.package_title': 'Pacote de férias',
  'flights_app.trip_search.departing': 'Ida',
  'flights_app.trip_search.returning': 'Regresso',
  'flights_app.trip_search.find_dp.cta': 'Procurar voo + hotel',
  'flights_app.trip_search.find_hotels.cta': 'Procurar hotéis',
  'flights_app.trip_search.find_flights.cta': 'Procurar voos',
  'flights_app.trip_search.origin': 'Origem',
  'flights_app.trip_search.destination': 'Destino',
  'flights_app.trip_search.city_or_airport': 'Cidade ou aeroporto',
  'flights_app.trip_search.add_return': 'Adicionar regresso',
  'flights_app.trip_search.results.cheapest': 'Mais barato',
  'flights_app.trip_search.results.fastest': 'Mais rápido',
  'flights_app.multi_home.bottom_nav.search': 'Procurar',
  'flights_app.hotel.search_form.check_in': 'Check-in',
  'flights_app.hotel.search_form.check_out': 'Check-out',
  'flights_app.alert.cancel': 'Cancelar',
  'app.flight.dp.ads_banner.title': 'Poupe com Voo + Hotel',
  'app.flight.dp.ads_banner.message': 'Descubra os nossos melhores preços',
  ...PTFaresAndClass,
  ...PTTravellers,
};
