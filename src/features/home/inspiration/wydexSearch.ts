import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  firebaseRemoteConfiguration,
  type JsonConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import { isRecord } from '../../../core/isRecord';
import { getLocalizedValueFor } from '../../../localization/localize';
import { canHandleFlexibleDates } from '../../search/model/canHandleFlexibleDates';
import type { FlexibleDates, SearchLocation } from '../../search/model/searchRecords';
import {
  LengthOfStay,
  MonthsIndexTypes,
  SearchLocationType,
  SearchProductType,
  WydexSpecialDestination,
} from '../../search/model/searchVocabulary';
import {
  SpecialDestinationToLongCopy,
  SpecialDestinationToShortCopy,
} from '../../search/model/specialDestinationCopy';
import type { InspirationalHomeSpecialDestination } from './inspirationCategories';

type Theme = InspirationalHomeSpecialDestination;

const specialDestinations: Readonly<Record<Theme, WydexSpecialDestination>> = {
  Anywhere: WydexSpecialDestination.Anywhere,
  Beach: WydexSpecialDestination.Beach,
  Exotic: WydexSpecialDestination.Exotic,
  Ski: WydexSpecialDestination.Ski,
  City: WydexSpecialDestination.CityBreaks,
  Spa: WydexSpecialDestination.Spa,
};

export const getWydexSpecialDestinationValueFor = (theme: Theme): WydexSpecialDestination =>
  specialDestinations[theme];

/** A theme as the destination of a search. */
export function buildWydexSearchLocation(
  theme: Theme,
  getCode = getWydexSpecialDestinationValueFor,
  localize = getLocalizedValueFor,
  longCopy = SpecialDestinationToLongCopy,
  shortCopy = SpecialDestinationToShortCopy,
): SearchLocation {
  const code = getCode(theme);
  return {
    displayTitle: localize(longCopy[code]),
    displaySubtitle: '',
    name: localize(shortCopy[code]).toLowerCase(),
    code,
    country: '',
    city: '',
    type: SearchLocationType.SpecialDestination,
    children: [],
  };
}

/** How long travellers stay, by theme. */
export function getDefaultInspirationDates(
  remoteConfiguration: JsonConfiguration = firebaseRemoteConfiguration,
): Readonly<Record<string, unknown>> {
  try {
    const dates = remoteConfiguration.getConfigurationAsJson(
      FirebaseRemoteConfigKeys.InspirationDatesForSearch,
    );
    return isRecord(dates) ? dates : {};
  } catch {
    return {};
  }
}

const isLengthOfStay = (value: unknown): value is LengthOfStay =>
  Object.values<unknown>(LengthOfStay).includes(value);

export function buildWydexSearchDates(
  theme: Theme,
  acceptsFlexibleDates = canHandleFlexibleDates,
  getDates = getDefaultInspirationDates,
): FlexibleDates | undefined {
  const lengthOfStay = acceptsFlexibleDates(SearchProductType.dp) ? getDates()[theme] : undefined;
  return isLengthOfStay(lengthOfStay)
    ? { lengthOfStay, monthsIndexSelection: [MonthsIndexTypes.Anytime] }
    : undefined;
}
