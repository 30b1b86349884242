import { languageAndCountryHelper } from '../../core/config/languageAndCountryHelper';
import { keyValueStorage } from '../../core/networking/storage/keyValueStorage';
import { trelmoDistributedSessionService } from '../../core/user/session/trelmoDistributedSessionService';
import { languageAndCountryTrackingHelper } from '../../features/account/languageAndCountryTrackingHelper';

export const LANGUAGE_AND_COUNTRY_KEY = 'LANGUAGE_AND_COUNTRY_KEY';

/** Compares the locale with that of the last start, and remembers it. The first start is no change. */
export async function hasLanguageAndCountryChanged(
  languageAndCountry: Pick<typeof languageAndCountryHelper, 'getLocale'> = languageAndCountryHelper,
  storage: Pick<typeof keyValueStorage, 'setItem'> & {
    getItem(key: string): Promise<string | undefined>;
  } = keyValueStorage,
  tracking: Pick<typeof languageAndCountryTrackingHelper, 'logChange'> = languageAndCountryTrackingHelper,
): Promise<boolean> {
  const locale = languageAndCountry.getLocale();
  const lastLocale = await storage.getItem(LANGUAGE_AND_COUNTRY_KEY);
  if (lastLocale === locale) {
    return false;
  }
  await storage.setItem(LANGUAGE_AND_COUNTRY_KEY, locale);
  if (!lastLocale) {
    return false;
  }
  tracking.logChange(locale, lastLocale);
  return true;
}

/** The session that the back ends share belongs to one market. */
export async function resetSessionIfLanguageAndCountryChanged(
  hasChanged: () => Promise<boolean> = hasLanguageAndCountryChanged,
  session: Pick<typeof trelmoDistributedSessionService, 'removeSession'> = trelmoDistributedSessionService,
): Promise<void> {
  if (await hasChanged()) {
    await session.removeSession();
  }
}
