import type { TranslationKey } from '../../../localization/translationKey';
import type { IconName } from '../../../ui/components/icons/icons';
import { Color } from '../../../ui/tokens/color';
import type { DealsBackgroundName } from './DealsBackground';

type DealsHubScreenLayout = {
  backgroundColor?: string;
  backgroundColorDark?: string;
  backgroundImage: DealsBackgroundName;
  logo: IconName;
  title: TranslationKey;
  subtitle: TranslationKey;
};

type DealsHubPerk = { title: TranslationKey; subtitle: TranslationKey; image: IconName };

type DealsHubModalLayout = {
  backgroundColor?: string;
  backgroundImage: DealsBackgroundName;
  logo: IconName;
  /** Beside a logo without a name of its own. */
  logoTitle?: TranslationKey;
  title: TranslationKey;
  perks: readonly DealsHubPerk[];
};

const flashSalesScreen: DealsHubScreenLayout = {
  backgroundColor: Color.flash_sales_primary,
  backgroundColorDark: Color.flash_sales_primary_dark,
  backgroundImage: 'flashSales',
  logo: 'flashSale',
  title: 'mobile_app.flash_sales.header.title',
  subtitle: 'mobile_app.flash_sales.header.subtitle',
};

const corvantaDealsScreen: DealsHubScreenLayout = {
  backgroundImage: 'corvantaDeals',
  logo: 'corvantaDeals',
  title: 'mobile_app.corvanta_deals.header.title',
  subtitle: 'mobile_app.corvanta_deals.header.subtitle',
};

const flashSalesModal: DealsHubModalLayout = {
  backgroundColor: Color.flash_sales_primary,
  backgroundImage: 'flashSales',
  logo: 'flashSale',
  title: 'mobile_app.flash_sales.info.title',
  perks: [
    {
      title: 'mobile_app.flash_sales.info.exclusive.title',
      subtitle: 'mobile_app.flash_sales.info.exclusive.subtitle',
      image: 'exclusive',
    },
    {
      title: 'mobile_app.flash_sales.info.dates.title',
      subtitle: 'mobile_app.flash_sales.info.dates.subtitle',
      image: 'calendar',
    },
    {
      title: 'mobile_app.flash_sales.info.wait.title',
      subtitle: 'mobile_app.flash_sales.info.wait.subtitle',
      image: 'wait',
    },
    {
      title: 'mobile_app.flash_sales.info.save.title',
      subtitle: 'mobile_app.flash_sales.info.save.subtitle',
      image: 'save',
    },
  ],
};

const corvantaDealsModal: DealsHubModalLayout = {
  backgroundImage: 'corvantaDeals',
  logo: 'corvantaDeals',
  logoTitle: 'mobile_app.corvanta_deals.header.title',
  title: 'mobile_app.corvanta_deals.info.title',
  perks: [
    {
      title: 'mobile_app.corvanta_deals.info.exclusive.title',
      subtitle: 'mobile_app.corvanta_deals.info.exclusive.subtitle',
      image: 'exclusive',
    },
    {
      title: 'mobile_app.corvanta_deals.info.wait.title',
      subtitle: 'mobile_app.corvanta_deals.info.wait.subtitle',
      image: 'wait',
    },
    {
      title: 'mobile_app.corvanta_deals.info.save.title',
      subtitle: 'mobile_app.corvanta_deals.info.save.subtitle',
      image: 'save',
    },
  ],
};

// The deals have two looks; a feature flag decides.

export const getDealsHubScreenLayoutConfigs = (showCorvantaDeals = false): DealsHubScreenLayout =>
  showCorvantaDeals ? corvantaDealsScreen : flashSalesScreen;

export const getDealsHubModalLayoutConfigs = (showCorvantaDeals = false): DealsHubModalLayout =>
  showCorvantaDeals ? corvantaDealsModal : flashSalesModal;
