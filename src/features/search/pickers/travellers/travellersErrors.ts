import type { TranslationKey } from '../../../../localization/translationKey';

export type TravellersError = { titleKey: TranslationKey; bodyKey: TranslationKey };

export const missingAgeError: TravellersError = {
  titleKey: 'flights_app.trip_search.child_age.required.error.title',
  bodyKey: 'flights_app.trip_search.child_age.required.error.body',
};

/** Of a search without rooms. */
export const tooManyInfantsError: TravellersError = {
  titleKey: 'flights_app.trip_search.too_many_infants.error.title',
  bodyKey: 'flights_app.trip_search.too_many_infants.error.body',
};

export const tooManyInfantsInRoomError: TravellersError = {
  titleKey: 'mobile_app.search.infant.error.title',
  bodyKey: 'mobile_app.search.infant.error.body',
};
