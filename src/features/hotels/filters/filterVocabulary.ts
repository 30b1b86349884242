import type { TranslationKey } from '../../../localization/translationKey';
import type { IconName } from '../../../ui/components/icons/icons';
import { AccommodationRatingType } from '../cards/accommodationRatingType';

/** The sections of a filter screen. */
export const HotelFiltersToDisplay = {
  Deals: 'Deals',
  FreeCancellation: 'FreeCancellation',
  Budget: 'Budget',
  Stars: 'Stars',
  Rating: 'Rating',
  MealPlan: 'MealPlan',
  Property: 'Property',
  Facility: 'Facility',
} as const;
export type HotelFiltersToDisplay = (typeof HotelFiltersToDisplay)[keyof typeof HotelFiltersToDisplay];

/** Packages can be filtered by their flight too. */
export const DpFiltersToDisplay = { ...HotelFiltersToDisplay, DirectFlight: 'DirectFlight' } as const;
export type DpFiltersToDisplay = (typeof DpFiltersToDisplay)[keyof typeof DpFiltersToDisplay];

export const RegularHotelFiltersToDisplay: readonly HotelFiltersToDisplay[] =
  Object.values(HotelFiltersToDisplay);

export const RegularDpFiltersToDisplay: readonly DpFiltersToDisplay[] = RegularHotelFiltersToDisplay.flatMap(
  (section): DpFiltersToDisplay[] =>
    section === HotelFiltersToDisplay.Budget ? [section, DpFiltersToDisplay.DirectFlight] : [section],
);

/** Each deal is also the name of its field among the applied filters. */
export const HotelDealsFiltersType = {
  FlashSales: 'flashSales',
  VelamaskHotel: 'velaMaskHotel',
  Selvane: 'selVane',
  AppOnlyPrice: 'appOnlyPrice',
} as const;
export type HotelDealsFiltersType = (typeof HotelDealsFiltersType)[keyof typeof HotelDealsFiltersType];

export type TextWithIcon = { textKey: TranslationKey; icon: IconName };

export const HotelDealsFiltersTextWithIconMap: Readonly<Record<HotelDealsFiltersType, TextWithIcon>> = {
  [HotelDealsFiltersType.FlashSales]: { textKey: 'mobile_app.hdp.filters.deals.flash', icon: 'flashSale' },
  [HotelDealsFiltersType.VelamaskHotel]: { textKey: 'mobile_app.hdp.filters.deals.vmh', icon: 'velaMask' },
  [HotelDealsFiltersType.Selvane]: { textKey: 'mobile_app.hdp.filters.deals.selvane', icon: 'selVane' },
  [HotelDealsFiltersType.AppOnlyPrice]: {
    textKey: 'mobile_app.search.cards.app_only_price',
    icon: 'appOnlyPrice',
  },
};

/** By the codes that the back end knows. Remote configuration gives their order. */
export const HotelFacilityTypeTranslationMap: Readonly<Record<string, TranslationKey | undefined>> = {
  '0': 'mobile_app.hdp.filters.facilities.wifi',
  '1': 'mobile_app.hdp.filters.facilities.pet',
  '2': 'mobile_app.hdp.filters.facilities.accessibility',
  '3': 'mobile_app.hdp.filters.facilities.parking',
  '4': 'mobile_app.hdp.filters.facilities.pool',
  '5': 'mobile_app.hdp.filters.facilities.children',
  '6': 'mobile_app.hdp.filters.facilities.spa',
  '7': 'mobile_app.hdp.filters.facilities.adults',
  '8': 'mobile_app.hdp.filters.facilities.entertainment',
  '9': 'mobile_app.hdp.filters.facilities.seafront',
  '10': 'mobile_app.hdp.filters.facilities.covid',
  '11': 'mobile_app.hdp.filters.facilities.kitchen',
};

/** By the codes that the back end knows. Remote configuration gives their order. */
export const HotelPropertyTypeTranslationMap: Readonly<Record<string, TranslationKey | undefined>> = {
  '1': 'mobile_app.hdp.filters.property.hotel',
  '2': 'mobile_app.hdp.filters.property.resort',
  '3': 'mobile_app.hdp.filters.property.apartment',
  '4': 'mobile_app.hdp.filters.property.hostel',
  '5': 'mobile_app.hdp.filters.property.motel',
  '6': 'mobile_app.hdp.filters.property.country',
  '7': 'mobile_app.hdp.filters.property.guest',
  '8': 'mobile_app.hdp.filters.property.bed',
  '9': 'mobile_app.hdp.filters.property.villa',
  '10': 'mobile_app.hdp.filters.property.boat',
  '11': 'mobile_app.hdp.filters.property.campsite',
  '12': 'mobile_app.hdp.filters.property.riad',
  '13': 'mobile_app.hdp.filters.property.ryokan',
  '14': 'mobile_app.hdp.filters.property.aparthotel',
};

/** "Any" stands for an empty choice and is never sent. */
export const HotelMealPlanType = {
  Any: '0',
  RoomOnly: '1',
  Breakfast: '2',
  HalfBoard: '3',
  FullBoard: '4',
  AllInclusive: '5',
} as const;
export type HotelMealPlanType = (typeof HotelMealPlanType)[keyof typeof HotelMealPlanType];

/** In the order in which they show. */
export const HotelMealPlanTypeTextWithIconMap: Readonly<Record<HotelMealPlanType, TextWithIcon>> = {
  [HotelMealPlanType.Any]: { textKey: 'mobile_app.hdp.filters.meal_plan.any', icon: 'mealPlanAny' },
  [HotelMealPlanType.RoomOnly]: { textKey: 'mobile_app.hdp.filters.meal_plan.room_only', icon: 'roomOnly' },
  [HotelMealPlanType.Breakfast]: { textKey: 'mobile_app.hdp.filters.meal_plan.breakfast', icon: 'breakfast' },
  [HotelMealPlanType.HalfBoard]: {
    textKey: 'mobile_app.hdp.filters.meal_plan.half_board',
    icon: 'halfBoard',
  },
  [HotelMealPlanType.FullBoard]: {
    textKey: 'mobile_app.hdp.filters.meal_plan.full_board',
    icon: 'fullBoard',
  },
  [HotelMealPlanType.AllInclusive]: {
    textKey: 'mobile_app.hdp.filters.meal_plan.all_inclusive',
    icon: 'allInclusive',
  },
};

/** The highest category first. */
export const STARS: readonly number[] = [5, 4, 3, 2, 1];

export const RATINGS: readonly AccommodationRatingType[] = Object.values(AccommodationRatingType);
