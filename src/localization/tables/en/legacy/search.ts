/*
 * English texts for the trip search form, from product tabs and buttons to date and place labels.
 * The fare, class and traveller texts live in two tables of their own and are spread in here, so
 * callers find them under one object.
 */
import { ENFaresAndClass } from './faresAndClass';
import { ENTravellers } from './travellers';

/**
 * The spreads come last, so a key repeated in either would replace the text written above it.
 * Their keys also become part of this object's type, which the Spanish search table must cover in
 * full.
 */
export const ENSearch = {
  'flights_app.trip_search.flights_title': 'Flights',
  'flights_app.trip_search.hotels_title': 'Hotels',
  'flights_app.trip_search.flight_hotel_title': 'Flight + Hotel',
  'flights_app.trip_search.package_title': 'Holiday',
  'flights_app.trip_search.departing': 'Departing',
  'flights_app.trip_search.returning': 'Returning',
  'flights_app.trip_search.find_dp.cta': 'Find flight + hotel',
  'flights_app.trip_search.find_hotels.cta': 'Find hotels',
  'flights_app.trip_search.find_flights.cta': 'Find flights',
  'flights_app.trip_search.origin': 'Origin',
  'flights_app.trip_search.destination': 'Destination',
  'flights_app.trip_search.city_or_airport': 'City or airport',
  'flights_app.trip_search.add_return': 'Add return',
  'flights_app.trip_search.results.cheapest': 'Cheapest',
  'flights_app.trip_search.results.fastest': 'Fastest',
  'flights_app.multi_home.bottom_nav.search': 'Search',
  'flights_app.hotel.search_form.check_in': 'Check-in',
  'flights_app.hotel.search_form.check_out': 'Check-out',
  'flights_app.alert.cancel': 'Cancel',
  'app.flight.dp.ads_banner.title': 'Save with Flight + Hotel',
  'app.flight.dp.ads_banner.message': 'Discover our best prices',
  ...ENFaresAndClass,
  ...ENTravellers,
};
