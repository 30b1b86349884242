import type { IconName } from '../../../ui/components/icons/icons';
import type { TourCategoryTypes } from './tour';

const images: Readonly<Record<TourCategoryTypes, IconName>> = {
  'Art & Culture': 'theatre',
  Family: 'family',
  'Food & Drink': 'food',
  Nightlife: 'nightlife',
  Shopping: 'shopping',
};

/** Nothing for an interest that this version doesn't know. */
export const getTourCategoryImage = (category: string): IconName | undefined =>
  Object.entries(images).find(([name]) => name === category)?.[1];
