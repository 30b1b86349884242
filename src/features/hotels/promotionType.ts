/** What makes a hotel's price or stay special, on cards, map points, banners and in analytics. */
export const PromotionType = {
  AppOnlyPrice: 'APP_ONLY_PRICE',
  FlashSales: 'FLASH_SALES',
  /** A secret hotel: its name shows after the booking. */
  VelamaskHotels: 'VELAMASK_HOTELS',
  Selvane: 'SELVANE',
  LondonEye: 'LONDON_EYE',
  BackToTravel: 'BACK_TO_TRAVEL',
  PinkPeople: 'PINK_PEOPLE',
  TourOperator: 'TOUR_OPERATOR',
  TourDeFrance: 'TOUR_DE_FRANCE',
  /** No promotion, in the results' analytics. */
  Standard: 'STANDARD',
  CorVantaDeals: 'COR_VANTA_DEALS',
} as const;
export type PromotionType = (typeof PromotionType)[keyof typeof PromotionType];

/** Also where another promotion comes first: a sale doesn't give the hotel away. */
export const isSecretHotel = (promotions: readonly { promotionType: PromotionType }[]): boolean =>
  promotions.some(({ promotionType }) => promotionType === PromotionType.VelamaskHotels);
