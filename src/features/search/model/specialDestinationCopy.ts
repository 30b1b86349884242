import type { TranslationKey } from '../../../localization/translationKey';
import type { WydexSpecialDestination } from './searchVocabulary';

/** The texts of the themes on chips. */
export const SpecialDestinationToShortCopy: Readonly<Record<WydexSpecialDestination, TranslationKey>> = {
  A: 'vacation.oss.filters.leisure.A.short',
  L1: 'vacation.oss.filters.leisure.L1.short',
  L2: 'vacation.oss.filters.leisure.L2.short',
  L3: 'vacation.oss.filters.leisure.L3.short',
  L4: 'vacation.oss.filters.leisure.L4.short',
  L5: 'vacation.oss.filters.leisure.L5.short',
};

/** Their texts as titles. */
export const SpecialDestinationToLongCopy: Readonly<Record<WydexSpecialDestination, TranslationKey>> = {
  A: 'vacation.oss.filters.leisure.A.short',
  L1: 'mobile_app.search.inspiration.places.beach',
  L2: 'mobile_app.search.inspiration.places.exotic',
  L3: 'mobile_app.search.inspiration.places.ski',
  L4: 'mobile_app.search.inspiration.places.city',
  L5: 'mobile_app.search.inspiration.places.spa',
};
