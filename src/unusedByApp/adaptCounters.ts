type HostroveCounters = {
  products_count?: number;
  products_count_alternative?: number;
  products_count_plus?: number;
  products_count_to?: number;
  products_count_booknowpaylater?: number;
  products_package_discount_available?: number;
  products_package_discount_enabled?: number;
  products_price_stats: {
    absolute_cheapest_price?: number;
    cheapest_price_first_page?: number;
    first_price_by_sorting?: number;
  };
  products_results_before_mapfilter_cnt?: number;
};

export const adaptCounters = (counters: HostroveCounters) => ({
  productsCount: counters.products_count,
  productsCountAlternative: counters.products_count_alternative,
  productsCountPlus: counters.products_count_plus,
  productsCountTo: counters.products_count_to,
  productsCountBookNowPayLater: counters.products_count_booknowpaylater,
  productsPackageDiscountAvailable: counters.products_package_discount_available,
  productsPackageDiscountEnabled: counters.products_package_discount_enabled,
  productsPriceStats: {
    absoluteCheapestPrice: counters.products_price_stats.absolute_cheapest_price,
    cheapestPriceFirstPage: counters.products_price_stats.cheapest_price_first_page,
    firstPriceBySorting: counters.products_price_stats.first_price_by_sorting,
  },
  productsResultsBeforeMapFilterCnt: counters.products_results_before_mapfilter_cnt,
});

type HostroveFlags = { voucher_extra?: unknown; wdx_flexible_dates?: unknown };

export const adaptFlags = (flags?: HostroveFlags | null) => ({
  voucherExtra: Boolean(flags?.voucher_extra),
  wdxFlexibleDates: Boolean(flags?.wdx_flexible_dates),
});
