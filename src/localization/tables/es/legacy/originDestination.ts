/*
 * Spanish texts for the place search, generic error and leisure filters, with the key set taken
 * from the English table. Adding a filter code there makes this object fail to compile until it
 * gets a text too. The codes stay untranslated since they are part of the key: L1 reads "Playa"
 * here and "Beach" in English.
 */
import type { ENOriginDestination } from '../../en/legacy/originDestination';

export const ESOriginDestination: Record<keyof typeof ENOriginDestination, string> = {
  'flights_app.trip_search.origin_destination_flights.search_box.placeholder': 'Buscar una ciudad o un aeropuerto',
  'flights_app.trip_search.origin_destination.no_results.message': 'Vaya, no hemos encontrado esa ubicación. Prueba a escribirla de nuevo.',
  'flights_app.trip_search.origin_destination.no_results.suggestion_message': '¿Querías decir...?',
  'flights_app.trip_search.origin_destination.recent_searches': 'Búsquedas recientes',
  'app.generic.error.title': 'Vaya',
  'app.generic.error.description': 'Algo ha ido mal. Prueba otra vez, puede que ya funcione.',
  'vacation.oss.filters.leisure.A.short': 'Cualquier lugar',
  'vacation.oss.filters.leisure.L1.short': 'Playa',
  'vacation.oss.filters.leisure.L2.short': 'Exótico',
  'vacation.oss.filters.leisure.L3.short': 'Esquí',
  'vacation.oss.filters.leisure.L4.short': 'Ciudad',
  'vacation.oss.filters.leisure.L5.short': 'Spa',
};
