import type { ENFaresAndClass } from '../../en/legacy/faresAndClass';

export const ITFaresAndClass: Record<keyof typeof ENFaresAndClass, string> = {
  'flights_app.trip_search.fare_type.rba': '',
  'flights_app.trip_search.fare_type.rbi': '',
  'flights_app.trip_search.fare_type.rca': '',
  'flights_app.trip_search.fare_type.rdc': '',
  'flights_app.trip_search.fare_type.rsd': 'Tariffa residenti',
  'flights_app.trip_search.fare_type.std': 'Tariffa standard',
  'flights_app.trip_search.fare_type.title': 'Tipo di tariffa',
  'flights_app.trip_search.flight_class.any': 'Qualsiasi classe',
  'flights_app.trip_search.flight_class.business': 'Business',
  'flights_app.trip_search.flight_class.economy': 'Economy',
  'flights_app.trip_search.flight_class.first': 'First Class',
  'flights_app.trip_search.flight_class.premium_economy': 'Premium Economy',
  'flights_app.trip_search.class': 'Classe',
};
