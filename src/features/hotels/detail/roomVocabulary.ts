/** The boards of a rate, as the back end spells them. */
export const RoomMealPlanTypes = {
  AccomodationOnly: 'ACCOMODATION_ONLY',
  AccomodationAndBreakfast: 'ACCOMODATION_AND_BREAKFAST',
  HalfBoard: 'HALF_BOARD',
  FullBoard: 'FULL_BOARD',
  AllInclusive: 'ALL_INCLUSIVE',
} as const;
export type RoomMealPlanTypes = (typeof RoomMealPlanTypes)[keyof typeof RoomMealPlanTypes];

export const RoomMealPlanTranslationMap = {
  [RoomMealPlanTypes.AccomodationOnly]: 'mobile_app.search.cards.meal_plan.acc_only',
  [RoomMealPlanTypes.AccomodationAndBreakfast]: 'mobile_app.search.cards.meal_plan.acc_breakfast',
  [RoomMealPlanTypes.HalfBoard]: 'mobile_app.search.cards.meal_plan.half_board',
  [RoomMealPlanTypes.FullBoard]: 'mobile_app.search.cards.meal_plan.full_board',
  [RoomMealPlanTypes.AllInclusive]: 'mobile_app.search.cards.meal_plan.all_inclusive',
} as const satisfies Record<RoomMealPlanTypes, string>;

/** The kinds of price that a rate can have; its default price is the one that is shown and charged. */
export const RoomPriceType = {
  Standard: 'STD',
  Duva: 'CORVANTA_PLUS',
  Selvane: 'SELVANE',
  TravelExtraPack: 'TRAVEL_EXTRA_PACK',
  Mobile: 'MOBILE',
} as const;
export type RoomPriceType = (typeof RoomPriceType)[keyof typeof RoomPriceType];

/** The kinds of discount that say more than their amount. */
export const RoomPromotionTypes = { VelamaskHotel: 'VELAMASK' } as const;

export const RoomAddOnTypes = {
  TransferIncluded: 'TRANSFER_INCLUDED',
  SpaIncluded: 'SPA_INCLUDED',
  EarlyCheckinOffer: 'EARLY_CHECKIN_OFFER',
  AddedValue: 'VALUE_ADD',
  FlashSale: 'FLASH_SALE',
  SeasonOffer: 'SEASON_OFFER',
} as const;
export type RoomAddOnTypes = (typeof RoomAddOnTypes)[keyof typeof RoomAddOnTypes];

export const CancellationType = { Refundable: 'Refundable', NonRefundable: 'NonRefundable' } as const;
export type CancellationType = (typeof CancellationType)[keyof typeof CancellationType];

/** What a room offers, as the back end names it. */
export const AmenityTypes = {
  Size: 'SIZE',
  MaxOccupancy: 'MAX_OCCUPANCY',
  BedroomsQuantity: 'BEDROOMS_QUANTITY',
  BathQuantity: 'BATH_QUANTITY',
  AirConditioned: 'AIR_CONDITIONED',
  Bathtub: 'BATHTUB',
  Dishwasher: 'DISHWASHER',
  Insonorization: 'INSONORIZATION',
  Kitchen: 'KITCHEN',
  PrivateBathroom: 'PRIVATE_BATHROOM',
  SoundProofed: 'SOUNDPROOFED',
  Television: 'TV',
  Views: 'VIEWS',
  WiFi: 'WIFI',
  General: 'GENERAL',
} as const;
export type AmenityTypes = (typeof AmenityTypes)[keyof typeof AmenityTypes];
