import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { firebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import type { DpSearchOptions } from '../../../core/stores/searchDefaults';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { DatesSelectionType, LengthOfStay, MonthsIndexTypes } from '../../search/model/searchVocabulary';
import { buildSearchDatesParameters } from '../../search/results/buildSearchDatesParameters';
import { type GetDpSearchQueryParameters, getDpSearchQueryParameters } from './getDpSearchQueryParameters';

type Steps = Parameters<typeof getDpSearchQueryParameters>;

const FLASH_SALES = 'FLASHSALES';

/** Flash sales are a destination of their own. */
export const adaptFlashSalesDestination = (): string => FLASH_SALES;

export const getFlashSalesSearchQueryParameters = (
  preferences: DpSearchPreferences,
  options: DpSearchOptions,
  adaptFilters?: Steps[2],
  adaptDestination: Steps[3] = adaptFlashSalesDestination,
): ReturnType<GetDpSearchQueryParameters> =>
  getDpSearchQueryParameters(preferences, options, adaptFilters, adaptDestination);

const nextMonths: Parameters<typeof buildSearchDatesParameters>[1] = {
  datesSelectionType: DatesSelectionType.FlexibleDates,
  flexibleDates: {
    monthsIndexSelection: [MonthsIndexTypes.Month_N, MonthsIndexTypes.Month_N1, MonthsIndexTypes.Month_N2],
    lengthOfStay: LengthOfStay.TwoThreeNights,
  },
};

/**
 * Daily deals are for a configured length of stay in this month or the next two. The search comes with exact days when
 * the traveller's last one was for several rooms or a cabin class: they make way for the months.
 */
export function dailyDealsDatesParametersBuilder(
  ...[productType, dates, ...rest]: Parameters<typeof buildSearchDatesParameters>
): [from: string, to: string] {
  const isFlexible = dates.datesSelectionType === DatesSelectionType.FlexibleDates;
  const [from, to] = buildSearchDatesParameters(productType, isFlexible ? dates : nextMonths, ...rest);
  const lengthOfStay = firebaseRemoteConfiguration.getConfigurationAsString(
    FirebaseRemoteConfigKeys.DefaultDailyDealsLengthOfStay,
  );
  return [from, lengthOfStay || to];
}

export const getDailyDealsSearchQueryParameters = (
  preferences: DpSearchPreferences,
  options: DpSearchOptions,
  adaptFilters?: Steps[2],
  adaptDestination?: Steps[3],
  adaptLeisure?: Steps[4],
  buildDates: Steps[5] = dailyDealsDatesParametersBuilder,
): ReturnType<GetDpSearchQueryParameters> =>
  getDpSearchQueryParameters(preferences, options, adaptFilters, adaptDestination, adaptLeisure, buildDates);
