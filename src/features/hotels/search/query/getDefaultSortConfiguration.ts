import { FirebaseRemoteConfigKeys } from '../../../../core/config/firebaseRemoteConfigKeys';
import { firebaseRemoteConfiguration } from '../../../../core/config/firebaseRemoteConfiguration';
import { ErrorMonitoringApi } from '../../../../core/services/errorMonitoring/errorMonitoringApi';
import { DpSortValue, HotelSortValue } from '../../../../core/stores/searchDefaults';
import { SearchLocationType } from '../../../search/model/searchVocabulary';

export type SortConfiguration<Sort> = { defaultSortValue: Sort; sortValues: Sort[] };

const collaborators = {
  remoteConfiguration: firebaseRemoteConfiguration as Pick<
    typeof firebaseRemoteConfiguration,
    'getConfigurationAsString' | 'getConfigurationAsJson'
  >,
  errorMonitoring: ErrorMonitoringApi.getInstance() as Pick<ErrorMonitoringApi, 'recordError'>,
};

/** By their keys. Screens ask while they are drawn: the same bad value is reported once. */
const reportedValues = new Map<string, string>();

/** The configured sort orders of a list. One that can't be read is reported, and the app's own orders hold. */
export function getSortConfiguration<Sort extends string>(
  vocabulary: readonly Sort[],
  defaultKey: string,
  listKey: string,
  destinationType: SearchLocationType | undefined,
  { remoteConfiguration, errorMonitoring }: typeof collaborators = collaborators,
): SortConfiguration<Sort> {
  const isKnown = (value: unknown): value is Sort => vocabulary.some((known) => known === value);
  const readList = (): Sort[] => {
    try {
      const list = remoteConfiguration.getConfigurationAsJson(listKey);
      if (Array.isArray(list) && list.every((value) => typeof value === 'string')) {
        return list.filter(isKnown);
      }
      throw new Error(`"${listKey}" holds no list of texts`);
    } catch (error) {
      const value = remoteConfiguration.getConfigurationAsString(listKey);
      if (reportedValues.get(listKey) !== value) {
        reportedValues.set(listKey, value);
        void errorMonitoring.recordError(error, 'getSortConfiguration', { listKey });
      }
      return [...vocabulary];
    }
  };
  const defaultSortValue = remoteConfiguration.getConfigurationAsString(defaultKey);
  // The distance to the centre means something in a city only.
  const isOffered = (value: string) =>
    value !== HotelSortValue.DistanceCity || destinationType === SearchLocationType.HotelCity;
  return {
    defaultSortValue: isKnown(defaultSortValue) ? defaultSortValue : vocabulary[0],
    sortValues: readList().filter(isOffered),
  };
}

export type GetDefaultHotelSortConfiguration = (
  destinationType?: SearchLocationType,
) => SortConfiguration<HotelSortValue>;

export const getDefaultHotelSortConfiguration: GetDefaultHotelSortConfiguration = (destinationType) =>
  getSortConfiguration(
    Object.values(HotelSortValue),
    FirebaseRemoteConfigKeys.DefaultHDPSortValue,
    FirebaseRemoteConfigKeys.HDPSortValues,
    destinationType,
  );

export type GetDefaultDpSortConfiguration = (
  destinationType?: SearchLocationType,
  defaultKey?: string,
  listKey?: string,
) => SortConfiguration<DpSortValue>;

/** Searches without a destination bring keys of their own. */
export const getDefaultDpSortConfiguration: GetDefaultDpSortConfiguration = (
  destinationType,
  defaultKey = FirebaseRemoteConfigKeys.DefaultDpSortValue,
  listKey = FirebaseRemoteConfigKeys.DpSortValues,
) => getSortConfiguration(Object.values(DpSortValue), defaultKey, listKey, destinationType);
