import type { ENOriginDestination } from '../../en/legacy/originDestination';

export const ITOriginDestination: Record<keyof typeof ENOriginDestination, string> = {
  'flights_app.trip_search.origin_destination_flights.search_box.placeholder': 'Cerca una città o un aeroporto',
  'flights_app.trip_search.origin_destination.no_results.message': 'Ops, non abbiamo trovato questo luogo. Prova a inserirlo di nuovo.',
  'flights_app.trip_search.origin_destination.no_results.suggestion_message': 'Forse cercavi...',
  'flights_app.trip_search.origin_destination.recent_searches': 'Ricerche recenti',
  'app.generic.error.title': 'Accidenti',
  'app.generic.error.description': 'Qualcosa è andato storto. Ma riprova: ora potrebbe funzionare.',
  'vacation.oss.filters.leisure.A.short': 'Ovunque',
  'vacation.oss.filters.leisure.L1.short': 'Mare',
  'vacation.oss.filters.leisure.L2.short': 'Mete esotiche',
  'vacation.oss.filters.leisure.L3.short': 'Sci',
  'vacation.oss.filters.leisure.L4.short': 'Città',
  'vacation.oss.filters.leisure.L5.short': 'Spa',
};
