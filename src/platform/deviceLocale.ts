import { getLanguageTag } from './languageTag';

const LANGUAGE_AND_REGION = /^([a-z]{2})(?:[-_][A-Za-z]{4})?(?:[-_]([A-Za-z]{2}))?(?:[-_]|$)/i;

/** Language and region of the device's interface, as "de-DE". Anything unreadable counts as English. */
export function getDeviceLocale(): string {
  try {
    const [, language, region] = LANGUAGE_AND_REGION.exec(getLanguageTag() ?? '') ?? [];
    if (!language) {
      return 'en';
    }
    return region ? `${language.toLowerCase()}-${region.toUpperCase()}` : language.toLowerCase();
  } catch {
    return 'en';
  }
}
