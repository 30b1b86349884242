import type { ImageSourcePropType } from 'react-native';
import type { TranslationKey } from '../../../localization/translationKey';
import type { SearchProductType } from './searchVocabulary';

/** A product's tab on the search form. */
export type SearchProductViewModel = {
  readonly type: SearchProductType;
  readonly icon: ImageSourcePropType;
  readonly titleKey: TranslationKey;
};
