/*
 * German texts for choosing origin and destination, for a general error and for the holiday
 * themes.
 */
import type { ENOriginDestination } from '../../en/legacy/originDestination';

/**
 * The Record type requires the same keys as the English object. The theme keys contain codes, A
 * and L1 to L5, so a label can be reworded freely, while a changed code would no longer find its
 * text.
 */
export const DEOriginDestination: Record<keyof typeof ENOriginDestination, string> = {
  'flights_app.trip_search.origin_destination_flights.search_box.placeholder': 'Stadt oder Flughafen suchen',
  'flights_app.trip_search.origin_destination.no_results.message': 'Oh, wir konnten diesen Ort nicht finden. Bitte geben Sie ihn erneut ein.',
  'flights_app.trip_search.origin_destination.no_results.suggestion_message': 'Meinten Sie ...?',
  'flights_app.trip_search.origin_destination.recent_searches': 'Letzte Suchanfragen',
  'app.generic.error.title': 'Oh, nein!',
  'app.generic.error.description': 'Etwas ging schief. Bitte versuchen Sie es erneut.',
  'vacation.oss.filters.leisure.A.short': 'Beliebiges Ziel',
  'vacation.oss.filters.leisure.L1.short': 'Strand',
  'vacation.oss.filters.leisure.L2.short': 'Ausgefallen',
  'vacation.oss.filters.leisure.L3.short': 'Ski',
  'vacation.oss.filters.leisure.L4.short': 'Stadt',
  'vacation.oss.filters.leisure.L5.short': 'Spa',
};
