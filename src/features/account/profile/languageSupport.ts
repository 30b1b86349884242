import {
  type LocalDeviceUtility,
  localDeviceUtility,
} from '../../../core/services/device/localDeviceUtility';
import { targetedLanguages } from '../../../localization/languages';

/** The first version in whose settings each app has a language of its own. */
const ANDROID_WITH_APP_LANGUAGES = 13;

export function isMultiLanguageSupported(languages: readonly string[] = targetedLanguages): boolean {
  return languages.length > 1;
}

export function isChangeLanguageAndCountrySupported(
  device: Pick<LocalDeviceUtility, 'isiOS' | 'isAndroid' | 'getDeviceOSMajorVersion'> = localDeviceUtility,
  hasLanguages: () => boolean = isMultiLanguageSupported,
): boolean {
  const hasSetting =
    device.isiOS() ||
    (device.isAndroid() && Number(device.getDeviceOSMajorVersion()) >= ANDROID_WITH_APP_LANGUAGES);
  return hasLanguages() && hasSetting;
}
