import type { RoomAddOn } from '../../hotelDetailRecords';
import { PromotionType } from '../../promotionType';
import type { RoomPromotionReply } from '../backEnd/pricingReply';
import { RoomAddOnTypes, RoomPriceType, RoomPromotionTypes } from '../roomVocabulary';

export type AdaptRoomAddOns = (promotions?: readonly RoomPromotionReply[] | null) => RoomAddOn[];
export type AdaptRoomPromotion = (priceType: string, discountType?: string) => PromotionType | undefined;

/** A flash sale is a lower price, not something on top. Rates are compared by these lists, written as JSON. */
export const adaptRoomAddOns: AdaptRoomAddOns = (promotions) =>
  (promotions ?? [])
    .filter(({ type }) => type !== RoomAddOnTypes.FlashSale)
    .map(({ type, label, description }) => ({ type, label, description: description ?? undefined }));

/** Which deal a price belongs to. */
export const adaptRoomPromotion: AdaptRoomPromotion = (priceType, discountType) => {
  if (discountType === RoomPromotionTypes.VelamaskHotel) {
    return PromotionType.VelamaskHotels;
  }
  if (priceType === RoomPriceType.Mobile) {
    return PromotionType.AppOnlyPrice;
  }
  return priceType === RoomPriceType.Selvane ? PromotionType.Selvane : undefined;
};
