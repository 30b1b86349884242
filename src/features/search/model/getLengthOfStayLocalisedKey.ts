import type { TranslationKey } from '../../../localization/translationKey';
import type { LengthOfStay } from './searchVocabulary';

const keys: Readonly<Record<LengthOfStay, TranslationKey>> = {
  Weekend: 'mobile_app.search.duration.weekend',
  '1Night': 'mobile_app.search.duration.1_night',
  '2-3Nights': 'mobile_app.search.duration.2_3_nights',
  '4-6Nights': 'mobile_app.search.duration.4_6_nights',
  '7-10Nights': 'mobile_app.search.duration.7_10_nights',
  '11-14Nights': 'mobile_app.search.duration.11_14_nights',
};

export function getLengthOfStayLocalisedKey(lengthOfStay: LengthOfStay): TranslationKey {
  return keys[lengthOfStay];
}
