import { getDisplayedLanguage } from '../localization/languages';
import { prepareLanguage } from '../localization/tables';
import { getDeviceLocale } from '../platform/deviceLocale';
import { registerApp } from './registerApp';

/** The browser fetches the displayed language before anything reads a text. */
export async function startApp(): Promise<void> {
  await prepareLanguage(getDisplayedLanguage(getDeviceLocale()));
  registerApp();
}
