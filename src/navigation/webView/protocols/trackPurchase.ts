import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import type { LogAttributionEvent } from '../../../features/consent/attribution/logAttributionEvent';
import type { TrackCrmPurchaseEvent } from '../../../features/consent/crm/trackCrmPurchaseEvent';
import type { PlatformData } from '../contract/platformData';

/** What the affiliate network calls a page category. */
const PageCategoryToAWINValue: Readonly<Record<string, string | undefined>> = {
  flight: 'FLIGHT_APP',
  hotel: 'HOTEL_APP',
  dp: 'DP_APP',
  to: 'TO_PACKAGE_APP',
};

/** Some pages write their numbers as text. */
const toAmount = (value?: number) => Number(value) || 0;

/** The company's share in euros, to the cent. */
function getRevenue(entry: PlatformData): number {
  const total = toAmount(entry.transactionVoucherAmountEUR) + toAmount(entry.transactionTotalEUR);
  return Math.round(total * toAmount(entry.transactionTakeRate?.percentage) * 100) / 100;
}

export function getAwinParameters(entry: PlatformData) {
  return {
    awin_cg: PageCategoryToAWINValue[String(entry.page?.category ?? '').toLowerCase()],
    af_coupon_code: entry.transactionVoucherCode,
  };
}

function getPurchase(entry: PlatformData) {
  const product = Array.from(entry.transactionProducts ?? []).find(Boolean);
  return {
    affiliation: entry.transactionAffiliation,
    currency: entry.user?.currency,
    transaction_id: entry.transactionId,
    value: entry.transactionTotal,
    tax: entry.transactionTotal,
    items: product && [
      {
        item_id: product.sku,
        item_name: product.name,
        item_category: product.category,
        quantity: product.quantity,
        price: product.price,
      },
    ],
    coupon: entry.transactionVoucherCode,
  };
}

function getThankYouPage(entry: PlatformData) {
  return {
    booking_id: entry.transactionId,
    transaction_total: entry.transactionTotal,
    pxc_amc: entry.pxc_conan,
    brand: entry.page?.brand,
    product_category: entry.product?.category,
    category: entry.page?.category,
    page_category: entry.page?.category,
    page_section: entry.page?.section,
    locale: entry.page?.locale,
    searchID: entry.search?.searchId,
    hdp_search_id: entry.search?.hdpSearchId,
    transaction_take_rate_percentage: entry.transactionTakeRate?.percentage,
    transaction_take_rate_version: entry.transactionTakeRate?.version,
    user_currency: entry.user?.currency,
    voucher_amount: entry.transactionVoucherAmount,
    voucher_code: entry.transactionVoucherCode,
    businessProfile: entry.transactionAffiliation,
    transaction_rev_eur: getRevenue(entry),
  };
}

export const _trackPurchase = async function trackPurchase(
  analytics: Pick<AnalyticsTrackerApi, 'log' | 'logPurchase'>,
  logAttributionEvent: LogAttributionEvent,
  trackCrmPurchaseEvent: TrackCrmPurchaseEvent,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  entry: PlatformData,
): Promise<void> {
  void analytics.logPurchase(getPurchase(entry));
  void analytics.log('thankyou_page_shown', getThankYouPage(entry));
  void trackCrmPurchaseEvent(entry.product?.category);
  await logAttributionEvent('af_purchase', {
    af_revenue: getRevenue(entry),
    af_currency: entry.user?.currency,
    af_order_id: entry.transactionId,
    af_content_type: entry.page?.category,
    ...(isFeatureFlagEnabled(FeatureFlagKey.AwinIntegration) ? getAwinParameters(entry) : {}),
  });
};

export const trackPurchase = withDependencies(
  _trackPurchase,
  ServiceKeys.AnalyticsTrackerApi,
  ServiceKeys.LogAttributionEvent,
  ServiceKeys.TrackCrmPurchaseEvent,
  ServiceKeys.IsFeatureFlagEnabled,
);
