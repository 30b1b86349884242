import { getDisplayedLanguage } from '../localization/languages';
import { prepareLanguage } from '../localization/tables';
import { getDeviceLocale } from '../platform/deviceLocale';
import { completeSignIn, isSignInReturn } from '../platform/signInReturn';
import { withinTime } from '../platform/withinTime';
import { drawInBrowser, registerApp } from './registerApp';
import { beginStartUp } from './startUp/startUpWork';

/**
 * The page shows a splash screen of its own, so the work needn't wait for the app's. That is drawn in the pause at the
 * end, or earlier when the work takes longer: then it waits for the network.
 */
const LONGEST_WAIT_MS = 300;

/** The browser fetches the displayed language before anything reads a text. */
export async function startApp(): Promise<void> {
  // While the bundle itself runs, nothing may throw: for the places in the exception's stack the browser would read
  // the whole bundle again, and the style library throws one while it loads.
  await undefined;
  require('../platform/runtime');
  // This page is the sign-in popup on its way back: it has nothing to show.
  if (isSignInReturn() && (await completeSignIn())) {
    return;
  }
  const language = getDisplayedLanguage(getDeviceLocale());
  document.documentElement.lang = language;
  await prepareLanguage(language);
  if (__DEV__ && window.location.search === '?gallery') {
    const { GalleryApp } = await import('../ui/gallery/GalleryApp');
    registerApp(GalleryApp);
    drawInBrowser();
    return;
  }
  registerApp();
  await withinTime(beginStartUp(), LONGEST_WAIT_MS).catch(() => undefined);
  drawInBrowser();
}
