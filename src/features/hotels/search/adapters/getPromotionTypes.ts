import { PromotionType } from '../../promotionType';
import type { CVFlags, CVPromotions } from '../client/cvProduct';

const promotionTypes: Readonly<Record<string, PromotionType | undefined>> = {
  mobile: PromotionType.AppOnlyPrice,
  selVane: PromotionType.Selvane,
  vmh: PromotionType.VelamaskHotels,
  flashSale: PromotionType.FlashSales,
};

export type GetPromotionTypes = (
  flags: Partial<CVFlags>,
  promotions: Partial<CVPromotions>,
) => PromotionType[];

/** What analytics call the promotions of a hotel. */
export const getPromotionTypes: GetPromotionTypes = (flags, promotions) => {
  const types = Object.entries({ ...flags, ...promotions }).flatMap(([field, isOn]) => {
    const type = Object.hasOwn(promotionTypes, field) ? promotionTypes[field] : undefined;
    return isOn === true && type ? [type] : [];
  });
  return types.length > 0 ? types : [PromotionType.Standard];
};
