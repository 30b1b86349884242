import type { TranslationKey } from '../../../../localization/translationKey';

/** Why the travellers of a search without rooms can't be taken over. */
export type ChildrenTravellersError = { titleKey: TranslationKey; bodyKey: TranslationKey };

export const ChildrenTravellersError = {
  noAgeSelected: (): ChildrenTravellersError => ({
    titleKey: 'flights_app.trip_search.child_age.required.error.title',
    bodyKey: 'flights_app.trip_search.child_age.required.error.body',
  }),
  tooManyInfants: (): ChildrenTravellersError => ({
    titleKey: 'flights_app.trip_search.too_many_infants.error.title',
    bodyKey: 'flights_app.trip_search.too_many_infants.error.body',
  }),
};
