import type { ENOriginDestination } from '../../en/legacy/originDestination';

export const FROriginDestination: Record<keyof typeof ENOriginDestination, string> = {
  'flights_app.trip_search.origin_destination_flights.search_box.placeholder': 'Recherchez par ville ou aéroport',
  'flights_app.trip_search.origin_destination.no_results.message': 'Oups, nous ne trouvons pas cet endroit. Veuillez essayer à nouveau.',
  'flights_app.trip_search.origin_destination.no_results.suggestion_message': 'Vous vouliez dire... ?',
  'flights_app.trip_search.origin_destination.recent_searches': 'Recherches récentes',
  'app.generic.error.title': 'Oh non !',
  'app.generic.error.description': 'Un problème est survenu. Veuillez réessayer, cela devrait fonctionner.',
  'vacation.oss.filters.leisure.A.short': 'Toutes les destinations',
  'vacation.oss.filters.leisure.L1.short': 'Plage',
  'vacation.oss.filters.leisure.L2.short': 'Exotique',
  'vacation.oss.filters.leisure.L3.short': 'Ski',
  'vacation.oss.filters.leisure.L4.short': 'Ville',
  'vacation.oss.filters.leisure.L5.short': 'Spa',
};
