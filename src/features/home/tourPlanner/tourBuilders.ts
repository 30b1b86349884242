import { aPlace } from '../../search/model/searchBuilders';
import { LengthOfStay, SearchLocationType } from '../../search/model/searchVocabulary';
import { type Tour, TourCategoryTypes } from './tour';

// For tests.

export const rome = aPlace({
  displayTitle: 'Rome, Italy',
  name: 'Rome',
  city: 'Rome (RM)',
  country: 'Italy',
  code: '2007',
  type: SearchLocationType.HotelCity,
});

export const aTour = (changes: Partial<Tour> = {}): Tour => ({
  id: '1',
  title: 'Two days in Rome',
  city: rome,
  tripDuration: LengthOfStay.Weekend,
  categories: [TourCategoryTypes.Family, TourCategoryTypes.Shopping],
  days: [
    { day: 1, activities: [{ name: 'Trevi Fountain', description: 'Throw a coin' }] },
    { day: 2, activities: [{ name: 'Villa Borghese', description: 'Rent a boat' }] },
  ],
  createdAt: 0,
  ...changes,
});
