import type { IconName } from '../../../ui/components/icons/icons';
import type { SearchLocationType } from '../model/searchVocabulary';

export const originDestinationIcons: Readonly<Record<SearchLocationType, IconName>> = {
  airports: 'flight',
  hotel: 'hotel',
  hotelCity: 'location',
  tag: 'location',
  country: 'location',
  specialDestination: 'location',
  region: 'location',
};
