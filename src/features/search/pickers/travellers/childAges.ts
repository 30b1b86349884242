import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';

const ageKeys: readonly TranslationKey[] = [
  'mobile_app.search.child.age_infant_zero_to_eleven_months',
  'mobile_app.search.child.age_infant_twelve_to_twenty_three_months',
  'mobile_app.search.child.age_2',
  'mobile_app.search.child.age_3',
  'mobile_app.search.child.age_4',
  'mobile_app.search.child.age_5',
  'mobile_app.search.child.age_6',
  'mobile_app.search.child.age_7',
  'mobile_app.search.child.age_8',
  'mobile_app.search.child.age_9',
  'mobile_app.search.child.age_10',
  'mobile_app.search.child.age_11',
];

/** The ages of children, in whole years. */
export const ChildAges: readonly number[] = ageKeys.map((_, age) => age);

export const mapChildAgeToCopy = (age: number) => getLocalizedValueFor(ageKeys[age] ?? '') ?? '';
