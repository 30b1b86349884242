/*
 * German texts for choosing travellers and for the errors about their number and age.
 */
import type { ENTravellers } from '../../en/legacy/travellers';

/**
 * Singular and plural are separate keys, such as infant with "Baby" and infants with "Babys", so
 * the choice by count is made outside this table. The maximum of 5 travellers and the infant ages
 * 0 to 1 are plain words without placeholders, so a change of these limits means editing the
 * sentences.
 */
export const DETravellers: Record<keyof typeof ENTravellers, string> = {
  'flights_app.trip_search.too_many_travellers.error.title': 'Zu viele Reisende',
  'flights_app.trip_search.too_many_travellers.error.body': 'Sie können eine Buchung für maximal 5 Reisende buchen. Ändern Sie bitte Ihre Suche und versuchen Sie es erneut.',
  'flights_app.trip_search.child_age.required.error.title': 'Das Alter der Kinder ist erforderlich',
  'flights_app.trip_search.child_age.required.error.body': 'Bitte geben Sie das Alter der Kinder zum Zeitpunkt der Abreise ein.',
  'flights_app.trip_search.too_many_infants.error.title': 'Unbegleitete Babys',
  'flights_app.trip_search.too_many_infants.error.body': 'Die Anzahl unbegleiteter Babys (im Alter von 0 bis 1 Jahren) darf nicht höher sein, als die Anzahl der Erwachsenen.',
  'flights_app.travellers.confirm.confirm': 'Bestätigen',
  'flights_app.trip_search.travellers': 'Reisende',
  'flights_app.trip_search.infant': 'Baby',
  'flights_app.trip_search.infants': 'Babys',
  'flights_app.hotel.search_form.child': 'Kind',
  'flights_app.hotel.search_form.children': 'Kinder',
  'flights_app.hotel.search_form.adult': 'Erwachsener',
  'flights_app.hotel.search_form.adults': 'Erwachsene',
};
