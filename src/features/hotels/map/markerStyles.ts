import type { IconName } from '../../../ui/components/icons/icons';
import { Color } from '../../../ui/tokens/color';
import { PromotionType } from '../promotionType';

type MarkerIconStyle = { icon: IconName; backgroundColor: string };

const iconStyles: Readonly<Partial<Record<PromotionType, MarkerIconStyle>>> = {
  [PromotionType.FlashSales]: { icon: 'flashSale', backgroundColor: Color.flash_sales_primary },
  [PromotionType.CorVantaDeals]: { icon: 'corvantaDeals', backgroundColor: Color.primary400 },
  [PromotionType.Selvane]: { icon: 'selVane', backgroundColor: Color.sel_vane_primary },
  [PromotionType.AppOnlyPrice]: { icon: 'appOnlyPrice', backgroundColor: Color.primary400 },
};

const selectionColors: Readonly<Partial<Record<PromotionType, string>>> = {
  [PromotionType.FlashSales]: Color.flash_sales_primary_dark,
  [PromotionType.Selvane]: Color.sel_vane_dark,
  [PromotionType.AppOnlyPrice]: Color.primary600,
  [PromotionType.VelamaskHotels]: Color.velamask_hotel,
  [PromotionType.CorVantaDeals]: Color.primary600,
};

/** What stands before the price of a hotel with a promotion. */
export const getPromotionHotelMapMarkerIconStyle = (type?: PromotionType): MarkerIconStyle | undefined =>
  type && iconStyles[type];

export const getPromotionHotelMapMarkerSelectionColor = (type?: PromotionType): string =>
  (type && selectionColors[type]) ?? Color.primary400;

/** A wide shadow makes the map look dirty, and every frame of a movement longer. */
export const mapShadow = `0px 2px 8px ${Color.gray1000}40`;
