import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { isFeatureFlagEnabled } from '../../../core/config/featureFlags/isFeatureFlagEnabled';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { unixDateGenerator } from '../../../core/services/dates/dateServices';
import { PromotionType } from '../promotionType';
import type { CVProduct } from '../search/client/cvProduct';
import { getActivePromotions, PROMOTION_TYPES } from './getActivePromotions';
import type { HotelPromotion } from './hotelCard';

const NO_END = 0;

/** The promotions that a card tells of. */
const promotionTypes = {
  [PROMOTION_TYPES.FLASH_SALES]: PromotionType.FlashSales,
  [PROMOTION_TYPES.SELVANE]: PromotionType.Selvane,
  [PROMOTION_TYPES.TO]: PromotionType.TourOperator,
  [PROMOTION_TYPES.VELAMASK_HOTELS]: PromotionType.VelamaskHotels,
  [PROMOTION_TYPES.APP_ONLY_PRICE]: PromotionType.AppOnlyPrice,
} as const;
const allowed = Object.keys(promotionTypes) as (keyof typeof promotionTypes)[];

/** A sale ends when its last day is over where the traveller is. */
export function adaptPromotionExpirationTime(lastDay?: string): number {
  return (lastDay && unixDateGenerator.addDays(lastDay, 1)) || NO_END;
}

export function _adaptHotelPromotions(
  isFlagEnabled: typeof isFeatureFlagEnabled,
  product: Pick<CVProduct, 'promotions' | 'rate'>,
): HotelPromotion[] {
  return getActivePromotions(allowed, product).map((type) => {
    if (type !== PROMOTION_TYPES.FLASH_SALES) {
      return { promotionType: promotionTypes[type], expirationTime: NO_END };
    }
    return {
      promotionType: isFlagEnabled(FeatureFlagKey.CorVantaDeals)
        ? PromotionType.CorVantaDeals
        : PromotionType.FlashSales,
      expirationTime: adaptPromotionExpirationTime(product.promotions.flashSaleExpiration),
    };
  });
}

export const adaptHotelPromotions = withDependencies(_adaptHotelPromotions, ServiceKeys.IsFeatureFlagEnabled);
