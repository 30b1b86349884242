import type { ENFaresAndClass } from '../../en/legacy/faresAndClass';

export const FRFaresAndClass: Record<keyof typeof ENFaresAndClass, string> = {
  'flights_app.trip_search.fare_type.rba': '',
  'flights_app.trip_search.fare_type.rbi': '',
  'flights_app.trip_search.fare_type.rca': '',
  'flights_app.trip_search.fare_type.rdc': '',
  'flights_app.trip_search.fare_type.rsd': '',
  'flights_app.trip_search.fare_type.std': '',
  'flights_app.trip_search.fare_type.title': '',
  'flights_app.trip_search.flight_class.any': "N'importe quelle classe",
  'flights_app.trip_search.flight_class.business': 'Affaires',
  'flights_app.trip_search.flight_class.economy': 'Économique',
  'flights_app.trip_search.flight_class.first': 'Première classe',
  'flights_app.trip_search.flight_class.premium_economy': 'Eco Premium',
  'flights_app.trip_search.class': 'Classe',
};
