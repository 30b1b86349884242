import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import type { JsonConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import type { LanguageEntryReader } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { isRecord } from '../../../core/isRecord';
import { readText } from '../../../core/readText';
import type { TranslationKey } from '../../../localization/translationKey';
import { linkOpener } from '../../../platform/linkOpener';
import type { IconName } from '../../../ui/components/icons/icons';
import { type SupportEventAction, SupportEventActions } from '../supportTracking';

/** A page with answers; its type may be one that the app doesn't know. */
export type NeedHelpProduct = { type: string; url: string };

type ProductRow = {
  titleKey: TranslationKey;
  /** On the help page of a trip. */
  menuTitleKey: TranslationKey;
  icon: IconName;
  action?: SupportEventAction;
};

/** What there are answers about. */
const productRows = {
  flight: {
    titleKey: 'mobile_app.support.faq.flights',
    menuTitleKey: 'flights_app.menu.flights_title',
    icon: 'flight',
    action: SupportEventActions.Flights,
  },
  flightPlusHotel: {
    titleKey: 'mobile_app.support.faq.flights_hotel',
    menuTitleKey: 'flights_app.menu.flight_hotel_title',
    icon: 'flightHotel',
    action: SupportEventActions.FlightPlusHotel,
  },
  hotel: {
    titleKey: 'mobile_app.support.faq.hotels',
    menuTitleKey: 'flights_app.menu.hotels_title',
    icon: 'hotel',
    action: SupportEventActions.Hotels,
  },
  car: {
    titleKey: 'mobile_app.support.faq.car',
    menuTitleKey: 'flights_app.menu.car_title',
    icon: 'car',
    action: SupportEventActions.Car,
  },
  cruises: {
    titleKey: 'flights_app.menu.cruise_title',
    menuTitleKey: 'flights_app.menu.cruise_title',
    icon: 'cruise',
  },
  londonEye: {
    titleKey: 'mobile_app.support.faq.london_eye',
    menuTitleKey: 'flights_app.menu.london_eye_title',
    icon: 'londonEyeIcon',
    action: SupportEventActions.LondonEye,
  },
  parking: {
    titleKey: 'flights_app.menu.parking_title',
    menuTitleKey: 'flights_app.menu.parking_title',
    icon: 'parking',
  },
  holiday: {
    titleKey: 'flights_app.menu.package_title',
    menuTitleKey: 'flights_app.menu.package_title',
    icon: 'package',
  },
  otherProduct: {
    titleKey: 'flights_app.menu.other_product_title',
    menuTitleKey: 'flights_app.menu.other_product_title',
    icon: 'question',
  },
} as const satisfies Record<string, ProductRow>;
export type NeedHelpProductType = keyof typeof productRows;

const everything: ProductRow = {
  titleKey: 'flights_app.menu.need_help.faq',
  menuTitleKey: 'flights_app.menu.need_help.faq',
  icon: 'faq',
};

const isKnown = (type: string): type is NeedHelpProductType => Object.hasOwn(productRows, type);

/** The pages with answers in the displayed language. What can't be read gives none: the screen opens all the same. */
export function readNeedHelpProducts(
  configuration: JsonConfiguration,
  extractor: LanguageEntryReader,
): NeedHelpProduct[] {
  let entries: unknown;
  try {
    entries = extractor.getTypedConfigBasedOnDeviceLanguage(
      configuration.getConfigurationAsJson(FirebaseRemoteConfigKeys.NeedHelpProducts),
    );
  } catch {
    return [];
  }
  return (Array.isArray(entries) ? entries : []).flatMap((entry) => {
    const url = isRecord(entry) && readText(entry.url);
    return url ? [{ type: readText(entry.key) ?? '', url }] : [];
  });
}

type ProductLink = ProductRow & { open: () => void; isAboutEverything: boolean };

/** A link per product that the app knows. A page that stands alone has answers about everything. */
export function getProductLinks(products: readonly NeedHelpProduct[]): ProductLink[] {
  const isAboutEverything = products.length === 1;
  return products.flatMap(({ type, url }) => {
    const row: ProductRow | undefined = isAboutEverything
      ? everything
      : isKnown(type)
        ? productRows[type]
        : undefined;
    const open = () => void linkOpener.open(url).catch(() => undefined);
    return row ? [{ ...row, open, isAboutEverything }] : [];
  });
}
