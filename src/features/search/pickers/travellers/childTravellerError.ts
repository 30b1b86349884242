import type { TranslationKey } from '../../../../localization/translationKey';

/** Why the rooms can't be taken over. */
export enum ChildTravellerError {
  Age = 0,
  NumberOfInfants = 1,
}

export const ChildTravellerErrorAlertMap: Readonly<
  Record<ChildTravellerError, { titleKey: TranslationKey; bodyKey: TranslationKey }>
> = {
  [ChildTravellerError.Age]: {
    titleKey: 'flights_app.trip_search.child_age.required.error.title',
    bodyKey: 'flights_app.trip_search.child_age.required.error.body',
  },
  [ChildTravellerError.NumberOfInfants]: {
    titleKey: 'mobile_app.search.infant.error.title',
    bodyKey: 'mobile_app.search.infant.error.body',
  },
};
