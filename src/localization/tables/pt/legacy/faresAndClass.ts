import type { ENFaresAndClass } from '../../en/legacy/faresAndClass';

export const PTFaresAndClass: Record<keyof typeof ENFaresAndClass, string> = {
  'flights_app.trip_search.fare_type.rba': '',
  'flights_app.trip_search.fare_type.rbi': '',
  'flights_app.trip_search.fare_type.rca': '',
  'flights_app.trip_search.fare_type.rdc': '',
  'flights_app.trip_search.fare_type.rsd': '',
  'flights_app.trip_search.fare_type.std': '',
  'flights_app.trip_search.fare_type.title': '',
  'flights_app.trip_search.flight_class.any': 'Qualquer classe',
  'flights_app.trip_search.flight_class.business': 'Executiva',
  'flights_app.trip_search.flight_class.economy': 'Económica',
  'flights_app.trip_search.flight_class.first': 'Primeira classe',
  'flights_app.trip_search.flight_class.premium_economy': 'Premium Economy',
  'flights_app.trip_search.class': 'Classe',
};
