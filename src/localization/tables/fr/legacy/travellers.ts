import type { ENTravellers } from '../../en/legacy/travellers';

export const FRTravellers: Record<keyof typeof ENTravellers, string> = {
  'flights_app.trip_search.too_many_travellers.error.title': 'Le nombre de voyageurs est trop élevé',
  'flights_app.trip_search.too_many_travellers.error.body': 'Votre réservation doit comprendre un maximum de 5 voyageurs. Veuillez modifier votre demande et réessayer.',
  'flights_app.trip_search.child_age.required.error.title': "L'âge des enfants est requis",
  'flights_app.trip_search.child_age.required.error.body': "Veuillez indiquer l'âge des enfants à la date du voyage.",
  'flights_app.trip_search.too_many_infants.error.title': 'Bébé(s) non-accompagné(s)',
  'flights_app.trip_search.too_many_infants.error.body': "Le nombre de bébés (moins d'un an) ne peut être supérieur au nombre de adultes.",
  'flights_app.trip_search.travellers': 'Voyageurs',
  'flights_app.trip_search.infant': 'Bébé',
  'flights_app.trip_search.infants': 'Bébés',
  'flights_app.travellers.confirm.confirm': 'Confirmer',
  'flights_app.hotel.search_form.child': 'Enfant',
  'flights_app.hotel.search_form.children': 'Enfants',
  'flights_app.hotel.search_form.adult': 'Adulte',
  'flights_app.hotel.search_form.adults': 'Adultes',
};
