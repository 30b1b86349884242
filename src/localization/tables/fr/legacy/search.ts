import type { ENSearch } from '../../en/legacy/search';
import { FRFaresAndClass } from './faresAndClass';
import { FRTravellers } from './travellers';

export const FRSearch: Record<keyof typeof ENSearch, string> = {
  'flights_app.trip_search.flights_title': 'Vols',
  'flights_app.trip_search.hotels_title': 'Hôtels',
  'flights_app.trip_search.flight_hotel_title': 'Vol + Hôtel',
  'flights_app.trip_search.package_title': 'Vacances',
  'flights_app.trip_search.departing': 'Aller',
  'flights_app.trip_search.returning': 'Retour',
  'flights_app.trip_search.find_dp.cta': 'Rechercher Vol + Hôtel',
  'flights_app.trip_search.find_hotels.cta': 'Rechercher un hôtel',
  'flights_app.trip_search.find_flights.cta': 'Rechercher un vol',
  'flights_app.trip_search.origin': 'Départ',
  'flights_app.trip_search.destination': 'Destination',
  'flights_app.trip_search.city_or_airport': 'Ville ou aéroport',
  'flights_app.trip_search.add_return': 'Ajouter retour',
  'flights_app.trip_search.results.cheapest': 'Moins cher',
  'flights_app.trip_search.results.fastest': 'Plus rapide',
  'flights_app.multi_home.bottom_nav.search': 'Rechercher',
  'flights_app.hotel.search_form.check_in': 'Arrivée',
  'flights_app.hotel.search_form.check_out': 'Départ',
  'flights_app.alert.cancel': 'Annuler',
  'app.flight.dp.ads_banner.title': 'Économisez avec un Vol + Hôtel',
  'app.flight.dp.ads_banner.message': 'Notre offre au meilleur prix',
  ...FRFaresAndClass,
  ...FRTravellers,
};
