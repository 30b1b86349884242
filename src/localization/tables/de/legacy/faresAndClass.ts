/*
 * German texts for fare types and travel classes, which DESearch spreads into the search texts.
 */
import type { ENFaresAndClass } from '../../en/legacy/faresAndClass';

/**
 * The Record type asks for exactly the keys of the English object, so a key added or renamed there
 * has to be added or renamed here as well.
 */
export const DEFaresAndClass: Record<keyof typeof ENFaresAndClass, string> = {
  'flights_app.trip_search.fare_type.rba': '',
  'flights_app.trip_search.fare_type.rbi': '',
  'flights_app.trip_search.fare_type.rca': '',
  'flights_app.trip_search.fare_type.rdc': '',
  'flights_app.trip_search.fare_type.rsd': '',
  'flights_app.trip_search.fare_type.std': '',
  'flights_app.trip_search.fare_type.title': '',
  'flights_app.trip_search.flight_class.any': 'Jede Reiseklasse',
  'flights_app.trip_search.flight_class.business': 'Business',
  'flights_app.trip_search.flight_class.economy': 'Economy',
  'flights_app.trip_search.flight_class.first': 'First Class',
  'flights_app.trip_search.flight_class.premium_economy': 'Economy Premium',
  'flights_app.trip_search.class': 'Reiseklasse',
};
