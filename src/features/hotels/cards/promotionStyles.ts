/*
 * Keeps the look of each promotion in one table: the pill on the card, the colour of the price
 * and, for some, the countdown. Three small getters read it by promotion type, so callers don't
 * see the table itself. A type without an entry gives no pill and no timer, but does get a default
 * price colour.
 */
import type { TranslationKey } from '../../../localization/translationKey';
import type { IconName } from '../../../ui/components/icons/icons';
import { Color } from '../../../ui/tokens/color';
import { PromotionType } from '../promotionType';

/**
 * Carries the translation key, not the text, so whoever draws the pill has to look the label up.
 */
export type PromotionPillStyle = {
  icon: IconName;
  labelKey: TranslationKey;
  backgroundColor: string;
  /** Of icon and label: dark where white would be hard to read. */
  color: string;
};

/**
 * The header colours stay the same for the whole countdown; lastDay replaces the colours of the
 * rest when the end is near.
 */
type PromotionTimerStyle = {
  icon: IconName;
  /** Of the field behind the icon, from left to right. */
  headerColors: readonly [string, string];
  /** For the last 24 hours; before that, every timer is white on black. */
  lastDay: { background: string; title: string; timer: string };
};

/**
 * A promotion with a pill must also name a price colour, while the timer is optional. Selvane,
 * AppOnlyPrice and VelamaskHotels have none.
 */
type PromotionStyle = { pill: PromotionPillStyle; priceColor: string; timer?: PromotionTimerStyle };

/** Promotions without a style have no pill, and their prices look like any other. */
const promotionStyles: Readonly<Partial<Record<PromotionType, PromotionStyle>>> = {
  [PromotionType.FlashSales]: {
    pill: {
      icon: 'flashSale',
      labelKey: 'mobile_app.search.cards.flash_sales',
      backgroundColor: Color.flash_sales_primary,
      color: Color.gray1000,
    },
    priceColor: Color.flash_sales_text,
    timer: {
      icon: 'flashSale',
      headerColors: [Color.flash_sales_secondary, Color.velamask_hotel],
      lastDay: {
        background: Color.flash_sales_primary,
        title: Color.gray1000,
        timer: Color.gray1000,
      },
    },
  },
  [PromotionType.Selvane]: {
    pill: {
      icon: 'selVane',
      labelKey: 'mobile_app.search.cards.selvane',
      backgroundColor: Color.sel_vane_primary,
      color: Color.gray1000,
    },
    priceColor: Color.sel_vane_text,
  },
  [PromotionType.AppOnlyPrice]: {
    pill: {
      icon: 'appOnlyPrice',
      labelKey: 'mobile_app.search.cards.app_only_price',
      backgroundColor: Color.primary400,
      color: Color.gray0,
    },
    priceColor: Color.primary400,
  },
  [PromotionType.VelamaskHotels]: {
    pill: {
      icon: 'velaMask',
      labelKey: 'mobile_app.search.cards.velamask',
      backgroundColor: Color.velamask_hotel,
      color: Color.gray0,
    },
    priceColor: Color.velamask_hotel,
  },
  [PromotionType.CorVantaDeals]: {
    pill: {
      icon: 'corvantaDeals',
      labelKey: 'mobile_app.search.cards.corvanta_deals',
      backgroundColor: Color.primary400,
      color: Color.gray0,
    },
    priceColor: Color.primary400,
    timer: {
      icon: 'corvantaDeals',
      headerColors: [Color.primary600, Color.primary400],
      lastDay: { background: Color.gray0, title: Color.gray800, timer: Color.primary400 },
    },
  },
};

/**
 * Undefined means that no pill should be drawn, so the caller has to check before reading the
 * icon.
 */
export const getPromotionPillStyle = (type: PromotionType): PromotionPillStyle | undefined =>
  promotionStyles[type]?.pill;

/**
 * Both a missing type and a type without a style end at primary400, which AppOnlyPrice and
 * CorVantaDeals also use.
 */
export const getPriceColorFromPromotionType = (type?: PromotionType): string =>
  (type && promotionStyles[type]?.priceColor) ?? Color.primary400;

/**
 * Gives a style for FlashSales and CorVantaDeals and undefined for the others, even if such a
 * promotion has an end time.
 */
export const getPromotionTimerStyle = (type: PromotionType): PromotionTimerStyle | undefined =>
  promotionStyles[type]?.timer;
