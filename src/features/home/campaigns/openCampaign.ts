import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { isFeatureFlagEnabled } from '../../../core/config/featureFlags/isFeatureFlagEnabled';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { BookingNavigationHelper } from '../../../navigation/helpers/bookingNavigationHelper';
import { favouritesNavigationHelper } from '../../../navigation/helpers/favouritesNavigationHelper';
import { FlashSalesNavigationHelper } from '../../../navigation/helpers/flashSalesNavigationHelper';
import { mainNavigatorHelper } from '../../../navigation/helpers/mainNavigatorHelper';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { searchNavigationHelper } from '../../../navigation/helpers/searchNavigationHelper';
import type { BottomTabTypes } from '../../../navigation/routeNames';
import { setSearchMask } from '../../search/actions/searchPreferencesActions';
import { setSearchProduct } from '../../search/actions/searchProductActions';
import { getSearchProducts } from '../../search/model/getSearchProducts';
import type { SearchProductViewModel } from '../../search/model/searchProductViewModel';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { showHolidayResults } from '../../search/results/showWebResults';
import type { DynamicCampaign } from './dynamicCampaign';
import { dynamicCampaignsTrackingHelper } from './dynamicCampaignsTrackingHelper';

type TabWay = {
  titleKey: TranslationKey;
  open: () => void;
  /** The tab is there only while this is on. */
  flag?: FeatureFlagKey;
};

const tabs: Readonly<Record<BottomTabTypes, TabWay>> = {
  Home: {
    titleKey: 'mobile_app.general.tab.explore',
    open: () => mainNavigatorHelper().navigateToHomeScreen(),
  },
  FlashSalesScreen: {
    titleKey: 'mobile_app.general.tab.deals',
    open: () => FlashSalesNavigationHelper.navigateToDealsHub(),
    flag: FeatureFlagKey.FlashSales,
  },
  BookingsScreen: {
    titleKey: 'mobile_app.general.tab.trips',
    open: () => BookingNavigationHelper.navigateToBookingsScreen(),
  },
  ProfileScreen: {
    titleKey: 'mobile_app.general.tab.account',
    open: () => ProfileAreaNavigationHelper.navigateToProfileAreaScreen(),
  },
  FavouritesCitiesScreen: {
    titleKey: 'mobile_app.general.tab.favourites',
    open: () => favouritesNavigationHelper().navigateToFavouritesMainScreen(),
    flag: FeatureFlagKey.Favourites,
  },
};

function findTab(product?: string): TabWay | undefined {
  const tab = Object.entries(tabs).find(([name]) => name === product)?.[1];
  return !tab?.flag || isFeatureFlagEnabled(tab.flag) ? tab : undefined;
}

const findProduct = (product?: string): SearchProductViewModel | undefined =>
  getSearchProducts().find(({ type }) => type === product);

/** Banners are pictures: they are read out as what they open. Nothing for one that opens nothing. */
export function getCampaignLabel({ product }: Pick<DynamicCampaign, 'product'>): string | undefined {
  const titleKey = findProduct(product)?.titleKey ?? findTab(product)?.titleKey;
  return titleKey && getLocalizedValueFor(titleKey);
}

/**
 * A banner for what this market doesn't sell would lead nowhere. One without a product only tells something. A tab that
 * is switched on after the start, when the network comes back, is missing among the open tabs until the next one.
 */
export const isCampaignShown = (
  { enabled = false, product }: DynamicCampaign,
  openTabs: readonly string[] = Object.keys(tabs),
): boolean =>
  enabled &&
  (!product ||
    (getCampaignLabel({ product }) !== undefined && (!(product in tabs) || openTabs.includes(product))));

/** Nothing happens for a product that isn't on offer. */
export function openCampaign({ type, product, subSource }: DynamicCampaign): void {
  const offered = findProduct(product);
  const open = offered ? () => openSearch(offered, subSource) : findTab(product)?.open;
  if (open) {
    dynamicCampaignsTrackingHelper.trackCampaignBannerClick(type);
    open();
  }
}

function openSearch(product: SearchProductViewModel, vtSubSource?: string): void {
  if (product.type === SearchProductType.holiday) {
    showHolidayResults(vtSubSource);
    return;
  }
  setSearchProduct(product);
  setSearchMask({ vtSubSource }, product.type);
  searchNavigationHelper().navigateToSearchScreen();
}
