import { type CVProduct, VOUCHER_EXTRA_TYPE } from '../search/client/cvProduct';

/** Everything that the hotel search's back end counts as a promotion. */
export const PROMOTION_TYPES = {
  FLASH_SALES: 'FLASH_SALES',
  PINK_PEOPLE: 'PINK_PEOPLE',
  PLUS: 'plus',
  VELAMASK_HOTELS: 'VELAMASK_HOTELS',
  SELVANE: 'SELVANE',
  APP_ONLY_PRICE: 'APP_ONLY_PRICE',
  LONDON_EYE: 'LONDON_EYE',
  TOUR_DE_FRANCE: 'TOUR_DE_FRANCE',
  BLACK_FRIDAY: 'blackFriday',
  JANUARY_SALE: 'januarySale',
  TO: 'TOUR_OPERATOR',
  TO_FR: 'TO_FR',
  CASHBACK: 'CASHBACK',
  IMMEDIATE_DISCOUNT: 'IMMEDIATE_DISCOUNT',
  FLEXMIX: 'FLEXMIX',
  TICKETS: 'tickets',
  TRANSFER: 'transfer',
  SKIPASS: 'skiPass',
  SPA: 'spa',
  DEPOSIT_AMOUNT: 'DEPOSIT_AMOUNT',
  BOOK_NOW_PAY_LATER: 'BOOK_NOW_PAY_LATER',
  TRAVEL_EXTRA_PACK: 'TRAVEL_EXTRA_PACK',
  VOUCHER_EXTRA: 'VOUCHER_EXTRA',
  PACKAGE_SAVINGS: 'PACKAGE_SAVINGS',
} as const;
export type PROMOTION_TYPES = (typeof PROMOTION_TYPES)[keyof typeof PROMOTION_TYPES];

const vouchers: readonly unknown[] = [VOUCHER_EXTRA_TYPE.THIRTY, VOUCHER_EXTRA_TYPE.HUNDRED];

/** In the order of their weight: the first one decides how a card looks. */
const conditions: readonly (readonly [
  PROMOTION_TYPES,
  (product: Pick<CVProduct, 'promotions' | 'rate'>) => unknown,
])[] = [
  [PROMOTION_TYPES.FLASH_SALES, ({ promotions }) => promotions.flashSale && promotions.flashSaleExpiration],
  [PROMOTION_TYPES.PINK_PEOPLE, ({ rate }) => rate.flags.pinkPeople],
  [PROMOTION_TYPES.PLUS, ({ rate }) => rate.flags.plus],
  [PROMOTION_TYPES.VELAMASK_HOTELS, ({ rate }) => rate.flags.vmh],
  [PROMOTION_TYPES.SELVANE, ({ rate }) => rate.flags.selVane],
  [PROMOTION_TYPES.APP_ONLY_PRICE, ({ rate }) => rate.flags.mobile],
  [PROMOTION_TYPES.LONDON_EYE, ({ promotions }) => promotions.londonEye],
  [PROMOTION_TYPES.TOUR_DE_FRANCE, ({ promotions }) => promotions.tourFrance],
  [PROMOTION_TYPES.BLACK_FRIDAY, ({ promotions }) => promotions.blackFriday],
  [PROMOTION_TYPES.JANUARY_SALE, ({ rate }) => rate.offers.januarySale],
  [PROMOTION_TYPES.TO, ({ rate }) => rate.flags.wdx],
  [PROMOTION_TYPES.TO_FR, ({ rate }) => rate.flags.wdx],
  [PROMOTION_TYPES.CASHBACK, ({ rate }) => rate.flags.wdx],
  [PROMOTION_TYPES.IMMEDIATE_DISCOUNT, ({ rate }) => rate.flags.wdx],
  [PROMOTION_TYPES.FLEXMIX, ({ rate }) => !rate.flags.wdx],
  [PROMOTION_TYPES.TICKETS, ({ rate }) => rate.offers.tickets],
  [PROMOTION_TYPES.TRANSFER, ({ rate }) => rate.offers.transfer],
  [PROMOTION_TYPES.SKIPASS, ({ rate }) => rate.offers.skiPass],
  [PROMOTION_TYPES.SPA, ({ rate }) => rate.offers.spa],
  [PROMOTION_TYPES.DEPOSIT_AMOUNT, ({ rate }) => rate.price.depositAmount],
  [
    PROMOTION_TYPES.BOOK_NOW_PAY_LATER,
    ({ rate }) => !rate.price.depositAmount && rate.features.bookNowPayLater,
  ],
  [PROMOTION_TYPES.TRAVEL_EXTRA_PACK, ({ rate }) => rate.tep?.enabled],
  [PROMOTION_TYPES.VOUCHER_EXTRA, ({ rate }) => vouchers.includes(rate.flags.voucherExtraType)],
  [PROMOTION_TYPES.PACKAGE_SAVINGS, ({ rate }) => rate.packageDiscount?.enabled],
];

/** The product's promotions among the allowed ones, the weightiest first. */
export const getActivePromotions = <Allowed extends PROMOTION_TYPES>(
  allowed: readonly Allowed[],
  product: Pick<CVProduct, 'promotions' | 'rate'>,
): Allowed[] =>
  conditions
    .filter(([type, holds]) => (allowed as readonly PROMOTION_TYPES[]).includes(type) && holds(product))
    .map(([type]) => type as Allowed);

export const getPromotionTheme = <T>(promotions?: readonly T[]): T | undefined => promotions?.[0];
