/**
 * English texts for the place search box, its empty and recent states, a generic error and the
 * leisure filter names. The filter keys end in a code plus "short", so A reads "Anywhere" and L3
 * reads "Ski"; renaming a code breaks lookups by it.
 */
export const ENOriginDestination = {
  'flights_app.trip_search.origin_destination_flights.search_box.placeholder': 'Search for a city or airport',
  'flights_app.trip_search.origin_destination.no_results.message': "Oops, we couldn't find that location. Try entering it again.",
  'flights_app.trip_search.origin_destination.no_results.suggestion_message': 'Did you mean...?',
  'flights_app.trip_search.origin_destination.recent_searches': 'Recent searches',
  'app.generic.error.title': 'Oh dear',
  'app.generic.error.description': 'Something went wrong. But try again. It might be working now.',
  'vacation.oss.filters.leisure.A.short': 'Anywhere',
  'vacation.oss.filters.leisure.L1.short': 'Beach',
  'vacation.oss.filters.leisure.L2.short': 'Exotic',
  'vacation.oss.filters.leisure.L3.short': 'Ski',
  'vacation.oss.filters.leisure.L4.short': 'City',
  'vacation.oss.filters.leisure.L5.short': 'Spa',
};
