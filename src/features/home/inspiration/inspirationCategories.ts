import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  firebaseRemoteConfiguration,
  type JsonConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import { isRecord } from '../../../core/isRecord';
import type { TranslationKey } from '../../../localization/translationKey';
import type { LandscapeName } from '../../../ui/components/illustrations/landscapeNames';

/** The themes of the home, as remote configuration names them. */
export const InspirationalHomeSpecialDestination = {
  Anywhere: 'Anywhere',
  Beach: 'Beach',
  Exotic: 'Exotic',
  Ski: 'Ski',
  CityBreaks: 'City',
  Spa: 'Spa',
} as const;
export type InspirationalHomeSpecialDestination =
  (typeof InspirationalHomeSpecialDestination)[keyof typeof InspirationalHomeSpecialDestination];

export type InspirationCategory = {
  key: InspirationalHomeSpecialDestination;
  titleKey: TranslationKey;
  imageSource: LandscapeName;
};

const categories: readonly InspirationCategory[] = [
  { key: 'Anywhere', titleKey: 'mobile_app.home.inspiration.places.anywhere', imageSource: 'anywhere' },
  { key: 'Beach', titleKey: 'mobile_app.home.inspiration.places.beach', imageSource: 'beach' },
  { key: 'City', titleKey: 'mobile_app.home.inspiration.places.city', imageSource: 'city' },
  { key: 'Exotic', titleKey: 'mobile_app.home.inspiration.places.exotic', imageSource: 'exotic' },
  { key: 'Ski', titleKey: 'mobile_app.home.inspiration.places.ski', imageSource: 'ski' },
  { key: 'Spa', titleKey: 'mobile_app.home.inspiration.places.spa', imageSource: 'spa' },
];

export const getInspirationCategories = (): readonly InspirationCategory[] => categories;

export function getInspirationCategoriesConfiguration(
  remoteConfiguration: JsonConfiguration = firebaseRemoteConfiguration,
): unknown {
  const configuration = remoteConfiguration.getConfigurationAsJson(
    FirebaseRemoteConfigKeys.InspirationCategoriesSearch,
  );
  if (configuration === null) {
    throw new Error('Failed to get configuration');
  }
  return configuration;
}

/** The themes on offer, in the order of remote configuration: all of them when it can't be read, none when it is empty. */
export function loadInspirationCategories(
  getCategories = getInspirationCategories,
  getConfiguration: () => unknown = getInspirationCategoriesConfiguration,
): readonly InspirationCategory[] | undefined {
  const keys = readKeys(getConfiguration);
  if (!keys) {
    return getCategories();
  }
  return keys.length > 0
    ? keys.flatMap((wanted) => getCategories().filter(({ key }) => key === wanted))
    : undefined;
}

function readKeys(getConfiguration: () => unknown): unknown[] | undefined {
  try {
    const configuration = getConfiguration();
    return isRecord(configuration) && Array.isArray(configuration.categories)
      ? configuration.categories
      : undefined;
  } catch {
    return undefined;
  }
}
