import type { TranslationKey } from '../../../../localization/translationKey';
import type { IconName } from '../../../../ui/components/icons/icons';
import type { HotelPromotion } from '../../cards/hotelCard';
import { isSecretHotel, PromotionType } from '../../promotionType';

/** Names of the pictures behind the banner's texts. */
export type PromotionBannerBackground =
  | 'flashSalesBanner'
  | 'selVaneBanner'
  | 'appOnlyBanner'
  | 'velaMaskBanner'
  | 'corVantaDealsBanner'
  | 'multipleDealsBanner';

export type PromotionBannerStyle = {
  icon: IconName;
  background: PromotionBannerBackground;
  labelKey: TranslationKey;
  descriptionKey: TranslationKey;
};

const secretHotel: PromotionBannerStyle = {
  icon: 'velaMask',
  background: 'velaMaskBanner',
  labelKey: 'mobile_app.hdp.detail.velamask_hotels.banner',
  descriptionKey: 'mobile_app.hdp.detail.velamask_hotel_savings.banner.description',
};

const multipleDeals: PromotionBannerStyle = {
  icon: 'multipleDeals',
  background: 'multipleDealsBanner',
  labelKey: 'mobile_app.hdp.detail.multiple_deals.banner.title',
  descriptionKey: 'mobile_app.hdp.detail.multiple_deals.banner.description',
};

const styles: Readonly<Partial<Record<PromotionType, PromotionBannerStyle>>> = {
  [PromotionType.FlashSales]: {
    icon: 'flashSale',
    background: 'flashSalesBanner',
    labelKey: 'mobile_app.search.cards.flash_sales',
    descriptionKey: 'mobile_app.hdp.detail.flash_sales.banner.description.short',
  },
  [PromotionType.Selvane]: {
    icon: 'selVane',
    background: 'selVaneBanner',
    labelKey: 'mobile_app.search.cards.selvane',
    descriptionKey: 'mobile_app.hdp.detail.sel_vane.banner.description',
  },
  [PromotionType.AppOnlyPrice]: {
    icon: 'appOnlyPrice',
    background: 'appOnlyBanner',
    labelKey: 'mobile_app.search.cards.app_only_price',
    descriptionKey: 'mobile_app.hdp.detail.app_only_price.banner.description',
  },
  [PromotionType.VelamaskHotels]: secretHotel,
  [PromotionType.CorVantaDeals]: {
    icon: 'corvantaDeals',
    background: 'corVantaDealsBanner',
    labelKey: 'mobile_app.hdp.detail.cor_vanta_deals.banner',
    descriptionKey: 'mobile_app.hdp.detail.flash_sales.banner.description.short',
  },
};

export type GetHotelDetailPromotionBannerStyle = (
  promotions: readonly HotelPromotion[],
) => PromotionBannerStyle | undefined;

/** Nothing for a deal that isn't worth a banner. */
export const getHotelDetailPromotionBannerStyle: GetHotelDetailPromotionBannerStyle = (promotions) => {
  if (promotions.length <= 1) {
    return promotions[0] && styles[promotions[0].promotionType];
  }
  return isSecretHotel(promotions) ? secretHotel : multipleDeals;
};
