/*
 * Finds the cookie policy's address in the remote configuration: the JSON entry holds addresses by
 * language, the extractor picks one and readText narrows it to a string or undefined.
 */
import { FirebaseRemoteConfigKeys } from '../../core/config/firebaseRemoteConfigKeys';
import {
  firebaseRemoteConfiguration,
  type JsonConfiguration,
} from '../../core/config/firebaseRemoteConfiguration';
import {
  jsonConfigDeviceLanguageExtractor,
  type LanguageEntryReader,
} from '../../core/config/jsonConfigDeviceLanguageExtractor';
import { atomicAction } from '../../core/di/atomicAction';
import { readText } from '../../core/readText';

/** The cookie policy in the displayed language, or else in the first one that there is. */
export function getCookiePolicyConfig(
  configuration: JsonConfiguration = firebaseRemoteConfiguration,
  extractor: LanguageEntryReader = jsonConfigDeviceLanguageExtractor,
): string | undefined {
  // Read at each call and not kept here, so a newly loaded configuration counts from the next
  // call. Callers must cope with undefined.
  const addresses = configuration.getConfigurationAsJson(FirebaseRemoteConfigKeys.CookiePolicyUrl);
  return readText(extractor.getTypedConfigBasedOnDeviceLanguage(addresses));
}

export const _getCookiePolicyUrl = function getCookiePolicyUrl(
  getConfig: () => string | undefined = getCookiePolicyConfig,
): string | undefined {
  return getConfig();
};

export const getCookiePolicyUrl = atomicAction(_getCookiePolicyUrl);
