import type { ENOriginDestination } from '../../en/legacy/originDestination';

export const PTOriginDestination: Record<keyof typeof ENOriginDestination, string> = {
  'flights_app.trip_search.origin_destination_flights.search_box.placeholder': 'Procurar uma cidade ou um aeroporto',
  'flights_app.trip_search.origin_destination.no_results.message': 'Ups, não encontrámos essa localização. Tente escrevê-la novamente.',
  'flights_app.trip_search.origin_destination.no_results.suggestion_message': 'Queria dizer...?',
  'flights_app.trip_search.origin_destination.recent_searches': 'Pesquisas recentes',
  'app.generic.error.title': 'Ups',
  'app.generic.error.description': 'Algo correu mal. Tente novamente, talvez já funcione.',
  'vacation.oss.filters.leisure.A.short': 'Qualquer lugar',
  'vacation.oss.filters.leisure.L1.short': 'Praia',
  'vacation.oss.filters.leisure.L2.short': 'Exótico',
  'vacation.oss.filters.leisure.L3.short': 'Esqui',
  'vacation.oss.filters.leisure.L4.short': 'Cidade',
  'vacation.oss.filters.leisure.L5.short': 'Spa',
};
