import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { firebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { DpSortValue } from '../../../core/stores/searchDefaults';
import { LengthOfStay } from '../../search/model/searchVocabulary';

export function getDefaultDailyDealsSortConfiguration(
  remoteConfiguration: Pick<
    typeof firebaseRemoteConfiguration,
    'getConfigurationAsString'
  > = firebaseRemoteConfiguration,
): DpSortValue {
  const configured = remoteConfiguration.getConfigurationAsString(
    FirebaseRemoteConfigKeys.DefaultDailyDealsSortValue,
  );
  return Object.values(DpSortValue).find((value) => value === configured) ?? DpSortValue.Recommended;
}

/** Of the built-in deals. The search of live ones has a length of its own. */
export const getDefaultDailyDealsLengthOfStayConfiguration = (): LengthOfStay => LengthOfStay.TwoThreeNights;

export const getDefaultDailyDealsMaxOffersConfiguration = (
  remoteConfiguration: Pick<
    typeof firebaseRemoteConfiguration,
    'getConfigurationAsNumber'
  > = firebaseRemoteConfiguration,
): number =>
  remoteConfiguration.getConfigurationAsNumber(FirebaseRemoteConfigKeys.DefaultDailyDealsMaxOffers);
