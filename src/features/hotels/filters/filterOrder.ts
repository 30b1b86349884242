import { readDefaultAsJson } from '../../../core/config/firebaseDefaultRemoteConfig';
import {
  type FirebaseRemoteConfigKey,
  FirebaseRemoteConfigKeys,
} from '../../../core/config/firebaseRemoteConfigKeys';
import {
  firebaseRemoteConfiguration,
  type JsonConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import { atomicAction } from '../../../core/di/atomicAction';

function toCodes(value: unknown): string[] {
  if (Array.isArray(value) && value.length > 0 && value.every((code) => typeof code === 'string')) {
    return [...new Set(value)];
  }
  throw new Error('The order of filters is no list of codes');
}

const getDefaultOrder = (key: FirebaseRemoteConfigKey): string[] => toCodes(readDefaultAsJson(key));

/** The codes of a section in the order in which they show. Without a usable configured order, in that of the app. */
export const getHotelFacilityTypeFilterOrderedList = atomicAction(
  function getHotelFacilityTypeFilterOrderedList(
    configuration: JsonConfiguration = firebaseRemoteConfiguration,
  ): string[] {
    return toCodes(configuration.getConfigurationAsJson(FirebaseRemoteConfigKeys.HDPFacilityTypeFilterOrder));
  },
  getDefaultOrder(FirebaseRemoteConfigKeys.HDPFacilityTypeFilterOrder),
);

export const getHotelPropertyTypeFilterOrderedList = atomicAction(
  function getHotelPropertyTypeFilterOrderedList(
    configuration: JsonConfiguration = firebaseRemoteConfiguration,
  ): string[] {
    return toCodes(configuration.getConfigurationAsJson(FirebaseRemoteConfigKeys.HDPPropertyTypeFilterOrder));
  },
  getDefaultOrder(FirebaseRemoteConfigKeys.HDPPropertyTypeFilterOrder),
);
