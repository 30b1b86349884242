import type { SearchLocation } from '../../search/model/searchRecords';
import type { LengthOfStay } from '../../search/model/searchVocabulary';

/** The interests of travellers: as stored, as sent and as shown, in every language. */
export const TourCategoryTypes = {
  ArtAndCulture: 'Art & Culture',
  Family: 'Family',
  FoodAndDrinks: 'Food & Drink',
  Nightlife: 'Nightlife',
  Shopping: 'Shopping',
} as const;
export type TourCategoryTypes = (typeof TourCategoryTypes)[keyof typeof TourCategoryTypes];

export type TourActivity = { name: string; description: string };

export type TourDay = {
  /** Its number or its name. */
  day: number | string;
  activities: TourActivity[];
};

/** A plan for a city, kept on the device. */
export type Tour = {
  title: string;
  id: string;
  city: SearchLocation;
  /** Of the hotel search for the tour. */
  tripDuration: LengthOfStay;
  /** `TourCategoryTypes` in ascending order. */
  categories: string[];
  image?: string;
  days: TourDay[];
  /** Unix seconds. */
  createdAt: number;
};

/** What a tour is made from. */
export type TourSearchPreferences = {
  destination?: SearchLocation;
  categories: string[];
  tripDuration: LengthOfStay;
};
