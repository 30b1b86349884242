import { readDefaultAsJson } from '../../../../core/config/firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys } from '../../../../core/config/firebaseRemoteConfigKeys';
import { firebaseRemoteConfiguration } from '../../../../core/config/firebaseRemoteConfiguration';
import { DpSortValue, HotelSortValue } from '../../../../core/stores/searchDefaults';
import { SearchLocationType } from '../../../search/model/searchVocabulary';

export type SortConfiguration<Sort> = { defaultSortValue: Sort; sortValues: Sort[] };

/** The configured sort orders of a list; the app's own ones when it names none that can be offered. */
export function getSortConfiguration<Sort extends string>(
  vocabulary: readonly Sort[],
  defaultKey: string,
  listKey: string,
  destinationType: SearchLocationType | undefined,
): SortConfiguration<Sort> {
  const isKnown = (value: unknown): value is Sort => vocabulary.some((known) => known === value);
  // The distance to the centre means something in a city only.
  const isOffered = (value: string) =>
    value !== HotelSortValue.DistanceCity || destinationType === SearchLocationType.HotelCity;
  const readList = (list: unknown) => (Array.isArray(list) ? list.filter(isKnown).filter(isOffered) : []);

  const defaultSortValue = firebaseRemoteConfiguration.getConfigurationAsString(defaultKey);
  const sortValues = readList(firebaseRemoteConfiguration.getConfigurationAsJson(listKey));
  return {
    defaultSortValue: isKnown(defaultSortValue) ? defaultSortValue : vocabulary[0],
    sortValues: sortValues.length > 0 ? sortValues : readList(readDefaultAsJson(listKey)),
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
