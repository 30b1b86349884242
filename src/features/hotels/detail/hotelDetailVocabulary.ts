import type { IconName } from '../../../ui/components/icons/icons';

/** The subjects of a hotel's description, as the back end names them. */
export const HotelDetailGeneralInfoType = {
  General: 'general',
  Location: 'location',
  Exterior: 'exterior',
  Restaurant: 'restaurant',
  Facilities: 'facilities',
  Sport: 'sport',
  Rooms: 'rooms',
  CancellationPolicy: 'cancellation_policy',
  PaymentInfo: 'payment_info',
  OtherInfo: 'other_info',
} as const;
export type HotelDetailGeneralInfoType =
  (typeof HotelDetailGeneralInfoType)[keyof typeof HotelDetailGeneralInfoType];

const Info = HotelDetailGeneralInfoType;

export const HotelDetailGeneralInfoTitleMap = {
  [Info.General]: 'mobile_app.hdp.detail.general_information.category.general',
  [Info.Location]: 'mobile_app.hdp.detail.general_information.category.location',
  [Info.Exterior]: 'mobile_app.hdp.detail.general_information.category.exterior',
  [Info.Restaurant]: 'mobile_app.hdp.detail.general_information.category.restaurant',
  [Info.Facilities]: 'mobile_app.hdp.detail.general_information.category.facilities',
  [Info.Sport]: 'mobile_app.hdp.detail.general_information.category.sports',
  [Info.Rooms]: 'mobile_app.hdp.detail.general_information.category.rooms',
  [Info.CancellationPolicy]: 'mobile_app.hdp.detail.general_information.category.cancellation',
  [Info.PaymentInfo]: 'mobile_app.hdp.detail.general_information.category.payment',
  [Info.OtherInfo]: 'mobile_app.hdp.detail.general_information.category.other',
} as const satisfies Record<HotelDetailGeneralInfoType, string>;

/** The groups of a hotel's facilities, as the back end names them, in the order in which they are shown. */
export const HotelDetailFacilityType = {
  HealthAndSafety: 'Health & Safety',
  Internet: 'Internet',
  Parking: 'Parking',
  Pets: 'Pets',
  AdultsOnly: 'Adults only',
  Children: 'Children',
  Accessibility: 'Accessibility',
  LanguagesSpoken: 'Languages spoken',
  FoodAndDrink: 'Food & Drink',
  SwimmingPool: 'Swimming Pool',
  Activities: 'Activities',
  MediaAndTechnology: 'Media & Technology',
  BusinessEquipment: 'Business equipment',
  Bathroom: 'Bathroom',
  Cleaning: 'Cleaning services',
  Reception: 'Reception services',
  General: 'General',
} as const;
export type HotelDetailFacilityType = (typeof HotelDetailFacilityType)[keyof typeof HotelDetailFacilityType];

const Facility = HotelDetailFacilityType;

export const HotelDetailFacilitiesTitleMap = {
  [Facility.HealthAndSafety]: 'mobile_app.hdp.detail.facility.category.healt_safety',
  [Facility.Internet]: 'mobile_app.hdp.detail.facility.category.internet',
  [Facility.Parking]: 'mobile_app.hdp.detail.facility.category.parking',
  [Facility.Pets]: 'mobile_app.hdp.detail.facility.category.pets',
  [Facility.AdultsOnly]: 'mobile_app.hdp.detail.facility.category.adults_only',
  [Facility.Children]: 'mobile_app.hdp.detail.facility.category.children',
  [Facility.Accessibility]: 'mobile_app.hdp.detail.facility.category.accessibility',
  [Facility.LanguagesSpoken]: 'mobile_app.hdp.detail.facility.category.language_spoken',
  [Facility.FoodAndDrink]: 'mobile_app.hdp.detail.facility.category.food_and_drink',
  [Facility.SwimmingPool]: 'mobile_app.hdp.detail.facility.category.swimming_pool',
  [Facility.Activities]: 'mobile_app.hdp.detail.facility.category.activities',
  [Facility.MediaAndTechnology]: 'mobile_app.hdp.detail.facility.category.media_and_technology',
  [Facility.BusinessEquipment]: 'mobile_app.hdp.detail.facility.category.business_equipment',
  [Facility.Bathroom]: 'mobile_app.hdp.detail.facility.category.bathroom',
  [Facility.Cleaning]: 'mobile_app.hdp.detail.facility.category.cleaning_services',
  [Facility.Reception]: 'mobile_app.hdp.detail.facility.category.reception_services',
  [Facility.General]: 'mobile_app.hdp.detail.facility.category.general',
} as const satisfies Record<HotelDetailFacilityType, string>;

export const AccommodationFacilitiesIconMap: Record<HotelDetailFacilityType, IconName> = {
  [Facility.HealthAndSafety]: 'healthSafety',
  [Facility.Internet]: 'wifi',
  [Facility.Parking]: 'parking',
  [Facility.Pets]: 'pets',
  [Facility.AdultsOnly]: 'adultsOnly',
  [Facility.Children]: 'children',
  [Facility.Accessibility]: 'accessible',
  [Facility.LanguagesSpoken]: 'language',
  [Facility.FoodAndDrink]: 'foodAndDrink',
  [Facility.SwimmingPool]: 'pool',
  [Facility.Activities]: 'activities',
  [Facility.MediaAndTechnology]: 'media',
  [Facility.BusinessEquipment]: 'business',
  [Facility.Bathroom]: 'bathroom',
  [Facility.Cleaning]: 'cleaning',
  [Facility.Reception]: 'reception',
  [Facility.General]: 'general',
};
